/** Selected by the environment; Android is the default. */
export const isIphone = process.env.PHONE === 'ios'

/** In density-independent units. */
export const SIZE = { width: 390, height: 844, scale: 2, fontScale: 1 }

/** Heights of the status bar and the gesture bar. */
export const INSETS = { top: isIphone ? 47 : 28, left: 0, right: 0, bottom: isIphone ? 34 : 24 }
