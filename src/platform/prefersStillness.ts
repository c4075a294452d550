/** In the browser: whether the person has asked their device for less motion. */
export const prefersStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches
