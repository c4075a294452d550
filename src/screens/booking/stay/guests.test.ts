import { guestsOf, isCompleteGuest, titlesOf, travelersOf, withSavedNames } from './guests'

const profile = { firstName: 'Mary Ann', lastName: 'Miller ', email: 'mary@example.com', phoneNumber: '+14155550101' }
const rooms = [{ AdultsCount: 2, KidsAges: [5, 0] }, { AdultsCount: 1 }]
const guests = guestsOf(rooms, profile)

test('lists the guests by room, prefilled from the profile', () => {
  expect(guests.map(guest => [guest.GivenName, guest.Email, guest.AdditionalInfo])).toEqual([
    ['Mary', 'mary@example.com', { roomIndex: 0, indexNumber: 1 }],
    ['', '', { roomIndex: 0, indexNumber: 2 }],
    ['', 'mary@example.com', { roomIndex: 0, indexNumber: 3, Age: 5 }],
    ['', 'mary@example.com', { roomIndex: 0, indexNumber: 4, Age: 0 }],
    ['', '', { roomIndex: 1, indexNumber: 1 }],
  ])
  expect([titlesOf(guests[0]!)[0], titlesOf(guests[3]!)[0]]).toEqual(['Mr', 'Mstr'])
})

test('sends the lead guest first and the children last', () => {
  const { travelers } = travelersOf(guests)
  expect(travelers.map(({ AdditionalInfo }) => AdditionalInfo)).toEqual([
    '{"flight_traveller_number":"","flight_redress_number":"","roomIndex":0,"indexNumber":1}',
    '{"flight_traveller_number":"","flight_redress_number":"","roomIndex":0,"indexNumber":2}',
    '{"flight_traveller_number":"","flight_redress_number":"","roomIndex":1,"indexNumber":1}',
    '{"flight_traveller_number":"","flight_redress_number":"","roomIndex":0,"indexNumber":3,"Age":5}',
    '{"flight_traveller_number":"","flight_redress_number":"","roomIndex":0,"indexNumber":4,"Age":0}',
  ])
  expect(travelers.map(({ IsPrimary }) => IsPrimary)).toEqual([true, false, false, false, false])
})

test('a reopened booking keeps the names of its guests', () => {
  const named = guests.map((guest, index) => ({ ...guest, GivenName: `Guest${index}`, Surname: 'Smith' }))
  const saved = travelersOf(named).travelers.map(({ GivenName, Surname, IsPrimary }, index) => ({
    TravelerId: String(index),
    FirstName: GivenName,
    LastName: Surname,
    IsPrimary,
  }))
  expect(withSavedNames(guests, saved)).toEqual(named)
  expect(withSavedNames(guests, [])).toEqual(guests)
})

test.each([
  ['NamePrefix', ''],
  ['GivenName', 'Mary Ann'],
  ['Surname', 'Smith2'],
  ['Surname', "O'Neill"],
  ['Surname', 'Lefèvre'],
  ['Email', 'a@b'],
  ['Email', 'a b@c.de'],
  ['Phone', ''],
  ['BirthDate', null],
] as const)('a guest whose %s is "%s" is not complete', (field, answer) => {
  const lead = { ...guests[0]!, NamePrefix: 'Ms', BirthDate: '1990-01-05' }
  expect([lead, { ...lead, [field]: answer }].map(isCompleteGuest)).toEqual([true, false])
})
