const forgetters = new Set<() => void>()

/** For what a module keeps of a person outside the store and the contexts. */
export const whenPersonLeaves = (forget: () => void) => void forgetters.add(forget)

/** Somebody has signed out: nothing of theirs may reach the next person on this device. */
export const personHasLeft = () => forgetters.forEach(forget => forget())
