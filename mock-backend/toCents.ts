/** Money without fractions of a cent. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100
