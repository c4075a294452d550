import { format, isValid, parseISO } from 'date-fns'

import type { Address, Circle, Profile } from '@/services/records/social'
import type { Trip } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { canadaStates, usaStates } from '@/services/utils/places'
import { byName, capitalize } from '@/services/utils/texts'

export const fullName = ({ firstName = '', lastName = '' }: Pick<Partial<Profile>, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`.trim()

/** "03/07/1990", independent of the time zone. */
export const birthdayText = ({ birthdate }: Pick<Partial<Profile>, 'birthdate'>) =>
  formatCalendarDate(birthdate, 'MM/dd/yyyy')

export const cityAndState = ({ address }: { address?: Partial<Address> }) =>
  address ? `${address.city ?? ''}, ${address.state ?? ''}` : ''

/** "March 2024", in the device's time zone. */
export const joinText = (joinedAt: string | undefined) => {
  const joined = parseISO(joinedAt ?? '')
  return isValid(joined) ? format(joined, 'MMMM yyyy') : ''
}

export const getStateAbbreviation = (state: string) => {
  const name = capitalize(state)
  return [...usaStates, ...canadaStates].find(({ label }) => label === name)?.value ?? state
}

/** "Lives in Austin, TX, US"; empty without a city. */
export const homeText = ({ city, state, country }: Partial<Address> = {}) =>
  city ? `Lives in ${[city, getStateAbbreviation(state ?? ''), country].filter(Boolean).join(', ')}` : ''

const MAX_ROWS = 3

/** Of the first three trips that aren't past, those with a confirmed traveller. */
export const activeTrips = (trips: Trip[], userId: string | undefined) =>
  trips
    .filter(({ status }) => status !== 'Past')
    .slice(0, MAX_ROWS)
    .filter(({ planner, setting, numberOfTravellersGoing }) =>
      planner.plannerId === userId ? setting?.IsOwnerGoing === true : numberOfTravellersGoing > 0,
    )

export const ownedCircles = (circles: Circle[], userId: string | undefined) =>
  circles
    .filter(({ Members }) => Members?.some(({ Role, UserId }) => Role === 'OWNER' && UserId === userId))
    .sort(byName)
    .slice(0, MAX_ROWS)

export const mutualCircles = (circles: Circle[], ...userIds: (string | undefined)[]) =>
  circles.filter(({ Members }) => userIds.every(id => Members?.some(({ UserId }) => UserId === id))).sort(byName)
