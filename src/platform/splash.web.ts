/** Browsers have no splash screen. */
export const keepSplash = () => {}
export const hideSplashSoon = () => () => {}
