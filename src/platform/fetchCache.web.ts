/**
 * Browsers delay the second of two equal GET requests until the first has ended, to reuse its response. Reopening a
 * screen would wait for both.
 */
export const fetchCache: RequestCache | undefined = 'no-store'
