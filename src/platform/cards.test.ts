import { checkCardCode, checkCardExpiry, checkCardNumber } from './cards'

test.each([
  ['4111 1111 1111 1111', 'visa', true, true],
  ['4111 1111 1111 1112', 'visa', false, true],
  ['5555 5555 5555 4444', 'mastercard', true, true],
  ['3782 822463 10005', 'american-express', true, true],
  ['37', 'american-express', false, true],
  ['4', undefined, false, true],
  ['1234', undefined, false, false],
  ['', undefined, false, true],
])('the number "%s"', (text, type, isValid, isPotentiallyValid) => {
  const { brand, ...answer } = checkCardNumber(text)
  expect({ type: brand?.type, ...answer }).toEqual({ type, isValid, isPotentiallyValid })
})

test('an American Express card has groups and a code of its own', () => {
  expect(checkCardNumber('37').brand).toMatchObject({ gaps: [4, 10], lengths: [15], codeSize: 4 })
  expect(checkCardCode('123', 4)).toEqual({ isValid: false, isPotentiallyValid: true })
  expect(checkCardCode('1234', 4).isValid).toBe(true)
})

test('a card ends with its month', () => {
  jest.useFakeTimers({ now: new Date(2027, 5, 15) })
  expect(['06/27', '05/27', '13/27', '0', '06/2'].map(text => checkCardExpiry(text))).toEqual([
    { isValid: true, isPotentiallyValid: true },
    { isValid: false, isPotentiallyValid: false },
    { isValid: false, isPotentiallyValid: false },
    { isValid: false, isPotentiallyValid: true },
    { isValid: false, isPotentiallyValid: true },
  ])
})
