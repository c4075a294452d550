/** Phones tell a new screen by themselves. */
export const followScreens = () => () => undefined
