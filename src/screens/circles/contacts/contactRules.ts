import type { ContactRequest } from '@/services/records/social'

type Form = Partial<ContactRequest>

const NAME_FORM = /^[a-zA-Z\s-]+$/
const EMAIL_FORM = /^[\w\-.+]+@([\w-]+\.)+[\w-]{2,4}$/
const PHONE_FORM = /^\+[0-9]{4,17}$/

/** A name goes with an address; without one of the two, a phone number has to be right. What is empty isn't given. */
export const contactRules = {
  Name: (name: string, { Email }: Form) => {
    if (!name) return Email ? 'Name is required' : undefined
    if (!NAME_FORM.test(name)) return 'Please use only alphabetic characters in name.'
    if (name.length < 2) return 'The name is too short. It should have at least 2 characters.'
    if (name.length > 30) return 'The name is too long. It should have a maximum of 30 characters.'
  },
  Email: (email: string) => {
    if (!email) return
    if (!EMAIL_FORM.test(email)) return 'Invalid email format. Example of a valid format: name@example.com'
    if (email.length > 50) return 'The email address is too long. It should have a maximum of 50 characters.'
  },
  Phone: (phone: string, { Name, Email }: Form) =>
    phone && !(Name && Email) && !PHONE_FORM.test(phone)
      ? 'Please use valid phone number. Example of a valid format: +14155550123'
      : undefined,
}
