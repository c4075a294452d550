/** Focusing a field would open a phone's on-screen keyboard. */
export const isFieldOnPhone = (element: Element) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

/** Focuses an element again, unless another one has the focus by now. */
export const restoreFocus = (element: HTMLElement | undefined) => {
  if (element?.isConnected && document.activeElement === document.body && !isFieldOnPhone(element))
    element.focus({ preventScroll: true })
}
