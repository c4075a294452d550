import type { CarQuoteDetails, CarRate, CarVehicle } from '@/services/records/cars'

export type RateType = CarRate['Type'] | ''

export const isInclusive = (type: RateType | undefined) => type === 'I'

/** "Basic" also stands for a car without any rate. */
export const rateName = (type: RateType | undefined) => (isInclusive(type) ? 'Inclusive Rate' : 'Basic Rate')

const firstOf = ({ Rates = [] }: Partial<CarVehicle>, type: CarRate['Type']) => Rates.find(({ Type }) => Type === type)

/** The basic rate wins wherever both are offered. */
export const shownRate = (car: Partial<CarVehicle>) => firstOf(car, 'B') ?? firstOf(car, 'I')

/** What a rental costs, to compare cars by it. */
export const totalOf = (car: Partial<CarVehicle>) => firstOf(car, 'B')?.Total || firstOf(car, 'I')?.Total || 0

/** The rate at which a quoted car is booked; none while the quote names no price. */
export const bookedRate = ({ Rate }: Partial<CarQuoteDetails>): RateType => {
  const { Basic = 0, Inclusive = 0 } = Rate ?? {}
  if (Basic > 0) return 'B'
  return Inclusive > 0 ? 'I' : ''
}

type Lists = Partial<Pick<CarVehicle, 'BasicList' | 'InclusiveList'>>

/** What a rate includes, and what the other one would add. */
export const rateContent = ({ BasicList = [], InclusiveList = [] }: Lists, type: RateType | undefined) => {
  const [basic, more] = [BasicList.filter(Boolean), InclusiveList.filter(Boolean)]
  return isInclusive(type) ? { included: [...basic, ...more], excluded: [] } : { included: basic, excluded: more }
}
