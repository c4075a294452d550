import { hasText } from '@/services/utils/texts'
import type { TextRules } from '@/ui/forms/rules'
import { isEmail } from '@/ui/forms/rules'

const filled =
  (message: string): TextRules =>
  text =>
    hasText(text) ? undefined : message

/** Both numbers are optional and consist of digits. */
const numberRules: TextRules = text => {
  if (!text) return undefined
  if (!/^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text)) return 'Flight traveller number must be a number'
  if (Number(text) <= 0) return 'Flight traveller number must be positive'
  return Number.isInteger(Number(text)) ? undefined : 'Flight traveller number must be a whole number'
}

export const travelerRules = {
  GivenName: filled('Add first name(s) '),
  Surname: filled('Add last name(s) for this traveler to continue'),
  BirthDate: filled('Add date of birth'),
  flight_traveller_number: numberRules,
  flight_redress_number: numberRules,
}

// Rejects leading, trailing and double dots in the local part and underscores in the domain.
const ORDINARY_ADDRESS = /^(?!\.)(?!.*\.\.)[^@]*[^@.]@([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z\d-]+$/i

export const contactRules = {
  Email: (text: string) => {
    if (!text) return 'Add email address for the booking to continue'
    return isEmail(text) && ORDINARY_ADDRESS.test(text) ? undefined : 'Invalid email address'
  },
  Phone: (text: string) => {
    if (!text) return 'Add phone number for the booking to continue with country code eg, +1234567890'
    return text.length < 6 ? 'Phone number must be at least 6 characters' : undefined
  },
}
