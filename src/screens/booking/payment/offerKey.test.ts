import type { BookingEnvelope } from '@/services/records/bookings'

import { offerKey } from './offerKey'

const stay = (Rooms: object[], more: object = {}) =>
  ({
    BookingType: 'HOTEL',
    BookingEntityId: '7',
    BookingRequest: { CheckInDate: '2027-01-05', CheckOutDate: '2027-01-08', Rooms, ...more },
  }) as unknown as BookingEnvelope

test('recognises an offer in the booking that the service has stored', () => {
  const sent = stay(
    [
      { AdultsCount: 2, KidsAges: [5] },
      { AdultsCount: 1, KidsAges: [] },
    ],
    { RoomName: '' },
  )
  const stored = stay([{ KidsAges: [5], AdultsCount: 2 }, { AdultsCount: 1 }])
  const other = stay([{ AdultsCount: 2 }, { AdultsCount: 1 }])
  expect([stored, other].map(booking => offerKey(booking) === offerKey(sent))).toEqual([true, false])
})
