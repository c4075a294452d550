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

test('offers device contacts with a first phone number', () => {
  const person = { id: 'd', givenName: 'Ann', familyName: '', phones: [' (555) 123-4567 '] }
  const others = [
    { ...person, givenName: ' ', familyName: 'Okoye', phones: ['+44 20 7946 0018'] },
    { ...person, phones: ['', '555 0105'] },
  ]
  expect(phoneContacts([person, ...others], 'US').map(({ Name, Phone }) => [Name, Phone])).toEqual([
    ['Ann', '+1(555)123-4567'],
    ['Okoye', '+442079460018'],
  ])
})

test.each([
  ['US', '(415) 555-0101', '+1(415)555-0101'],
  ['US', '1 (415) 555-0101', '+14155550101'],
  ['US', '415.555.2671', '+14155552671'],
  ['US', '415-555-2671 ext. 12', '+14155552671'],
  ['US', '+14155552671,,12#', '+14155552671'],
  ['US', '\u202a+1 (415)\u00a0555\u20112671\u202c', '+14155552671'],
  ['US', '+44 (0)20 7946 0018', '+442079460018'],
  ['US', '011 44 20 7946 0018', '+442079460018'],
  ['US', '0044 20 7946 0018', '+442079460018'],
  ['US', '91 98765 43210', '+919876543210'],
  ['US', '(34) 98765-4321', '+1(34)98765-4321'],
  ['US', '555 0101', '+15550101'],
  ['US', '+52 1 55 1234 5678', '+525512345678'],
  ['GB', '020 7946 0018', '+442079460018'],
  ['GB', '7911 123456', '+447911123456'],
  ['AU', '0011 65 6123 4567', '+6561234567'],
  ['TH', '0033 6 12 34 56 78', '+33612345678'],
  ['TH', '001 65 6123 4567', '+6561234567'],
  ['NG', '009 1 (415) 555-2671', '+14155552671'],
  ['DE', '0151/23456789', '+4915123456789'],
  ['DE', '49 1512 3456789', '+4915123456789'],
  ['ID', '62811234567', '+62811234567'],
  ['DE', '(415) 555-2671', '+1(415)555-2671'],
] as const)('in %s the stored number “%s” is invited as %s', (country, stored, expected) => {
  const contact = { id: 'd', givenName: 'Ann', familyName: '', phones: [stored] }
  expect(phoneContacts([contact], country)[0]?.Phone).toBe(expected)
})
