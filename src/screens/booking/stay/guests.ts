import type { BookingTraveler, BookingTravelersRequest, FullBookingReply } from '@/services/records/bookings'
import type { SearchRoom } from '@/services/records/hotels'
import type { Profile } from '@/services/records/social'
import { getOnlyFirstName } from '@/services/utils/texts'

/** Rooms count from 0, the guests of a room from 1, adults first. Only children have an age. */
type GuestPlace = { roomIndex: number; indexNumber: number; Age?: number }

export type Guest = Required<Omit<BookingTraveler, 'AdditionalInfo' | 'Gender' | 'CountryRegion'>> & {
  AdditionalInfo: GuestPlace
}

export type GuestField = 'NamePrefix' | 'GivenName' | 'Surname' | 'Email' | 'Phone' | 'BirthDate'

const ADULT = 0
const CHILD = 1

export const isChild = ({ Type }: Guest) => Type === CHILD

/** Builds the guests of the booked rooms, prefilled from the profile. */
export const guestsOf = (rooms: SearchRoom[], profile: Partial<Profile>): Guest[] => {
  const contact = { Email: profile.email ?? '', Phone: profile.phoneNumber ?? '' }
  const lead = { ...contact, GivenName: getOnlyFirstName(profile.firstName), Surname: profile.lastName?.trim() ?? '' }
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

export const isValidName = (name: string) => /^[A-Za-z]+$/.test(name)

export const isValidEmail = (email: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)

export const isCompleteGuest = ({ GivenName, Surname, Email, Phone, NamePrefix, BirthDate }: Guest) =>
  isValidName(GivenName) && isValidName(Surname) && isValidEmail(Email) && [Phone, NamePrefix, BirthDate].every(Boolean)

/** Messages of fields that fail their check. */
export const mistakeOf = {
  GivenName: (name: string) => `First name ${name ? 'must not contain numbers or spaces' : 'is required'}`,
  Surname: (name: string) => `Last name ${name ? 'must not contain numbers or spaces' : 'is required'}`,
  Email: (email: string) => (email ? 'Invalid email format' : 'Email is required'),
}

/** Sorts adults before children, and both by room. */
const inOrder = (one: Guest, other: Guest) =>
  one.Type - other.Type ||
  one.AdditionalInfo.roomIndex - other.AdditionalInfo.roomIndex ||
  one.AdditionalInfo.indexNumber - other.AdditionalInfo.indexNumber

/** Takes the names of an earlier `travelersOf` from the booking, which returns them in the same order. */
export const withSavedNames = (guests: Guest[], travelers: FullBookingReply['travelers'] = []) => {
  const sorted = [...guests].sort(inOrder)
  return guests.map((guest): Guest => {
    const { FirstName, LastName = '' } = travelers[sorted.indexOf(guest)] ?? {}
    return FirstName ? { ...guest, GivenName: FirstName, Surname: LastName } : guest
  })
}

export const travelersOf = (guests: Guest[]): BookingTravelersRequest => ({
  travelers: [...guests].sort(inOrder).map((guest, index) => {
    const { roomIndex, indexNumber, Age } = guest.AdditionalInfo
    const AdditionalInfo = { flight_traveller_number: '', flight_redress_number: '', roomIndex, indexNumber, Age }
    return {
      ...guest,
      IsPrimary: index === 0,
      AdditionalInfo: JSON.stringify(AdditionalInfo),
    }
  }),
})
