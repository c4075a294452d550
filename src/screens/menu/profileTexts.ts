import { format, isValid, parseISO } from 'date-fns'

import type { Address, Circle, Profile } from '@/services/records/social'
import type { Trip } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { canadaStates, usaStates } from '@/services/utils/places'
import { byName, capitalize } from '@/services/utils/texts'

export const fullName = ({ firstName = '', lastName = '' }: Pick<Partial<Profile>, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`.trim()

/** The stored day, the same one in every time zone: "03/07/1990". */
export const birthdayText = ({ birthdate }: Pick<Partial<Profile>, 'birthdate'>) =>
  formatCalendarDate(birthdate, 'MM/dd/yyyy')

export const cityAndState = ({ address }: { address?: Partial<Address> }) =>
  address ? `${address.city ?? ''}, ${address.state ?? ''}` : ''

/** "March 2024", here and now. */
export const joinText = (joinedAt: string | undefined) => {
  const joined = parseISO(joinedAt ?? '')
  return isValid(joined) ? format(joined, 'MMMM yyyy') : ''
}

export const getStateAbbreviation = (state: string) => {
  const name = capitalize(state)
  return [...usaStates, ...canadaStates].find(({ label }) => label === name)?.value ?? state
}

/** "Lives in Austin, TX, US"; nothing without a city. */
export const homeText = ({ city, state, country }: Partial<Address> = {}) =>
  city ? `Lives in ${[city, getStateAbbreviation(state ?? ''), country].filter(Boolean).join(', ')}` : ''

const FEW = 3

/** Of the first trips that aren't over, those on which somebody goes. */
export const activeTrips = (trips: Trip[], userId: string | undefined) =>
  trips
    .filter(({ status }) => status !== 'Past')
    .slice(0, FEW)
    .filter(({ planner, setting, numberOfTravellersGoing }) =>
      planner.plannerId === userId ? setting?.IsOwnerGoing === true : numberOfTravellersGoing > 0,
    )

export const ownedCircles = (circles: Circle[], userId: string | undefined) =>
  circles
    .filter(({ Members }) => Members?.some(({ Role, UserId }) => Role === 'OWNER' && UserId === userId))
    .sort(byName)
    .slice(0, FEW)

export const mutualCircles = (circles: Circle[], ...people: (string | undefined)[]) =>
  circles.filter(({ Members }) => people.every(person => Members?.some(({ UserId }) => UserId === person))).sort(byName)
