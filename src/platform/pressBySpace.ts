const PRESSED_BY_SPACE = ['tab', 'checkbox', 'radio', 'switch']

/** In the browser the toolkit presses only buttons by the space bar. People expect it of every control. */
export const pressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { target } = event
    if (event.key !== ' ' || event.repeat || !(target instanceof HTMLElement)) return
    if (target.tagName === 'INPUT' || !PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '')) return
    // Otherwise the page scrolls.
    event.preventDefault()
    target.click()
  })
