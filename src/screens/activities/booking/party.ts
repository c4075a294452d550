import type {
  ActivityAgeBand,
  ActivityAgeBandInfo,
  ActivityAvailabilitySchedule,
  ActivityPaxMix,
  ActivityProductDetail,
  ActivityTraveler,
  ActivityTravelerCount,
  ActivityTravelerCounts,
} from '@/services/records/activities'
import { ActivityAgeBandMapping } from '@/services/utils/constants'
import { roundToCents } from '@/services/utils/prices'

type BandPrices = Partial<Record<ActivityAgeBand, number>>

/** US dollars per person and age band, from the pricing record that matches the schedule's `fromPrice`. */
export const bandPricesOf = ({ summary, exchangeRates, bookableItems }: Partial<ActivityAvailabilitySchedule>) => {
  const rate = exchangeRates?.rates[0]?.rate || 1
  const priced = (bookableItems ?? [])
    .flatMap(({ seasons }) => seasons)
    .flatMap(({ pricingRecords }) => pricingRecords)
    .flatMap(({ pricingDetails = [] }) => {
      const priceOf = (band: ActivityAgeBand) =>
        pricingDetails.find(({ ageBand }) => ageBand === band)?.price.original.recommendedRetailPrice
      const price = priceOf('ADULT') ?? priceOf('TRAVELER')
      return price === undefined ? [] : [{ price, pricingDetails }]
    })
  const lowest = Math.min(...priced.map(({ price }) => price))
  const chosen =
    priced.findLast(({ price }) => price === summary?.fromPrice) ?? priced.find(({ price }) => price === lowest)
  return Object.fromEntries(
    (chosen?.pricingDetails ?? []).map(({ ageBand, price }) => [
      ageBand,
      roundToCents(price.original.recommendedRetailPrice * rate),
    ]),
  ) as BandPrices
}

/** A product with TRAVELER and other age bands is counted by age. */
export const isMixed = (prices: BandPrices) => 'TRAVELER' in prices && Object.keys(prices).length > 1

const counters: [field: ActivityTravelerCount, title: string, defaultAges?: string][] = [
  ['adults', 'Adults'],
  ['children', 'Children', '6 - 18 years old'],
  ['youths', 'Youths', '6 - 18 years old'],
  ['infants', 'Infants', '0 - 5 years old'],
  ['seniors', 'Seniors'],
  ['traveler', 'Travelers'],
]

const DEFAULT_MAX = 6

const priceOf = (band: ActivityAgeBand, prices: BandPrices) => prices[band] || prices.TRAVELER || 0

export const countersOf = (prices: BandPrices, bands: Partial<ActivityAgeBandInfo>[] = []) =>
  counters
    .map(([field, title, defaultAges]) => ({ field, title, defaultAges, band: ActivityAgeBandMapping[field] }))
    .filter(({ band }) => (isMixed(prices) ? band !== 'TRAVELER' : band in prices))
    .map(({ field, title, defaultAges, band }) => {
      const limits = bands.findLast(({ ageBand }) => ageBand === band)
      const [from, to] = [limits?.startAge, limits?.endAge]
      const ages = typeof from === 'number' && typeof to === 'number' ? `${from} - ${to} years old` : defaultAges
      return {
        field,
        title,
        ages: defaultAges && ages,
        price: `From $${priceOf(band, prices)}`,
        min: limits?.minTravelersPerBooking || 0,
        max: limits?.maxTravelersPerBooking || DEFAULT_MAX,
      }
    })

/** Counts of the age bands without which the product can't be booked. */
export const leastPartyOf = (...given: Parameters<typeof countersOf>): ActivityTravelerCounts =>
  Object.fromEntries(countersOf(...given).flatMap(({ field, min }) => (min > 0 ? [[field, min]] : [])))

const fieldsOf = (travelers: ActivityTravelerCounts) =>
  (Object.entries(travelers) as [ActivityTravelerCount, number | undefined][]).map(([field, count = 0]) => ({
    ageBand: ActivityAgeBandMapping[field],
    numberOfTravelers: count,
  }))

export const travelerCount = (travelers: ActivityTravelerCounts) =>
  fieldsOf(travelers).reduce((sum, { numberOfTravelers }) => sum + numberOfTravelers, 0)

export const isFull = (
  travelers: ActivityTravelerCounts,
  requirements?: ActivityProductDetail['bookingRequirements'],
) => {
  const limit = requirements?.maxTravelersPerBooking ?? 0
  return limit > 0 && travelerCount(travelers) >= limit
}

export const totalPrice = (travelers: ActivityTravelerCounts, prices: BandPrices) =>
  roundToCents(
    fieldsOf(travelers).reduce(
      (sum, { ageBand, numberOfTravelers }) => sum + numberOfTravelers * priceOf(ageBand, prices),
      0,
    ),
  )

export const paxMixOf = (travelers: ActivityTravelerCounts): ActivityPaxMix[] =>
  fieldsOf(travelers).filter(({ numberOfTravelers }) => numberOfTravelers > 0)

export const ageBandOf = ({ AdditionalInfo }: Partial<ActivityTraveler>) =>
  AdditionalInfo?.find(({ question }) => question === 'AGEBAND')?.answer

/** Whether the traveller records match the current counts. */
export const isSameParty = (bookers: ActivityTraveler[], travelers: ActivityTravelerCounts) =>
  bookers.length === travelerCount(travelers) &&
  paxMixOf(travelers).every(
    ({ ageBand, numberOfTravelers }) => bookers.filter(one => ageBandOf(one) === ageBand).length === numberOfTravelers,
  )
