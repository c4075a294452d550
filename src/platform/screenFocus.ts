/** Phones announce new screens by themselves. */
export const followScreens = () => () => undefined
