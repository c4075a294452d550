import type { SearchRoom } from '@/services/records/hotels'
import { DAY } from '@/services/utils/durations'

import { isDay, refuse } from '../../frame'

/** Nights and guests that determine a price. */
export interface Stay {
  /** "yyyy-MM-dd" */
  from: string
  to: string
  rooms: { adults: number; kids: number[] }[]
}

/** Limit of the app's calendar. */
const MOST_NIGHTS = 90

export const isoDay = (time: number) => new Date(time).toISOString().slice(0, 10)

export const nightsOf = ({ from, to }: Pick<Stay, 'from' | 'to'>) =>
  Math.round((Date.parse(to) - Date.parse(from)) / DAY)

interface StayFields {
  /** Dates may carry a time. */
  CheckInDate?: string
  CheckOutDate?: string
  Rooms?: SearchRoom[]
}

const dayIn = (text: string) => (isDay(text) ? text.slice(0, 10) : refuse(400, 'Please choose your dates again.'))

/** Defaults to tomorrow night, so that hotels can be viewed without dates. */
export const readStay = ({ CheckInDate, CheckOutDate, Rooms = [] }: StayFields, now: Date): Stay => {
  const from = dayIn(CheckInDate || isoDay(now.getTime() + DAY))
  const to = dayIn(CheckOutDate || isoDay(Date.parse(from) + DAY))
  const rooms = Rooms.map(({ AdultsCount, KidsAges }) => ({ adults: AdultsCount, kids: KidsAges ?? [] }))
  const stay = { from, to, rooms: rooms.length ? rooms : [{ adults: 1, kids: [] }] }
  const nights = nightsOf(stay)
  if (nights < 1) refuse(400, 'The check-out date must be later than the check-in date.')
  if (nights > MOST_NIGHTS) refuse(400, `Stays can be ${MOST_NIGHTS} nights long at most.`)
  return stay
}

const weekdayFactor = [0.98, 0.94, 0.94, 0.96, 1, 1.14, 1.18]

/** Price factor of a night; 1 for a weekday in spring. */
const dayFactor = (time: number, latitude: number) => {
  const day = new Date(time)
  const summer = Math.cos(((day.getUTCMonth() - 6.5) / 6) * Math.PI) * (latitude < 0 ? -1 : 1)
  return (weekdayFactor[day.getUTCDay()] ?? 1) * (1 + 0.12 * summer)
}

/** Sum of the price factors of all nights, which all hotels of a city share. */
const seasonOf = ({ from, to }: Stay, latitude: number) => {
  let sum = 0
  for (let time = Date.parse(from); time < Date.parse(to); time += DAY) sum += dayFactor(time, latitude)
  return sum
}

const partyFactor = ({ adults, kids }: Stay['rooms'][number]) =>
  1 + 0.2 * (adults - 2) + 0.07 * kids.filter(age => age > 2).length

/** Price factor of a stay; 1 is a weekday night for two. */
export const weightOf = (stay: Stay, latitude: number) =>
  seasonOf(stay, latitude) * stay.rooms.reduce((sum, room) => sum + partyFactor(room), 0)

/** Encodes the stay, so that room requests need no session. */
export const stayId = ({ from, to, rooms }: Stay) =>
  [from, to, ...rooms.map(({ adults, kids }) => [adults, ...kids].join('.'))].join('_')

export const stayOfId = (id: string, now: Date): Stay | undefined => {
  const [CheckInDate = '', CheckOutDate = '', ...rooms] = id.split('_')
  if (!rooms.length || rooms.length > 9 || !rooms.every(room => /^[1-9](\.\d{1,2}){0,9}$/.test(room))) return undefined
  const Rooms = rooms.map(room => {
    const [AdultsCount = 1, ...KidsAges] = room.split('.').map(Number)
    return { AdultsCount, KidsAges }
  })
  return readStay({ CheckInDate, CheckOutDate, Rooms }, now)
}
