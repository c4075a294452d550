/*
 * Checks the text rules with one table of inputs and expected messages, and the age limit with
 * fixed dates. The messages are written out here instead of imported, so a change of wording in
 * the rules has to be repeated in this table.
 */
import {
  emailRules,
  firstPasswordRules,
  isAtLeast18,
  knownPasswordRules,
  nameRules,
  newPasswordRules,
  phoneRules,
  shortEmailRules,
  type TextRules,
} from './rules'

const fine = undefined

const address = (length: number) => `${'a'.repeat(length - 12)}@example.com`

const noEmail = 'Please enter your email address.'
const badEmail = 'Invalid email format. Example of a valid format: name@example.com.'
const longEmail = 'Your email address is too long. It should have a maximum of 50 characters.'

const shortPassword = 'Password must be at least 8 characters long.'
const longPassword = 'Password must be maximum 25 characters long.'
const noLetter = 'Password must contain at least one letter.'
const noNumber = 'Password must include at least one number.'
const noSpecial = 'Password must have at least one special character like !,@, or #.'
const withSpace = 'Password should not contain spaces.'
const similar = 'Password should not be similar to your email, first name, or last name.'

/**
 * The words to avoid are `ada.l+x`, `Ada` and `Love-Lace`. They are compared without regard to
 * case and as whole words, so `ADA!12345` is refused and `adam!12345` is fine.
 */
const first = firstPasswordRules({ email: 'ada.l+x@example.com', given_name: 'Ada', family_name: 'Love-Lace' })

/**
 * `fine`, that is `undefined`, stands for a text that breaks no rule.
 */
type Case = [rules: TextRules, text: string, message: string | undefined]

/**
 * Many rows sit on a limit: 30 and 31 letters for names, 50 and 51 characters for emails, 7 and 8
 * for passwords, and 4 + 21 = 25 against 4 + 22 = 26 for the longest first password. ` - - ` has
 * five characters but is too short, because only letters count. The last new password has 45
 * characters and contains `Ada`: neither matters outside sign-up. Where a text breaks several
 * rules, the row expects the message of the earliest one.
 */
const cases: Record<string, Case[]> = {
  'first name': [
    [nameRules('first'), '', 'Please enter your first name.'],
    [
      nameRules('first'),
      'Zoë',
      'Please enter a valid first name using only alphabetic characters, hyphens, and spaces.',
    ],
    [
      nameRules('first'),
      "D'Arcy",
      'Please enter a valid first name using only alphabetic characters, hyphens, and spaces.',
    ],
    [nameRules('first'), 'A', 'Your first name is too short. It should have at least 2 characters.'],
    [nameRules('first'), ' - - ', 'Your first name is too short. It should have at least 2 characters.'],
    [nameRules('first'), 'A-b', fine],
    [nameRules('first'), 'Mary Ann', fine],
    [nameRules('first'), 'a'.repeat(30), fine],
    [nameRules('first'), 'a'.repeat(31), 'Your first name is too long. It should have a maximum of 30 characters.'],
  ],
  'last name': [
    [nameRules('last'), '', 'Please enter your last name.'],
    [
      nameRules('last'),
      'L0ve',
      'Please enter a valid last name using only alphabetic characters, hyphens, and spaces.',
    ],
    [nameRules('last'), 'L', 'Your last name is too short. It should have at least 2 characters.'],
    [nameRules('last'), 'a'.repeat(31), 'Your last name is too long. It should have a maximum of 30 characters.'],
  ],
  email: [
    [shortEmailRules, '', noEmail],
    [shortEmailRules, 'name@example', badEmail],
    [shortEmailRules, 'name@example.c', badEmail],
    [shortEmailRules, 'name@example.comic', badEmail],
    [shortEmailRules, ' name@example.com', badEmail],
    [shortEmailRules, 'na me@example.com', badEmail],
    [shortEmailRules, 'first.last+tag@mail.example.com', fine],
    [shortEmailRules, address(50), fine],
    [shortEmailRules, address(51), longEmail],
    [emailRules, address(51), fine],
    [emailRules, '', noEmail],
  ],
  phone: [
    [phoneRules, '', 'Please enter your phone number with country code.'],
    [phoneRules, '+141', fine],
  ],
  'first password': [
    [first, '', 'Please enter a value for the password.'],
    [first, 'Ab1!567', shortPassword],
    [first, 'Ab1!5678', fine],
    [first, `Ab1!${'x'.repeat(21)}`, fine],
    [first, `Ab1!${'x'.repeat(22)}`, longPassword],
    [first, '1234567!', noLetter],
    [first, 'abcdefg!', noNumber],
    [first, 'abcdefg1', noSpecial],
    [first, 'abcdef1-', noSpecial],
    [first, 'abcdef1"', fine],
    [first, 'abcde 1!', withSpace],
    [first, 'ADA!12345', similar],
    [first, 'love-lace!1', similar],
    [first, '12!ada.l+x!', similar],
    [first, 'adam!12345', fine],
  ],
  'new password': [
    [newPasswordRules, '', 'Please enter a value for password.'],
    [newPasswordRules, 'Ab1!567', shortPassword],
    [newPasswordRules, '1234567!', noLetter],
    [newPasswordRules, 'abcdefg!', noNumber],
    [newPasswordRules, 'abcdefg1', noSpecial],
    [newPasswordRules, 'abcde\t1!', withSpace],
    [newPasswordRules, `Ada!1${'x'.repeat(40)}`, fine],
  ],
  'known password': [
    [knownPasswordRules, '', 'Please enter password.'],
    [knownPasswordRules, 'x', fine],
  ],
}

// Makes one test per key of `cases`, and the key completes the title.
test.each(Object.entries(cases))('says what is wrong with the %s', (_, rows) => {
  // Keeps the input beside its message on both sides, so that a failure shows which row differs.
  const expected = rows.map(([, text, message]) => [text, message])
  expect(rows.map(([rules, text]) => [text, rules(text)])).toEqual(expected)
})

test('lets people in from the day of their 18th birthday', () => {
  // Months count from 0: this is 1 March 2026, half past midnight in local time. The birthday has
  // to count from its first hour, not only once the day is over.
  const now = new Date(2026, 2, 1, 0, 30)
  expect(isAtLeast18(new Date(2008, 2, 1), now)).toBe(true)
  // Born on 2 March 2008, one day short of 18.
  expect(isAtLeast18(new Date(2008, 2, 2), now)).toBe(false)
})
