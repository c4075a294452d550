/** Phones have no page zoom. */
export const zoom = 1
