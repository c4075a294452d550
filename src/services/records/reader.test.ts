import { amount, kindsOf, reader, required, text } from './reader'
import { readMyProfile } from './social'

type Room = { Id: string; Beds: string[]; View?: { Sides: string[] } }
type Hotel = {
  Id: string
  Name: string
  Price: number
  Place: { Tags: string[] }
  Rooms: Room[]
  Deal?: { Days: number[] }
}

const read = reader<Hotel>({
  Id: required,
  Name: text,
  Price: amount,
  Place: { Tags: [required] },
  Rooms: [{ Id: required, Beds: [required], 'View?': { Sides: [required] } }],
  'Deal?': { Days: [required] },
})

const empty = { Id: 'h1', Name: '', Price: 0, Place: { Tags: [] }, Rooms: [] }

test.each<[string, sent: unknown, whole: unknown]>([
  ['lacks everything but its id', { Id: 'h1' }, empty],
  ['has nulls', { Id: 'h1', Name: null, Price: null, Place: null, Rooms: null, Deal: null }, empty],
  ['has other things there', { Id: 'h1', Name: {}, Price: '7', Place: 'Rome', Rooms: {}, Deal: [] }, empty],
  [
    'has gaps further in',
    { ...empty, Rooms: [{ Id: 1 }, { Id: 2, Beds: ['', null, 'Double'], View: {} }], Deal: {} },
    {
      ...empty,
      Rooms: [
        { Id: 1, Beds: [] },
        { Id: 2, Beds: ['Double'], View: { Sides: [] } },
      ],
      Deal: { Days: [] },
    },
  ],
  ['has entries that mean nothing', { ...empty, Rooms: [null, {}, 'x', { Beds: [] }] }, empty],
  ['has unknown fields', { ...empty, Stars: 4 }, { ...empty, Stars: 4 }],
  ['lacks its id', { Name: 'Rosa' }, undefined],
  ['is nothing', null, undefined],
  ['is a list', [], undefined],
  ['is a text', 'Not now.', undefined],
])('a record that %s', (_, sent, whole) => expect(read(sent)).toEqual(whole))

test('a record of a union is read by its kind, and an unknown kind is dropped', () => {
  type Offer = { Kind: 'car'; Rates: number[] } | { Kind: 'flight'; Legs: string[] }
  const readOffers = reader<Offer[]>([
    kindsOf<Offer>()('Kind', { car: { Rates: [required] }, flight: { Legs: [required] } }),
  ])
  const sent = [{ Kind: 'car' }, { Kind: 'flight', Legs: null }, { Kind: 'constructor' }, {}]
  expect(readOffers(sent)).toEqual([
    { Kind: 'car', Rates: [] },
    { Kind: 'flight', Legs: [] },
  ])
})

test('a blank before the first name is dropped, as it would turn the name into a middle name', () =>
  expect(readMyProfile({ firstName: ' Ann Marie', lastName: 'Field ' })).toMatchObject({
    firstName: 'Ann Marie',
    lastName: 'Field ',
  }))
