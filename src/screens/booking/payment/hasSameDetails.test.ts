import type { BookingEnvelope } from '@/services/records/bookings'

import { hasSameDetails } from './hasSameDetails'

const ann = { GivenName: 'Ann', Surname: 'Lee', BirthDate: '1990-05-01', Type: 0, Phone: '', IsPrimary: true }
const reordered = (record: object) => Object.fromEntries(Object.entries(record).toReversed())
const contactDetails = { Email: 'ann@example.com', Phone: '+14155550101' }
const flight = { passengers: [ann], contactDetails }

const seat = { Name: 'Child seat', Qty: 1 }
const chains = { Name: 'Snow chains', Qty: 1 }
const car = (SpecialRequests: object[] | null) => ({ carBookingRequest: { SpecialRequests } })

const answers = [
  { question: 'AGEBAND', answer: 'ADULT' },
  { question: 'HEIGHT', answer: '170', unit: 'cm' },
]
const activity = {
  bookerInfo: [{ GivenName: 'Ann', AdditionalInfo: answers }],
  specialRequirement: 'NO',
  selectedLanguageGuide: { language: 'en', type: 'GUIDE' },
}
const pickup = { question: 'PICKUP_POINT', answer: 'Hotel Aurelia' }

test.each([
  ['FLIGHT', 'the order of fields', flight, { contactDetails, passengers: [reordered(ann)] }, true],
  ['FLIGHT', 'empty fields', flight, { ...flight, passengers: [{ ...ann, Phone: undefined, Gender: '' }] }, true],
  ['FLIGHT', 'a birth date', flight, { ...flight, passengers: [{ ...ann, BirthDate: '1991-05-01' }] }, false],
  ['FLIGHT', 'a contact', flight, { ...flight, contactDetails: { ...contactDetails, Phone: '' } }, false],
  ['CAR_RENTAL', 'no extras', car(null), car([]), true],
  ['CAR_RENTAL', 'the order of extras', car([seat, chains]), car([chains, seat]), true],
  ['CAR_RENTAL', 'the number of an extra', car([seat]), car([{ ...seat, Qty: 2 }]), false],
  ['CAR_RENTAL', 'an extra', car([seat, chains]), car([seat]), false],
  [
    'ACTIVITY',
    'the order of answers',
    activity,
    { ...activity, bookerInfo: [{ GivenName: 'Ann', AdditionalInfo: answers.toReversed() }], perBookingQuestions: [] },
    true,
  ],
  [
    'ACTIVITY',
    "a traveller's answer",
    activity,
    { ...activity, bookerInfo: [{ GivenName: 'Ann', AdditionalInfo: [answers[0], { ...answers[1], answer: '180' }] }] },
    false,
  ],
  ['ACTIVITY', 'an answer for the booking', activity, { ...activity, perBookingQuestions: [pickup] }, false],
  ['ACTIVITY', 'the special requirement', activity, { ...activity, specialRequirement: 'Wheelchair' }, false],
  ['ACTIVITY', 'the language', activity, { ...activity, selectedLanguageGuide: { language: 'es' } }, false],
])('%s: %s', (BookingType, _difference, earlier, now, isSame) => {
  const [one, other] = [earlier, now].map(
    BookingRequest => ({ BookingType, BookingRequest }) as never as BookingEnvelope,
  )
  expect(hasSameDetails(one!, other!)).toBe(isSame)
})
