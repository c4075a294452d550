/** A browser's Back can't be overridden. */
export const onBackKey = (_handle: () => boolean) => () => undefined
