/*
 * Builds validators from ordered lists of checks paired with messages. `text` stops at the first
 * check that fails, so the order in a list decides which message a text with several faults gets.
 * The exported validators start with `isFilled`, so that an empty field is asked for before its
 * format is criticised.
 */
import { differenceInYears } from 'date-fns'

type Rule = [holds: (text: string) => boolean, message: string]

/** Returns the error message, or undefined for a valid text. */
export type TextRules = (text: string) => string | undefined

/** Returns the message of the first broken rule. */
export const text =
  (rules: Rule[]): TextRules =>
  value =>
    rules.find(([holds]) => !holds(value))?.[1]

/**
 * Only the empty string fails; a single space counts as filled.
 */
export const isFilled = (value: string) => value !== ''
/**
 * Don't pass a pattern with the `g` or `y` flag: `test` would then remember its position between
 * calls, and the same text could pass once and fail the next time.
 */
export const matches = (form: RegExp) => (value: string) => form.test(value)
export const isAtMost = (length: number) => (value: string) => value.length <= length

export const isEmail = matches(/^[\w\-.+]+@([\w-]+\.)+[\w-]{2,4}$/)

const email: Rule[] = [
  [isFilled, 'Please enter your email address.'],
  [isEmail, 'Invalid email format. Example of a valid format: name@example.com.'],
]

export const emailRules = text(email)

export const shortEmailRules = text([
  ...email,
  [isAtMost(50), 'Your email address is too long. It should have a maximum of 50 characters.'],
])

export const phoneRules = text([[isFilled, 'Please enter your phone number with country code.']])

/** `what` is the field's name in the message: "first name", "city". */
export const hasOnlyLetters = (what: string): Rule => [
  matches(/^[A-Za-z\s-]*$/),
  `Please enter a valid ${what} using only alphabetic characters, hyphens, and spaces.`,
]

/**
 * The third check wants two letters with anything between them: `A-b` passes, ` - - ` doesn't. Its
 * `s` flag lets the dot cross a line break, which the `\s` of the letters check admits.
 */
export const nameRules = (which: 'first' | 'last') =>
  text([
    [isFilled, `Please enter your ${which} name.`],
    hasOnlyLetters(`${which} name`),
    [matches(/[A-Za-z].*[A-Za-z]/s), `Your ${which} name is too short. It should have at least 2 characters.`],
    [isAtMost(30), `Your ${which} name is too long. It should have a maximum of 30 characters.`],
  ])

/**
 * Kept apart from `passwordContent` so that sign-up can put its upper limit between the two.
 */
const isLongEnough: Rule = [password => password.length >= 8, 'Password must be at least 8 characters long.']
/**
 * `nextPasswordRules` rewords these by replacing the capitalised `Password`, so a new message
 * needs that word to be adapted. Hyphens and underscores don't count as special characters.
 */
const passwordContent: Rule[] = [
  [matches(/[A-Za-z]/), 'Password must contain at least one letter.'],
  [matches(/[0-9]/), 'Password must include at least one number.'],
  [matches(/[!#$%^&*(),.?:{}|<>@"]/), 'Password must have at least one special character like !,@, or #.'],
  [matches(/^\S*$/), 'Password should not contain spaces.'],
]

/**
 * Finds the word only between word boundaries, in any case: `ada` is in `ADA!1` but not in
 * `adam!1`.
 */
const holdsWord = (password: string, word: string) => {
  // Escapes characters that a pattern would interpret: `ada.l+x` becomes `ada\.l\+x`. A lone `(`
  // would otherwise make `new RegExp` throw.
  const literal = word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  // Without the check for an empty word, the pattern `\b\b` would match any password that has a
  // letter or digit.
  return word !== '' && new RegExp(`\\b${literal}\\b`, 'i').test(password)
}

type OwnWords = { email?: string; given_name?: string; family_name?: string }

/** Sign-up passwords must not contain the user's names. */
export const firstPasswordRules = ({ email = '', given_name = '', family_name = '' }: OwnWords) => {
  // Taken when the rules are built, so build them again after the email or a name changes. Missing
  // values become empty words, which `holdsWord` ignores.
  const words = [email.split('@')[0] ?? '', given_name, family_name]
  return text([
    [isFilled, 'Please enter a value for the password.'],
    isLongEnough,
    [isAtMost(25), 'Password must be maximum 25 characters long.'],
    ...passwordContent,
    [
      password => !words.some(word => holdsWord(password, word)),
      'Password should not be similar to your email, first name, or last name.',
    ],
  ])
}

/**
 * Has neither the limit of 25 characters nor the comparison with names that `firstPasswordRules`
 * adds.
 */
export const newPasswordRules = text([
  [isFilled, 'Please enter a value for password.'],
  isLongEnough,
  ...passwordContent,
])

/** The same rules, worded for a form that also has the current password. */
export const nextPasswordRules = text([
  [isFilled, 'Please enter new password.'],
  ...[isLongEnough, ...passwordContent].map(
    ([holds, message]): Rule => [holds, message.replace('Password', 'New password')],
  ),
])

/**
 * Checks presence only, so an existing password that breaks the rules above can still be entered.
 */
export const knownPasswordRules = text([[isFilled, 'Please enter password.']])

/** True from the 18th birthday on. */
export const isAtLeast18 = (birthday: Date, now = new Date()) => differenceInYears(now, birthday) >= 18
