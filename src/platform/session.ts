const forgetters = new Set<() => void>()

/** Registers a cleanup for module state outside the store and the contexts. */
export const onSignOut = (forget: () => void) => void forgetters.add(forget)

let departures = 0

/** Returns a function that tells whether the same user is still signed in. */
export const captureSession = () => {
  const before = departures
  return () => departures === before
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

let isLeaving = false

/** Requests aborted at this moment need no error message. */
export const isSigningOut = () => isLeaving

/** Runs all cleanups. */
export const notifySignedOut = () => {
  departures += 1
  isLeaving = true
  setTimeout(() => {
    isLeaving = false
  })
  forgetters.forEach(forget => forget())
}
