import { type AnyContact, contactRows, phoneContacts } from './contactSections'

const contacts = [
  { Id: '1', Name: 'zoë', Email: 'zoe@example.com', Phone: '' },
  { Id: '2', Name: '', Email: '', Phone: '+15550101' },
  { Id: '3', Name: 'Ann', Email: 'ann@example.com', Phone: '+15550102' },
  { Id: '4', Name: 'Zach', Email: '', Phone: '+15550103' },
] as AnyContact[]

test.each([
  ['', ['#', '2', 'A', '3', 'Z', '1', '4']],
  ['555010', ['#', '2', 'A', '3', 'Z', '4']],
  ['EXAMPLE', ['A', '3', 'Z', '1']],
  ['nobody', []],
])('a search for “%s” groups the matching contacts by letter', (search, shown) => {
  const rows = contactRows(contacts, search)
  expect(rows.map(row => ('letter' in row ? row.letter : row.contact.Id))).toEqual(shown)
})

test('offers device contacts with a first phone number, normalised for invitations', () => {
  const person = { id: 'd', givenName: 'Ann', familyName: '', phones: [' (555) 123-4567 '] }
  const offered = phoneContacts([
    person,
    { ...person, givenName: ' ', familyName: 'Okoye', phones: ['+44 20 7946 0018'] },
    { ...person, phones: ['', '555 0105'] },
  ])
  expect(offered.map(({ Name, Phone }) => [Name, Phone])).toEqual([
    ['Ann', '+1(555)123-4567'],
    ['Okoye', '+442079460018'],
  ])
})
