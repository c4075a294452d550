/*
 * Makes the products of a city out of the catalogue and searches them. A product is never stored:
 * its number selects idea and style, and its code seeds the random values, so building it again
 * from the code gives the same product. searchProducts builds all that a city offers, filters,
 * sorts and cuts out a page, while productByCode and productNamed build a single one. The details
 * and tickets modules start from the same Product and share the helpers for prices, age bands and
 * images.
 */
import type {
  ActivityAgeBand,
  ActivityCancellationPolicy,
  ActivityProduct,
  ActivityProductSearch,
  ActivitySearchResult,
} from '@/services/records/activities'

import { type City, cityById } from '../../cities'
import { isPopular } from '../../destinations'
import { sceneryOf } from '../../scenery'
import { seeded, seedOf } from '../../seeded'
import { toCents } from '../../toCents'
import { type Idea, ideas, interests, photosOf, styles, suppliers } from './catalogue'

export interface Product {
  /** "1003P12": city id and product number. */
  code: string
  city: City
  idea: Idea
  title: string
  /**
   * Names for the `picture` function, not URLs. The order differs between products that share a
   * motif.
   */
  pictures: string[]
  supplier: string
  /** Maximum travellers per booking. */
  most: number
  /** US dollars per person; the first band is ADULT or TRAVELER. */
  prices: Partial<Record<ActivityAgeBand, number>>
  /** Adult price before a discount. */
  usualPrice: number
  cancellation: ActivityCancellationPolicy
  /**
   * Order of the search results when no sorting is asked for, highest first.
   */
  liking: number
}

/**
 * productAt selects by position, so the order matters. The first two grant a full refund at least
 * a day ahead and thus count as free cancellation; the last doesn't.
 */
const policies: ActivityCancellationPolicy[] = [
  {
    type: 'STANDARD',
    description: 'For a full refund, cancel at least 24 hours before the start of the activity.',
    refundEligibility: [{ percentageRefundable: 100, dayRangeMin: 1 }],
  },
  {
    type: 'CUSTOM',
    description: 'Cancel 4 days before the start for a full refund, or 2 days before for half of the price.',
    refundEligibility: [
      { percentageRefundable: 100, dayRangeMin: 4 },
      { percentageRefundable: 50, dayRangeMin: 2 },
    ],
  },
  {
    type: 'ALL_SALES_FINAL',
    description: 'This activity can’t be changed or refunded.',
    refundEligibility: [{ percentageRefundable: 0, dayRangeMin: 0 }],
  },
]

/**
 * The order of the keys counts, as ageBandsOf passes it on. For an adult price of 40, YOUTH pays
 * 32, CHILD 26 and SENIOR 34. INFANT is listed at 0 so that infants can be booked on the bus at
 * all.
 */
const bandPrices = ({ manner }: Idea, adult: number): Product['prices'] => {
  if (manner === 'ticket') return { TRAVELER: adult }
  if (manner === 'active') return { ADULT: adult, YOUTH: toCents(adult * 0.8) }
  const child = toCents(adult * 0.65)
  return manner === 'bus'
    ? { ADULT: adult, SENIOR: toCents(adult * 0.85), CHILD: child, INFANT: 0 }
    : { ADULT: adult, CHILD: child }
}

const productAt = (city: City, number: number): Product | undefined => {
  // Number 18 gives 17 / 4, so idea 4 (counted from 0), and the remainder 1 is 'Small-Group'.
  // Numbers below 1 or past the last idea find none and return undefined.
  const idea = ideas[Math.floor((number - 1) / styles.length)]
  const style = styles[(number - 1) % styles.length]
  if (!idea || !style) return undefined
  const code = `${city.cityId}P${number}`
  // Each call takes the next value of the sequence, so the order of the draws is fixed: price,
  // first photo, policy, then supplier, discount and liking within the object. A new draw belongs
  // at the end, or those after it change for every product.
  const random = seeded(seedOf(code))
  // Varies the price between 85 % and 120 % and rounds to half dollars. 29 times 1.28 with a draw
  // of 0.5 is 38.05, which becomes 38.
  const adult = Math.round(idea.price * style.factor * (0.85 + random() * 0.35) * 2) / 2
  const photos = photosOf(idea.scene, sceneryOf(city))
  // Rotates the photos so that products with the same motif don't all open with the same picture.
  // With three photos and a draw of 0.5, the second comes first and the first comes last.
  const first = Math.floor(random() * photos.length)
  const policy = random()
  return {
    code,
    city,
    idea,
    title: [style.name, idea.title, `in ${city.city}`].filter(Boolean).join(' '),
    pictures: [...photos.slice(first), ...photos.slice(0, first)],
    supplier: suppliers[Math.floor(random() * suppliers.length)] ?? '',
    most: style.most,
    prices: bandPrices(idea, adult),
    usualPrice: random() < 0.2 ? toCents(adult * 1.15) : adult,
    cancellation: policies[policy < 0.7 ? 0 : policy < 0.9 ? 1 : 2]!,
    liking: random() + (style.name ? 0 : 0.5),
  }
}

/**
 * Adding 1 selects the first style, the one without a name. An unknown title has index -1, which
 * leads to number -3 and so to undefined.
 */
