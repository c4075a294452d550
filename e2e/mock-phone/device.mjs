/** Selected by the environment; Android is the default. */
export const isIphone = process.env.PHONE === 'ios'

/** In density-independent units. */
export const SIZE = { width: 390, height: 844, scale: 2, fontScale: 1 }

/** Height of Android's three navigation buttons, which take the touches at the screen's lower edge. */
export const BUTTON_BAR = isIphone ? 0 : 48

/** Heights of the status bar and of the navigation bar or home indicator. */
export const INSETS = { top: isIphone ? 47 : 28, left: 0, right: 0, bottom: isIphone ? 34 : BUTTON_BAR }
