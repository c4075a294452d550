import { cardNumber } from 'card-validator/dist/card-number'
import { cvv } from 'card-validator/dist/cvv'
import { expirationDate } from 'card-validator/dist/expiration-date'

/** "Potentially valid": it can still become valid by further typing. */
export type CardAnswer = { isValid: boolean; isPotentiallyValid: boolean }

export type CardBrand = {
  /** "visa", "mastercard", "american-express" … */
  type: string
  /** After how many digits a space stands. */
  gaps: number[]
  /** How many digits a number may have. */
  lengths: number[]
  /** Digits of the security code. */
  codeSize: number
}

/** The brand is missing until the digits leave only one. */
export const checkCardNumber = (text: string): CardAnswer & { brand?: CardBrand } => {
  const { card, isValid, isPotentiallyValid } = cardNumber(text)
  const brand = card && { type: card.type, gaps: card.gaps, lengths: card.lengths, codeSize: card.code.size }
  return { brand: brand ?? undefined, isValid, isPotentiallyValid }
}

/** Takes "07/30" and its beginnings. */
export const checkCardExpiry = (text: string): CardAnswer => {
  const { isValid, isPotentiallyValid } = expirationDate(text)
  return { isValid, isPotentiallyValid }
}

export const checkCardCode = (text: string, size = 3): CardAnswer => {
  const { isValid, isPotentiallyValid } = cvv(text, size)
  return { isValid, isPotentiallyValid }
}