export const productNamed = (title: string, city: City) =>
  productAt(city, ideas.findIndex(idea => idea.title === title) * styles.length + 1)

/**
 * Doesn't ask whether the city offers the product, so a code can be opened even if the search
 * never lists it.
 */
export const productByCode = (code: string) => {
  const [, cityId, number] = /^(\d+)P(\d+)$/.exec(code) ?? []
  const city = cityById(Number(cityId))
  return city && productAt(city, Number(number))
}

/** Small towns offer only a part of the catalogue. */
const productsOf = (city: City) => {
  const all = ideas.length * styles.length
  // A population of 40,000 gives 0.2 + 0.2, so about 40 % of the catalogue; from 640,000 on it is
  // everything. The draw below has a seed of its own and leaves the values of the product
  // untouched.
  const offered = isPopular(city) ? 1 : Math.min(1, 0.2 + Math.sqrt(city.population) / 1000)
  return Array.from({ length: all }, (_, index) => productAt(city, index + 1))
    .filter(product => product !== undefined)
    .filter(({ code }) => seeded(seedOf(`${code} is offered`))() <= offered)
    .sort((a, b) => b.liking - a.liking)
}

export const ageBandsOf = ({ prices }: Product) => Object.keys(prices) as ActivityAgeBand[]

export const adultPriceOf = ({ prices }: Product) => prices.ADULT ?? prices.TRAVELER ?? 0

const HOUR = 60

/**
 * Sorts a duration into the choices of the filter, by the longest time if it varies. 40 minutes
 * are 1, 60 to 240 are 4, 1440 still are 24, and 4320 are 'moreThan24'.
 */
const durationClass = ({ duration }: Idea): NonNullable<ActivityProductSearch['duration']>[number] | undefined => {
  const minutes = duration.fixedDurationInMinutes ?? duration.variableDurationToMinutes
  if (!minutes) return undefined
  if (minutes < HOUR) return 1
  if (minutes <= 4 * HOUR) return 4
  return minutes <= 24 * HOUR ? 24 : 'moreThan24'
}

const isFreelyCancelled = ({ cancellation }: Product) =>
  cancellation.refundEligibility.some(
    ({ percentageRefundable, dayRangeMin }) => percentageRefundable === 100 && dayRangeMin >= 1,
  )

/**
 * A maximum of this size or more means no upper limit, so dearer products match too.
 */
const NO_LIMIT = 50_000

type Search = Omit<ActivityProductSearch, 'startDate' | 'endDate' | 'currency'>

interface Viewer {
  picture: (name: string) => string
  planned: Set<string>
}

export const imagesOf = ({ pictures }: Product, picture: Viewer['picture']) =>
  pictures.map(name => ({ variants: [{ url: picture(name) }] }))

export const resultOf = (product: Product, { picture, planned }: Viewer): ActivityProduct => {
  const { code, title, city, idea, usualPrice } = product
  return {
    productCode: code,
    title,
    images: imagesOf(product, picture),
    pricing: { summary: { fromPrice: adultPriceOf(product), fromPriceBeforeDiscount: usualPrice } },
    destinations: [{ destinationName: city.city }],
    duration: idea.duration,
    itinerary: { productCode: code },
    tags: [{ tagName: idea.tag, topParentTags: [idea.interest] }],
    flags: isFreelyCancelled(product) ? ['FREE_CANCELLATION'] : [],
    isAddedToGroupPlan: planned.has(code),
  }
}

export const searchProducts = (city: City, search: Search, viewer: Viewer): ActivitySearchResult => {
  const { start = 1, count = 50, sort, order, priceRange, freeCancellation, duration, interestsTags } = search
  // The price range is left out here on purpose: the minimum and maximum reported below come from
  // this list, so they don't shrink when somebody narrows the prices.
  const found = productsOf(city).filter(
    product =>
      (!freeCancellation || isFreelyCancelled(product)) &&
      (!duration?.length || duration.some(choice => choice === durationClass(product.idea))) &&
      (!interestsTags?.length || interestsTags.includes(product.idea.interest)),
  )
  const { min = 0, max = NO_LIMIT } = priceRange ?? {}
  const matches = found.filter(product => {
    const price = adultPriceOf(product)
    return price >= min && (max >= NO_LIMIT || price <= max)
  })
  if (sort) {
    // Cards show the price before a discount.
    const direction = order === 'DESCENDING' ? -1 : 1
    // Sorting is stable, so products of equal price stay in the order of their liking.
    matches.sort((a, b) => (a.usualPrice - b.usualPrice) * direction)
  }
  // `start` counts from 1: start 51 with count 50 returns the entries at index 50 to 99.
  // totalCount still covers all matches, not just this page.
  const first = Math.max(0, start - 1)
  const prices = found.map(adultPriceOf)
  return {
    products: matches.slice(first, first + count).map(product => resultOf(product, viewer)),
    totalCount: matches.length,
    filters: {
      pricing: { minPrice: prices.length ? Math.min(...prices) : 0, maxPrice: Math.max(0, ...prices) },
      tags: Object.entries(interests).map(([id, tagName]) => ({ tagId: Number(id), tagName })),
    },
  }
}
