/** A browser's Back can't be overridden. */
export const useBackKey = (_onBack: () => void) => undefined
