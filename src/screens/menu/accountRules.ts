import { hasOnlyLetters, isAtMost, isFilled, matches, nameRules, type TextRules, text } from '@/ui/forms/rules'

/** The profile stores the middle names in `firstName`, after the first blank. */
export const nameForm = {
  firstName: nameRules('first'),
  middleName: text([
    hasOnlyLetters('middle name'),
    [isAtMost(30), 'Your middle name is too long. It should have a maximum of 30 characters.'],
  ]),
  lastName: nameRules('last'),
}

/** Accepts the stored value even if it breaks the rules, like the name O'Connor. */
export const allowStored =
  (known: string | undefined, rules: TextRules): TextRules =>
  typed =>
    typed && typed === known ? undefined : rules(typed)

/** "Ada Mary Ann" → "Ada" and "Mary Ann" */
export const splitStringAtFirstSpace = (names: string): [first: string, others: string] => {
  const blank = names.indexOf(' ')
  return blank < 0 ? [names, ''] : [names.slice(0, blank), names.slice(blank + 1)]
}

const withStates = ['US', 'CA', 'United States of America', 'Canada']

const zipRules = text([
  [isFilled, 'Please enter your zip code.'],
  [matches(/^[A-Za-z0-9\s]+$/), 'Please enter a valid zip code using only alphanumeric or numeric characters.'],
  [zip => zip.length >= 4, 'Zip code is too short. It should have at least 4 characters.'],
  [isAtMost(7), 'Zip code is too long. It should have a maximum of 7 characters.'],
])

export const addressForm = {
  country: text([[isFilled, 'Please select your country.']]),
  state: (state: string, { country = '' }: { country?: string }) =>
    withStates.includes(country) && !state ? 'Please select your state/province.' : undefined,
  address: text([
    [isFilled, 'Please enter your address.'],
    [isAtMost(50), 'Your address is too long. It should have a maximum of 50 characters.'],
  ]),
  address2: text([[isAtMost(80), 'Address you entered is too long. It should have a maximum of 80 characters.']]),
  city: text([
    [isFilled, 'Please enter your city.'],
    hasOnlyLetters('city'),
    [isAtMost(30), 'City name is too long. It should have a maximum of 30 characters.'],
  ]),
  zipCode: (zip: string) => zipRules(zip.trim()),
}
