/** A browser's Back steps through its history, whatever the screen would like. */
export const useBackKey = (_onBack: () => void) => undefined
