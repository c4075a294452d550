const TIMEOUT_MS = 8000

/** Resolves to undefined on failure or after 8 s, for requests that mustn't block the start. */
export const orUndefined = <Result>(request: Promise<Result>) =>
  new Promise<Result | undefined>(resolve => {
    const timer = setTimeout(resolve, TIMEOUT_MS)
    request.then(resolve, () => resolve(undefined)).finally(() => clearTimeout(timer))
  })
