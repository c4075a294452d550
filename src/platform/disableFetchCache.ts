/**
 * Browsers hold back the second of two equal questions until the first has been answered, to store that answer. A screen
 * that was left and opened again would wait for both.
 */
export const disableFetchCache = () => {
  const { fetch } = window
  window.fetch = (input, init) => fetch(input, { ...init, cache: 'no-store' })
}
