const cleanups = new Set<() => void>()

/** Registers a cleanup for module state outside the store and the contexts. */
export const onSignOut = (cleanup: () => void) => void cleanups.add(cleanup)

let signOuts = 0

/** Returns a function that tells whether the same user is still signed in. */
export const captureSession = () => {
  const before = signOuts
  return () => signOuts === before
}

/** Returns a function that runs a step, or throws if the user has signed out since. */
export const createSessionGuard = () => {
  const isSameSession = captureSession()
  return async <Result>(step: () => Promise<Result> | Result) => {
    // The request would otherwise be sent with the next user's credentials.
    if (!isSameSession()) throw new Error('Signed out.')
    return step()
  }
}

let isRunningCleanups = false

/** Requests aborted at this moment need no error message. */
export const isSigningOut = () => isRunningCleanups

/** Runs all cleanups. */
export const notifySignedOut = () => {
  signOuts += 1
  isRunningCleanups = true
  setTimeout(() => {
    isRunningCleanups = false
  })
  cleanups.forEach(cleanup => cleanup())
}
