import { gapIn, guestsOf, isValidEmail, isValidName, titlesOf, travelersOf } from './guests'

const profile = { firstName: 'Mary Ann', lastName: 'Miller', email: 'mary@example.com', phoneNumber: '+14155550101' }
const rooms = [{ AdultsCount: 2, KidsAges: [5, 0] }, { AdultsCount: 1 }]
const guests = guestsOf(rooms, profile)

test('the guests stand room by room, and the profile fills in what it knows', () => {
  expect(guests.map(guest => [guest.GivenName, guest.Email, guest.AdditionalInfo])).toEqual([
    ['Mary', 'mary@example.com', { roomIndex: 0, indexNumber: 1 }],
    ['', '', { roomIndex: 0, indexNumber: 2 }],
    ['', 'mary@example.com', { roomIndex: 0, indexNumber: 3, Age: 5 }],
    ['', 'mary@example.com', { roomIndex: 0, indexNumber: 4, Age: 0 }],
    ['', '', { roomIndex: 1, indexNumber: 1 }],
  ])
  expect([titlesOf(guests[0]!)[0], titlesOf(guests[3]!)[0]]).toEqual(['Mr', 'Mstr'])
})

test('they are sent with the lead guest first and the children last', () => {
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

test('a guest is complete with a title, a birthday, and names and an email in their form', () => {
  const lead = { ...guests[0]!, NamePrefix: 'Ms', BirthDate: '1990-01-05' }
  expect(gapIn([lead])).toBeUndefined()
  for (const [field, answer] of [
    ['NamePrefix', ''],
    ['BirthDate', null],
    ['Phone', ''],
    ['Surname', 'Smith2'],
    ['Email', 'a@b'],
  ] as const) {
    expect(gapIn([lead, { ...lead, [field]: answer }])).toMatchObject({ position: 1, field })
  }
  expect([isValidEmail('a b@c.de'), isValidEmail('a@b.co')]).toEqual([false, true])
})

test('people write their names as they are, and suppliers get them in the letters A to Z', () => {
  const names = {
    'van der Li': 'vanderLi',
    'O’Neill-Smith': 'ONeillSmith',
    Lefèvre: 'Lefevre',
    Łødź: 'Lodz',
    Weiß: 'Weiss',
  }
  for (const [Surname, sent] of Object.entries(names)) {
    expect(travelersOf([{ ...guests[0]!, Surname }]).travelers[0]?.Surname).toBe(sent)
  }
  expect(['Li 2', '李', ' - '].map(isValidName)).toEqual([false, false, false])
})
