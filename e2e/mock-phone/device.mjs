/** Whether the phone that is played is an iPhone. */
export const isIphone = process.env.PHONE === 'ios'

/** A phone of a common size, in the units that styles are written in. */
export const SIZE = { width: 390, height: 844, scale: 2, fontScale: 1 }

/** What the status bar and the gesture bar cover. */
export const INSETS = { top: isIphone ? 47 : 28, left: 0, right: 0, bottom: isIphone ? 34 : 24 }
