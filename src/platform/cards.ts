import cardValidator from 'card-validator'

/** `isPotentiallyValid`: further digits can make it valid. */
export type CardCheck = { isValid: boolean; isPotentiallyValid: boolean }

export type CardBrand = {
  /** "visa", "mastercard", "american-express" … */
  type: string
  /** Positions of the spaces. */
  gaps: number[]
  /** Allowed numbers of digits. */
  lengths: number[]
  /** Length of the security code. */
  codeSize: number
}

/** `brand` is missing until the digits match one brand only. */
export const checkCardNumber = (text: string): CardCheck & { brand?: CardBrand } => {
  const { card, isValid, isPotentiallyValid } = cardValidator.number(text)
  const brand = card && { type: card.type, gaps: card.gaps, lengths: card.lengths, codeSize: card.code.size }
  return { brand: brand ?? undefined, isValid, isPotentiallyValid }
}

/** Format "07/30". */
export const checkCardExpiry = (text: string): CardCheck => {
  const { isValid, isPotentiallyValid } = cardValidator.expirationDate(text)
  return { isValid, isPotentiallyValid }
}

export const checkCardCode = (text: string, size = 3): CardCheck => {
  const { isValid, isPotentiallyValid } = cardValidator.cvv(text, size)
  return { isValid, isPotentiallyValid }
}
