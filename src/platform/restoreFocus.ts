/** A phone's browser would raise the keyboard. */
export const isFieldOnPhone = (element: Element) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

/** Gives the focus back to where it was, unless it stands somewhere by now. */
export const restoreFocus = (element: HTMLElement | undefined) => {
  if (element?.isConnected && document.activeElement === document.body && !isFieldOnPhone(element))
    element.focus({ preventScroll: true })
}
