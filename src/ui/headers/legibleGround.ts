/** White letters on it have 4.5:1 over a white photo too. */
export const LEGIBLE_GROUND = 'rgba(0, 0, 0, 0.56)'
