import type { HotelCancelPolicy } from '@/services/records/bookings'

import { feesOfRooms } from './feesOfRooms'
import { refundWordOf, remarksOf } from './stayTexts'

const fee = (FeeTitle: string, Value: number, IsIncludedInPrice = false) => ({ FeeTitle, Value, IsIncludedInPrice })
const cityTax = fee('city_tax', 0.88)
const resortFee = fee('resort_fee', 20)

test.each([
  [
    "the whole stay's fees in each room count once",
    [
      [cityTax, resortFee],
      [cityTax, resortFee],
    ],
    [cityTax, resortFee],
  ],
  [
    'different rooms are added up by title',
    [[cityTax], [fee('city_tax', 1.76), fee('vat', 9, true), null], [cityTax, resortFee]],
    [fee('city_tax', 3.52), resortFee],
  ],
  ['a room without fees adds nothing', [[], [resortFee]], [resortFee]],
])('fees due at the hotel: %s', (_, rooms, expected) =>
  expect(feesOfRooms(rooms.map(TaxesAndFees => ({ Price: { TaxesAndFees } })))).toEqual(expected),
)

test.each([undefined, null, [null]])('rooms without details have no fees: %j', rooms =>
  expect(feesOfRooms(rooms) ?? []).toEqual([]),
)

test("the hotel's remarks have one point per sentence and list entry", () => {
  const BookingRemarks =
    '<p>Bring an ID. Pay in cash.</p><ol><li>Ring the bell</li><li>Wait</li></ol><ul><li>No pets</li></ul>'
  const policy = { CancelPolicy: [{ CancellationPolicy: { BookingRemarks } }] } as HotelCancelPolicy
  expect(remarksOf(policy)).toEqual(['Bring an ID', 'Pay in cash.', 'Ring the bell', 'Wait', 'No pets'])
})

test.each([
  [100, 'full'],
  [80, 'partially'],
])('a refund of $%i from $100 is called "%s"', (FinalPrice, word) => {
  const CancellationPolicies = [{ FinalPrice, OriginalPrice: 100 }]
  const policy = { CancelPolicy: [{ CancellationPolicy: { CancellationPolicies } }] } as HotelCancelPolicy
  expect(refundWordOf(policy)).toBe(word)
})
