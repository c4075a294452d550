import { z } from 'zod'

const EMAIL_FORM = /^[\w\-.+]+@([\w-]+\.)+[\w-]{2,4}$/

const hasForm = (text: string) => EMAIL_FORM.test(text)

/** In each list the first broken rule speaks. */
export const emailRules = z
  .string()
  .min(1, { error: 'Please enter your email address.', abort: true })
  .refine(hasForm, { error: 'Invalid email format. Example of a valid format: name@example.com.', abort: true })

export const shortEmailRules = emailRules.refine(email => email.length <= 50, {
  error: 'Your email address is too long. It should have a maximum of 50 characters.',
})
