import { fail } from './failure'

/** Attributes that users can write. Only codes set the verified flags. */
const forms: Record<string, RegExp> = {
  given_name: /^.+$/s,
  family_name: /^.+$/s,
  birthdate: /^\d{4}-\d{2}-\d{2}$/,
  picture: /^/,
  email: /^[^\s@]+@[^\s@]+\.[^\s@]+$/,
  phone_number: /^\+\d{7,15}$/,
}

type Attributes = Partial<Record<'email' | 'phone_number', string>> & Record<string, string>

export const readAttributes = (list: { Name: string; Value: string }[]): Attributes => {
  const attributes: Attributes = {}
  for (const { Name, Value } of list) {
    const form = Object.hasOwn(forms, Name) ? forms[Name] : undefined
    if (!form) fail('NotAuthorizedException', `The attribute ${Name} can't be changed.`)
    const value = Name === 'phone_number' ? Value.replace(/[\s().-]/g, '') : Value
    if (!form?.test(value)) fail('InvalidParameterException', `Invalid ${Name.replace('_', ' ')} format.`)
    attributes[Name] = value
  }
  return attributes
}
