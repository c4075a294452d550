import { load, moveTo, numberOf, type PhoneEntry, typeInto } from './phoneNumber'

const typeKeys = (keys: string, country: PhoneEntry['country'] = 'US') =>
  [...keys].reduce<PhoneEntry>((entry, key) => typeInto(entry, entry.text + key), { country, text: '' })

test.each([
  ['US', '5551234567', 'US', '(555) 123-4567', '+15551234567'],
  ['US', '15551234567', 'US', '1 (555) 123-4567', '+15551234567'],
  ['GB', '07400123456', 'GB', '07400 123456', '+447400123456'],
  ['US', '+4915112345678', 'DE', '+49 1511 2345678', '+4915112345678'],
  ['US', '+14165550123', 'CA', '+1 416 555 0123', '+14165550123'],
  ['US', '004915112345678', 'DE', '+49 1511 2345678', '+4915112345678'],
  ['US', '٤١٥٥٥٥٠١٠١', 'US', '(415) 555-0101', '+14155550101'],
  ['US', '+', 'US', '+', ''],
  ['US', 'call me', 'US', '', ''],
] as const)('in %s the keys "%s" are read as %s "%s" and hand over "%s"', (from, keys, country, text, number) => {
  const entry = typeKeys(keys, from)
  expect(entry).toEqual({ country, text })
  expect(numberOf(entry)).toBe(number)
})

test('a correction in the middle keeps the text as typed, so that the caret stays', () => {
  const entry = typeInto({ country: 'US', text: '(555) 123-4567' }, '(555) 13-4567')
  expect(entry.text).toBe('(555) 13-4567')
  expect(numberOf(entry)).toBe('+1555134567')
})

test.each([
  ['+15551234567', 'US', '(555) 123-4567'],
  ['+447400123456', 'GB', '07400 123456'],
  ['5551234567', 'US', '(555) 123-4567'],
  ['', 'US', ''],
] as const)('the stored number "%s" is shown in %s as "%s"', (stored, country, text) => {
  expect(load(stored, 'US')).toEqual({ country, text })
})

test('another country keeps the digits and changes the code', () => {
  const entry = moveTo({ country: 'US', text: '(416) 555-0123' }, 'CA')
  expect(numberOf(entry)).toBe('+14165550123')
  expect(numberOf(moveTo(entry, 'FR'))).toBe('+334165550123')
  expect(moveTo({ country: 'US', text: '' }, 'FR')).toEqual({ country: 'FR', text: '' })
})
