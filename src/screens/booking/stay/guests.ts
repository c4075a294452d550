import type { BookingTraveler, BookingTravelersRequest } from '@/services/records/bookings'
import type { SearchRoom } from '@/services/records/hotels'
import type { Profile } from '@/services/records/social'
import { getOnlyFirstName, hasText, withCapital } from '@/services/utils/texts'

/** Where a guest sleeps: rooms count from 0, the guests of a room from 1, its adults first. Only children have an age. */
type GuestPlace = { roomIndex: number; indexNumber: number; Age?: number }

export type Guest = Required<Omit<BookingTraveler, 'AdditionalInfo' | 'Gender' | 'CountryRegion'>> & {
  AdditionalInfo: GuestPlace
}

export type GuestField = 'NamePrefix' | 'GivenName' | 'Surname' | 'Email' | 'Phone' | 'BirthDate'

const ADULT = 0
const CHILD = 1

export const isChild = ({ Type }: Guest) => Type === CHILD

/** The booked rooms' guests. What the profile tells stands there already. */
export const guestsOf = (rooms: SearchRoom[], profile: Partial<Profile>): Guest[] => {
  const contact = { Email: profile.email ?? '', Phone: profile.phoneNumber ?? '' }
  const lead = { ...contact, GivenName: getOnlyFirstName(profile.firstName), Surname: profile.lastName ?? '' }
  const guest = (Type: number, AdditionalInfo: GuestPlace, known?: Partial<Guest>): Guest => ({
    GivenName: '',
    Surname: '',
    Email: '',
    Phone: '',
    ...known,
    IsPrimary: false,
    NamePrefix: '',
    Type,
    BirthDate: null,
    AdditionalInfo,
  })
  return rooms.flatMap(({ AdultsCount, KidsAges }, roomIndex) => [
    ...Array.from({ length: AdultsCount }, (_, index) =>
      guest(ADULT, { roomIndex, indexNumber: index + 1 }, roomIndex + index === 0 ? lead : undefined),
    ),
    ...(KidsAges ?? []).map((Age, index) =>
      guest(CHILD, { roomIndex, Age, indexNumber: AdultsCount + index + 1 }, roomIndex === 0 ? contact : undefined),
    ),
  ])
}

const isMinor = ({ AdditionalInfo: { Age } }: Guest) => Age !== undefined && Age < 18

export const titlesOf = (guest: Guest) => (isMinor(guest) ? ['Mstr', 'Miss'] : ['Mr', 'Mrs', 'Ms'])

// Letters that are no others with an accent.
const letters: Record<string, string> = {
  æ: 'ae',
  ð: 'd',
  đ: 'd',
  ı: 'i',
  ł: 'l',
  ø: 'o',
  œ: 'oe',
  ß: 'ss',
  þ: 'th',
}

const inLatin = (letter: string) => {
  const latin = letters[letter.toLowerCase()] ?? letter
  return letter === letter.toLowerCase() ? latin : withCapital(latin)
}

/** A name as suppliers take it, in the letters A to Z: "van der Li" → "vanderLi", "Lefèvre" → "Lefevre" */
export const suppliedName = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[\s\p{M}\p{Pd}.'’ʼ`´]/gu, '')
    .replace(/[^A-Za-z]/gu, inLatin)

export const isValidName = (name: string) => /^[A-Za-z]+$/.test(suppliedName(name))

export const isValidEmail = (email: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)

/** What people are asked of each guest, in the order of the form, and when it is answered. */
const questions: [field: GuestField, name: string, isAnswered: (answer: string) => boolean][] = [
  ['NamePrefix', 'title', hasText],
  ['GivenName', 'first name', isValidName],
  ['Surname', 'last name', isValidName],
  ['Email', 'email address', isValidEmail],
  ['Phone', 'mobile number', hasText],
  ['BirthDate', 'birthday', hasText],
]

/** The first thing that the forms still lack. */
export const gapIn = (guests: Guest[]) => {
  for (const [position, guest] of guests.entries()) {
    const open = questions.find(([field, , isAnswered]) => !isAnswered(guest[field] ?? ''))
    if (open) return { position, field: open[0], name: open[1] }
  }
  return undefined
}

const nameMistake = (which: 'First' | 'Last') => (name: string) => {
  if (!name) return `${which} name is required`
  return /\d/.test(name) ? `${which} name must not contain numbers` : `${which} name must be in the letters A to Z`
}

/** What is wrong with a field that fails its check, in the words that people see. */
export const mistakeOf = {
  GivenName: nameMistake('First'),
  Surname: nameMistake('Last'),
  Email: (email: string) => (email ? 'Invalid email format' : 'Email is required'),
}

/** The lead guest, then the adults room by room, then the children. */
const inOrder = (one: Guest, other: Guest) =>
  one.Type - other.Type ||
  one.AdditionalInfo.roomIndex - other.AdditionalInfo.roomIndex ||
  one.AdditionalInfo.indexNumber - other.AdditionalInfo.indexNumber

export const travelersOf = (guests: Guest[]): BookingTravelersRequest => ({
  travelers: [...guests].sort(inOrder).map((guest, index) => {
    const { roomIndex, indexNumber, Age } = guest.AdditionalInfo
    const AdditionalInfo = { flight_traveller_number: '', flight_redress_number: '', roomIndex, indexNumber, Age }
    return {
      ...guest,
      GivenName: suppliedName(guest.GivenName),
      Surname: suppliedName(guest.Surname),
      IsPrimary: index === 0,
      AdditionalInfo: JSON.stringify(AdditionalInfo),
    }
  }),
})
