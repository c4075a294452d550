/** Phones have no such key. */
export const useEscape = (_close: () => void) => {}
