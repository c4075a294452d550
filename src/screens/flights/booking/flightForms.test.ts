import { contactRules, travelerRules } from './travelerRules'

const NUMBER = 'Flight traveller number must be a number'
const POSITIVE = 'Flight traveller number must be positive'
const WHOLE = 'Flight traveller number must be a whole number'
const ADDRESS = 'Invalid email address'

const numberCases: [string, string?][] = [
  [''],
  ['98765'],
  ['TT98765', NUMBER],
  ['0x1F', NUMBER],
  ['0', POSITIVE],
  ['-12', POSITIVE],
  ['-1.5', POSITIVE],
  ['12.5', WHOLE],
]

const rules = { ...travelerRules, ...contactRules }

test.each<[keyof typeof rules, [text: string, message?: string][]]>([
  ['GivenName', [['', 'Add first name(s) '], [' ', 'Add first name(s) '], ['Ana María']]],
  ['Surname', [['', 'Add last name(s) for this traveler to continue'], ["O'Neil-Smith"]]],
  ['BirthDate', [['', 'Add date of birth'], ['1990-01-05']]],
  ['flight_traveller_number', numberCases],
  ['flight_redress_number', numberCases],
  [
    'Email',
    [
      ['', 'Add email address for the booking to continue'],
      ['Ana.Maria+air@mail.example.com'],
      ['ana@example', ADDRESS],
      ['ana@example.c', ADDRESS],
      ['ana@example.travel', ADDRESS],
      ['ana maria@example.com', ADDRESS],
      ['ana..maria@example.com', ADDRESS],
      ['.ana@example.com', ADDRESS],
    ],
  ],
  [
    'Phone',
    [
      ['', 'Add phone number for the booking to continue with country code eg, +1234567890'],
      ['+1234', 'Phone number must be at least 6 characters'],
      ['+12345'],
    ],
  ],
])('validates %s', (field, cases) => {
  expect(cases.map(([text]) => rules[field](text))).toEqual(cases.map(([, message]) => message))
})
