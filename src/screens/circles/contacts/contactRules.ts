import type { ContactRequest } from '@/services/records/social'
import { isEmail } from '@/ui/forms/rules'

type Fields = Partial<ContactRequest>

const NAME_FORMAT = /^[a-zA-Z\s-]+$/
const PHONE_FORMAT = /^\+[0-9]{4,17}$/
const SAVED_PHONE_FORMAT = /^\+?\d{7,18}$/

const nameError = (name: string) => {
  if (!NAME_FORMAT.test(name)) return 'Please use only alphabetic characters in name.'
  if (name.length < 2) return 'The name is too short. It should have at least 2 characters.'
  if (name.length > 30) return 'The name is too long. It should have a maximum of 30 characters.'
}

const emailError = (email: string) => {
  if (!email) return
  if (!isEmail(email)) return 'Invalid email format. Example of a valid format: name@example.com.'
  if (email.length > 50) return 'The email address is too long. It should have a maximum of 50 characters.'
}

/** An email address requires a name; the phone number is checked unless both are given. */
export const contactRules = {
  Name: (name: string, { Email }: Fields) => (name ? nameError(name) : Email ? 'Name is required' : undefined),
  Email: emailError,
  Phone: (phone: string, { Name, Email }: Fields) =>
    phone && !(Name && Email) && !PHONE_FORMAT.test(phone)
      ? 'Please use valid phone number. Example of a valid format: +14412221111'
      : undefined,
}

/** Saved contacts need a name; their phone numbers may contain blanks, dashes and parentheses. */
export const savedContactRules = {
  Name: (name: string) => (name ? nameError(name) : 'Please enter name.'),
  Email: emailError,
  Phone: (phone: string) =>
    phone && !SAVED_PHONE_FORMAT.test(phone.replace(/[\s()-]/g, ''))
      ? 'Please use a valid phone number. Example of a valid format: 555-522-8243, +1-441-222-1111, or 522222222'
      : undefined,
}
