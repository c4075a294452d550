/** Browsers only. */
export const useEscape = (_close: () => void) => {}
