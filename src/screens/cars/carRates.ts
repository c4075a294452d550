import type { CarQuoteDetails, CarRate, CarVehicle } from '@/services/records/cars'

export type RateType = CarRate['Type'] | ''

export const isInclusive = (type: RateType | undefined) => type === 'I'

/** Also "Basic Rate" for a car without rates. */
export const rateName = (type: RateType | undefined) => (isInclusive(type) ? 'Inclusive Rate' : 'Basic Rate')

const firstOf = ({ Rates = [] }: Partial<CarVehicle>, type: CarRate['Type']) => Rates.find(({ Type }) => Type === type)

/** Prefers the basic rate. */
export const shownRate = (car: Partial<CarVehicle>) => firstOf(car, 'B') ?? firstOf(car, 'I')

/** Sort key by price. */
export const totalOf = (car: Partial<CarVehicle>) => firstOf(car, 'B')?.Total || firstOf(car, 'I')?.Total || 0

/** Empty while the quote has no price. */
export const bookedRate = ({ Rate }: Partial<CarQuoteDetails>): RateType => {
  const { Basic = 0, Inclusive = 0 } = Rate ?? {}
  if (Basic > 0) return 'B'
  return Inclusive > 0 ? 'I' : ''
}

type Lists = Partial<Pick<CarVehicle, 'BasicList' | 'InclusiveList'>>

/** `excluded` lists what only the inclusive rate covers. */
export const rateContent = ({ BasicList = [], InclusiveList = [] }: Lists, type: RateType | undefined) => {
  const [basic, more] = [BasicList.filter(Boolean), InclusiveList.filter(Boolean)]
  return isInclusive(type) ? { included: [...basic, ...more], excluded: [] } : { included: basic, excluded: more }
}
