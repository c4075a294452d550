/** A browser has no splash picture: the first screen shows as soon as it can. */
export const keepSplash = () => {}
export const hideSplashSoon = () => () => {}
