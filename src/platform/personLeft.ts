const forgetters = new Set<() => void>()

/** For what a module keeps of a person outside the store and the contexts. */
export const whenPersonLeaves = (forget: () => void) => void forgetters.add(forget)

let departures = 0

/** For what may end long after: gives a function that tells whether its person is still here. */
export const watchPerson = () => {
  const before = departures
  return () => departures === before
}

let isLeaving = false

/** Calls that are still under way end at this moment, and nobody is there to be told. */
export const isPersonLeaving = () => isLeaving

/** Somebody has signed out: nothing of theirs may reach the next person on this device. */
export const personHasLeft = () => {
  departures += 1
  isLeaving = true
  setTimeout(() => {
    isLeaving = false
  })
  forgetters.forEach(forget => forget())
}
