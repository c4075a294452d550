const forgetters = new Set<() => void>()

/** For what a module keeps of a person outside the store and the contexts. */
export const onSignOut = (forget: () => void) => void forgetters.add(forget)

let departures = 0

/** For what may end long after: gives a function that tells whether its person is still here. */
export const captureSession = () => {
  const before = departures
  return () => departures === before
}

/** For steps that follow one another: each is taken only while the person who began them is still here. */
export const createSessionGuard = () => {
  const isSameSession = captureSession()
  return async <Result>(step: () => Promise<Result> | Result) => {
    // Else it would reach the account of whoever has signed in since.
    if (!isSameSession()) throw new Error('Signed out.')
    return step()
  }
}

let isLeaving = false

/** Calls that are still under way end at this moment, and nobody is there to be told. */
export const isSigningOut = () => isLeaving

/** Somebody has signed out: nothing of theirs may reach the next person on this device. */
export const notifySignedOut = () => {
  departures += 1
  isLeaving = true
  setTimeout(() => {
    isLeaving = false
  })
  forgetters.forEach(forget => forget())
}
