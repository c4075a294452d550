import { isDay, refuse, refusePast } from '../../frame'

export interface Rental {
  /** Minutes since 1970 in local time of the place. */
  from: number
  to: number
  /** Of the driver; undefined for 25 to 69. */
  age?: number
}

/** The app's calendar offers 90 days, and the return may be later in the day than the pick-up. */
const LONGEST_DAYS = 91
const DAY = 24 * 60
const END_OF_TIME = Date.parse('9999-12-31') / 60_000

/** "2027-05-07 10:30 AM" or a 24-hour time. */
const readTime = (text: string) => {
  const [, day = '', hour, minute, half] =
    /^(\d{4}-\d{2}-\d{2})[ T]([01]?\d|2[0-3]):([0-5]\d)(?::\d{2})?\s*([AP]M)?$/i.exec(text) ?? []
  if (!isDay(day)) return refuse(400, 'Please choose your dates and times again.')
  const hours = half ? (Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0) : Number(hour)
  return Date.parse(`${day}T00:00:00Z`) / 60_000 + hours * 60 + Number(minute)
}

export const daysOf = ({ from, to }: Rental) => Math.max(1, Math.ceil((to - from) / DAY))

export const readRental = (pickup: string, dropoff: string, age?: number): Rental => {
  const rental = { from: readTime(pickup), to: readTime(dropoff), age: age || undefined }
  if (rental.to <= rental.from) refuse(400, 'A car has to come back later than it is picked up.')
  if (daysOf(rental) > LONGEST_DAYS) refuse(400, `Cars can be rented for ${LONGEST_DAYS} days at most.`)
  return rental
}

/** Responds 400 for a pick-up in the past. */
export const refusePastRental = ({ from }: Rental, now: Date) =>
  refusePast(new Date(from * 60_000).toISOString().slice(0, 10), now)

/** The quote id encodes the search, so quotes need no storage and never expire. */
export const quoteIdOf = ({ from, to, age = 0 }: Rental) =>
  `Q${[from, to, age].map(part => part.toString(36)).join('-')}`

export const rentalOfQuote = (quoteId: string): Rental => {
  const [from = NaN, to = NaN, age = 0] = quoteId
    .slice(1)
    .split('-')
    .map(part => Number.parseInt(part, 36))
  const rental = { from, to, age: age || undefined }
  const isOurs = quoteId === quoteIdOf(rental) && to > from && daysOf(rental) <= LONGEST_DAYS && to < END_OF_TIME
  return isOurs ? rental : refuse(404, 'This offer has expired. Please search again.')
}
