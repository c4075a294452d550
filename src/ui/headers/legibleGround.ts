/** Gives white letters a contrast of 4.5:1 even over a white photo. */
export const LEGIBLE_GROUND = 'rgba(0, 0, 0, 0.56)'
