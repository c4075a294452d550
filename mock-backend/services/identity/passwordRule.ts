import { fail } from './failure'

const rules: [test: RegExp, message: string][] = [
  [/^.{8,}$/s, 'Password must be at least 8 characters long.'],
  [/[A-Za-z]/, 'Password must contain at least one letter.'],
  [/[0-9]/, 'Password must include at least one number.'],
  [/[!#$%^&*(),.?:{}|<>@"]/, 'Password must have at least one special character like !,@, or #.'],
  [/^\S*$/, 'Password should not contain spaces.'],
]

const holdsWord = (password: string, word: string) => {
  const literal = word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  return word !== '' && new RegExp(`\\b${literal}\\b`, 'i').test(password)
}

export const checkPassword = (password: string) => {
  const broken = rules.find(([test]) => !test.test(password))
  if (broken) fail('InvalidPasswordException', broken[1])
}

/** A first password must not contain the user's name or address. */
export const checkFirstPassword = (password: string, attributes: Record<string, string>) => {
  checkPassword(password)
  if (password.length > 25) fail('InvalidPasswordException', 'Password must be maximum 25 characters long.')
  const words = [attributes.email?.split('@')[0], attributes.given_name, attributes.family_name]
  if (words.some(word => holdsWord(password, word ?? ''))) {
    fail('InvalidPasswordException', 'Password should not be similar to your email, first name, or last name.')
  }
}
