/** Rounds to whole cents. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100
