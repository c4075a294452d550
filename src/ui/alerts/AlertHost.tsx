/** Phones show the system's own alerts. */
export const AlertHost = () => null
