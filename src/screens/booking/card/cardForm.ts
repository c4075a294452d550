import { type CardBrand, type CardCheck, checkCardCode, checkCardExpiry, checkCardNumber } from '@/platform/cards'
import { toLatinDigits } from '@/services/utils/texts'

export type CardField = 'number' | 'expiry' | 'cvc'

export type CardValues = Record<CardField, string> & {
  /** Name of the brand, once it is detected. */
  type?: string
}

type CardStatus = 'valid' | 'incomplete' | 'invalid'

export type CardReport = { valid: boolean; values: CardValues; status: Record<CardField, CardStatus> }

export const emptyCard: CardReport = {
  valid: false,
  values: { number: '', expiry: '', cvc: '' },
  status: { number: 'incomplete', expiry: 'incomplete', cvc: 'incomplete' },
}

const removeNonNumber = (text: string) => text.replace(/\D/g, '')

const limitLength = (text: string, length: number) => text.slice(0, length)

const addGaps = (digits: string, gaps: number[]) =>
  [0, ...gaps]
    .map((start, index) => digits.slice(start, gaps[index]))
    .filter(Boolean)
    .join(' ')

const formatCardNumber = (text: string, { lengths = [16], gaps = [4, 8, 12] }: Partial<CardBrand> = {}) =>
  addGaps(limitLength(removeNonNumber(text), Math.max(...lengths)), gaps)

const formatCardCVC = (text: string, codeSize: number) => limitLength(removeNonNumber(text), codeSize)

const formatCardExpiry = (text: string) => {
  const digits = limitLength(removeNonNumber(text), 4)
  if (/^[2-9]$/.test(digits)) return `0${digits}`
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits
}

const toStatus = ({ isValid, isPotentiallyValid }: CardCheck): CardStatus => {
  if (isValid) return 'valid'
  return isPotentiallyValid ? 'incomplete' : 'invalid'
}

/** Applies a change of one field, and formats all of them. */
export const changeCard = (values: CardValues, field: CardField, text: string): CardReport => {
  const typed = { ...values, [field]: toLatinDigits(text) }
  const { brand } = checkCardNumber(typed.number)
  const codeSize = brand?.codeSize ?? 3
  const next = {
    number: formatCardNumber(typed.number, brand),
    expiry: formatCardExpiry(typed.expiry),
    cvc: formatCardCVC(typed.cvc, codeSize),
    type: brand?.type,
  }
  const status = {
    number: toStatus(checkCardNumber(next.number)),
    expiry: toStatus(checkCardExpiry(next.expiry)),
    cvc: toStatus(checkCardCode(next.cvc, codeSize)),
  }
  return { valid: Object.values(status).every(one => one === 'valid'), values: next, status }
}
