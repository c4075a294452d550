import { settings } from '@/platform/settings'
import type { FlightSearchRequest } from '@/services/records/flights'

import { getLocationNameForFlight, getTransferAddress } from './addresses'
import { getHotelsSearchRequestBody } from './getHotelsSearchRequestBody'
import { getReactionsStats } from './getReactionsStats'
import { getHotelFullDescription, getHotelShortDescription } from './hotelTexts'
import { formatPhoneNumberForDisplay, removePhoneFormatingAndAddCountryCode } from './phones'
import {
  convertToCamelCase,
  formatToArrayOfString,
  getformattedDuration,
  getInitials,
  initialsOf,
  truncateText,
} from './texts'
import { formatActivityTravelers, formatFlightAddToTripPlanDesc, getDisplayRoomText } from './travellers'
import { getImageCDNUrl } from './urls'

const harbour = { name: 'Harbour Gate', address: [{ long_name: 'Pier 3' }, { long_name: 'Springfield' }] }
const airport = { code: 'SPI', name: 'Capital', location: 'Springfield, IL, United States', location_type: 'A' }
const descriptions = [
  { Title: 'ShortDescription', Paragraph: 'By the sea|ShortDescription' },
  { Title: '', Paragraph: 'One.' },
  { Paragraph: 'Two.' },
]
const leg = (departureLocation: string, arrivalLocation: string) => ({
  departureLocation,
  arrivalLocation,
  departureDatetime: '2027-04-02T00:00:00',
})
const roundTrip = {
  tripType: 'RoundTrip',
  cabinType: 'Economy',
  legs: [leg('SFO', 'CUN'), leg('CUN', 'SFO')],
} as const satisfies Partial<FlightSearchRequest>
const voters = [
  { votes: [{ votedType: { voteType: 'LIKE', reactions: [1, 2, 3] } }] },
  { votes: [{ votedType: { voteType: 'DISLIKE', reactions: [1] } }] },
]

test.each([
  [formatPhoneNumberForDisplay('(217) 555-0142'), '(217) 555-0142'],
  [formatPhoneNumberForDisplay('+12175550142'), '(+1) (217) 555-0142'],
  [formatPhoneNumberForDisplay('+442079460018'), '(+44) (207) 946-0018'],
  [formatPhoneNumberForDisplay('+124255501422'), '(+1242) 555-014-22'],
  [formatPhoneNumberForDisplay('+212612345678'), '(+21) (261) 234-5678'],
  [formatPhoneNumberForDisplay('00123456789012'), '(+001) (234) 567-89012'],
  [formatPhoneNumberForDisplay('+4121 555 01'), '+4121 555 01'],
  [removePhoneFormatingAndAddCountryCode('2175550142'), '+12175550142'],
  [removePhoneFormatingAndAddCountryCode('+442079460018'), '+442079460018'],

  [convertToCamelCase('DOUBLE QUEEN'), 'Double Queen'],
  [initialsOf('ana maria lopez'), 'AL'],
  [initialsOf('Ana'), 'AA'],
  [initialsOf('+14155550188'), ''],
  [getInitials('ana', 'lopez'), 'AL'],
  [getInitials('ana', ''), ''],
  [getformattedDuration('2 days 3 hours 15 minutes'), '2d 3h 15m'],
  [getHotelShortDescription(descriptions), 'By the sea'],
  [getHotelFullDescription(descriptions), 'One.\nTwo.'],
  [getLocationNameForFlight(airport), ' IL (SPI - Capital)'],
  [getTransferAddress({ ...harbour, provider: 'GOOGLE' }), 'Harbour Gate, Pier 3, Springfield'],
  [getTransferAddress({ ...harbour, provider: 'OTHER' }), 'Harbour Gate, '],
  [getImageCDNUrl('trips/abc.jpg'), `${settings.photos}/public/trips/abc.jpg`],
  [getImageCDNUrl('/protected/x.png'), `${settings.photos}/protected/x.png`],

  [getDisplayRoomText([{ AdultsCount: 2, KidsAges: [3] }, { AdultsCount: 1 }]), '2 rooms • 3 adults • 1 child'],
  [getDisplayRoomText([{ AdultsCount: 1 }]), '1 room • 1 adult'],
  [formatFlightAddToTripPlanDesc({ searchRequest: roundTrip }), 'SFO to CUN, CUN to SFO\nRound trip • Economy'],
  [truncateText('Spring break with everybody', 12), 'Spring break...'],
  [getTransferAddress(undefined), ''],
  [formatActivityTravelers({ adults: 2, children: 1, seniors: 0 }), '2 x Adults, 1 x Child'],
  [[0, 1, 2].map(mode => getReactionsStats(voters, mode)).join(), '4,1,1'],
])('%s', (said, expected) => expect(said).toBe(expected))

test('a text is split into sentences, but not after "i.e."', () => {
  expect(formatToArrayOfString('Bring an ID. Pay at the desk, i.e. in cash. Enjoy.')).toEqual([
    'Bring an ID',
    'Pay at the desk, i.e. in cash',
    'Enjoy.',
  ])
})

test('a stay search sends the date of a text and the UTC date of a Date', () => {
  const search = getHotelsSearchRequestBody(7, undefined, '2024-01-05 00:00:00', new Date('2024-01-08T23:30:00Z'))
  expect(search).toMatchObject({
    CheckInDate: '2024-01-05',
    CheckOutDate: '2024-01-08',
    Destination: { cityId: 7 },
    Rooms: [{ AdultsCount: 1 }],
  })
})
