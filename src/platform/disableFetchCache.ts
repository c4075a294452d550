/**
 * Browsers delay the second of two equal GET requests until the first has ended, to reuse its response. Reopening a
 * screen would wait for both.
 */
export const disableFetchCache = () => {
  const { fetch } = window
  window.fetch = (input, init) => fetch(input, { ...init, cache: 'no-store' })
}
