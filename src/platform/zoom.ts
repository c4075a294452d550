/** Phones enlarge nothing: the app has its own sizes. */
export const zoom = 1
