import { act, renderHook } from '@testing-library/react-native'

import type { BillingAddress } from '@/services/records/bookings'

import { changeAddress, checkBillingAddressValidation } from './billingAddress'
import { changeCard, emptyCard } from './cardForm'
import { cardPaymentOf } from './cardPayment'
import { useCreditCardForm } from './useCreditCardForm'

const { values } = emptyCard

test.each([
  ['number', '4111-1111 11111111', '4111 1111 1111 1111', 'valid'],
  ['number', '123456', '1234 56', 'invalid'],
  ['number', '12345678901234567890', '1234 5678 9012 3456', 'invalid'],
  ['number', '٤١١١١١١١١١١١١١١١', '4111 1111 1111 1111', 'valid'],
  ['number', '378282246310005999', '3782 822463 10005', 'valid'],
  ['expiry', '3', '03', 'incomplete'],
  ['expiry', '1', '1', 'incomplete'],
  ['expiry', '123', '12/3', 'incomplete'],
  ['expiry', '12/', '12', 'incomplete'],
  ['cvc', '12a345', '123', 'valid'],
] as const)('%s "%s" reads "%s"', (field, typed, shown, status) => {
  const report = changeCard(values, field, typed)
  expect([report.values[field], report.status[field]]).toEqual([shown, status])
})

test('an American Express card takes four digits for its code', () => {
  const { values: card } = changeCard(values, 'number', '378282246310005')
  expect(changeCard(card, 'cvc', '12345')).toMatchObject({ values: { cvc: '1234' }, status: { cvc: 'valid' } })
})

test('a card is taken whole from a phone that fills in all fields at once', () => {
  const report = jest.fn()
  const { result } = renderHook(() => useCreditCardForm(report))
  const { onChangeValue } = result.current
  act(() => {
    onChangeValue('number', '4111111111111111')
    onChangeValue('expiry', '0730')
    onChangeValue('cvc', '737')
  })
  const card = { number: '4111 1111 1111 1111', expiry: '07/30', cvc: '737', type: 'visa' }
  expect(report).toHaveBeenLastCalledWith(expect.objectContaining({ values: card }))
})

const american: BillingAddress = {
  cardHolderName: 'Paula Planner',
  countryRegion: 'US',
  address: '1 Main Street',
  apartment: '',
  city: 'Albany',
  state: 'NY',
  zipCode: '12207',
}

test.each([
  ['countryRegion', 'CA', '', false],
  ['countryRegion', 'FR', '', true],
  ['countryRegion', 'US', 'NY', true],
  ['city', '', 'NY', false],
] as const)('a changed address, %s "%s", has the state "%s"', (field, value, state, isComplete) => {
  const next = changeAddress(american, field, value)
  expect([next.state, checkBillingAddressValidation(next)]).toEqual([state, isComplete])
})

test('a card goes to the payment service without blanks, with a whole year and some apartment', () => {
  const creditData = { number: '4111 1111 1111 1111', expiry: '07/30', cvc: '737', type: 'visa' }
  expect(cardPaymentOf({ creditData, billingAddress: american })).toEqual({
    paymentMethod: {
      type: 'scheme',
      number: '4111111111111111',
      expiryMonth: '07',
      expiryYear: '2030',
      holderName: 'Paula Planner',
      cvc: '737',
    },
    billingAddress: { ...american, apartment: ' ' },
  })
})
