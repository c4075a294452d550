/** For components that keep clear of a phone's edges: one without a notch. */
export const screenOfPhone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}
