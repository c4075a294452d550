import type { ContactRequest } from '@/services/records/social'
import { isEmail } from '@/ui/forms/rules'

type Form = Partial<ContactRequest>

const NAME_FORM = /^[a-zA-Z\s-]+$/
const PHONE_FORM = /^\+[0-9]{4,17}$/
const SAVED_PHONE_FORM = /^\+?\d{7,18}$/

const nameMistake = (name: string) => {
  if (!NAME_FORM.test(name)) return 'Please use only alphabetic characters in name.'
  if (name.length < 2) return 'The name is too short. It should have at least 2 characters.'
  if (name.length > 30) return 'The name is too long. It should have a maximum of 30 characters.'
}

const emailMistake = (email: string) => {
  if (!email) return
  if (!isEmail(email)) return 'Invalid email format. Example of a valid format: name@example.com.'
  if (email.length > 50) return 'The email address is too long. It should have a maximum of 50 characters.'
}

/** A name goes with an address; without one of the two, a phone number has to be right. What is empty isn't given. */
export const contactRules = {
  Name: (name: string, { Email }: Form) => (name ? nameMistake(name) : Email ? 'Name is required' : undefined),
  Email: emailMistake,
  Phone: (phone: string, { Name, Email }: Form) =>
    phone && !(Name && Email) && !PHONE_FORM.test(phone)
      ? 'Please use valid phone number. Example of a valid format: +14412221111'
      : undefined,
}

/** A saved contact always has a name, and keeps its number in any usual form. */
export const savedContactRules = {
  Name: (name: string) => (name ? nameMistake(name) : 'Please enter name.'),
  Email: emailMistake,
  Phone: (phone: string) =>
    phone && !SAVED_PHONE_FORM.test(phone.replace(/[\s()-]/g, ''))
      ? 'Please use a valid phone number. Example of a valid format: 555-522-8243, +1-441-222-1111, or 522222222'
      : undefined,
}
