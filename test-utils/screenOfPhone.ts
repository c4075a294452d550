/** Safe-area insets of a phone without a notch. */
export const screenOfPhone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}
