/*
 * Works out what can be booked for a product, at which times and for how much. optionsOf is the
 * common base: scheduleOf lists the price per age band for each option, and ticketsOn turns each
 * option and start time into a ticket for a given date and group. Both use priceOf, so their
 * prices per person agree. Products without options get a single entry with no option code.
 */
import type {
  ActivityAgeBand,
  ActivityAvailabilityCheck,
  ActivityAvailabilitySchedule,
  ActivityBookableItem,
  ActivityProductOption,
} from '@/services/records/activities'

import { seeded, seedOf } from '../../seeded'
import { toCents } from '../../toCents'
import { adultPriceOf, ageBandsOf, type Product } from './products'

/** `factor` multiplies the product's prices. */
type Option = ActivityProductOption & { factor: number; times: string[] }

/**
 * Second language of the guides by country code. Countries not listed get Spanish.
 */
const localLanguages: Record<string, string> = {
  ES: 'es',
  MX: 'es',
  FR: 'fr',
  IT: 'it',
  DE: 'de',
  AT: 'de',
  PT: 'pt',
  JP: 'ja',
}

/** Products of the manner "ticket" have no options. */
export const optionsOf = ({ idea, city }: Product): Option[] => {
  const { manner } = idea
  if (manner === 'ticket') return []
  const second = localLanguages[city.countryCode] ?? 'es'
  const guides = (...languages: string[]) => languages.map(language => ({ language, type: 'GUIDE' as const }))
  if (manner === 'transfer') {
    return [
      {
        productOptionCode: 'TG1',
        title: 'With pickup',
        description: '<p>Door to door in an air-conditioned car.</p><p><b>Pickup included</b></p>',
        languageGuides: guides('en', second),
        factor: 1,
        times: ['07:00', '10:00', '14:30', '18:00'],
      },
    ]
  }
  // No times means that the ticket isn't bound to a start; ticketsOn then makes one ticket instead
  // of one per time.
  if (manner === 'bus') {
    return [
      {
        productOptionCode: 'TG1',
        title: '24-hour ticket',
        description: '<p>Both lines for 24 hours from the first ride.</p>',
        languageGuides: [
          { language: 'en', type: 'AUDIO' },
          { language: second, type: 'AUDIO' },
        ],
        factor: 1,
        times: [],
      },
    ]
  }
  // Covers "tour", "active" and "winter". The times are handed on in this order, not sorted by the
  // clock.
  return [
    {
      productOptionCode: 'TG1',
      title: 'Standard',
      description: '<p>The whole activity with a live guide.</p>',
      languageGuides: guides('en'),
      factor: 1,
      times: ['14:00', '09:30', '11:15'],
    },
    {
      productOptionCode: 'TG2',
      title: 'With lunch',
      description: '<p>The whole activity, and a <b>two-course lunch</b> with your group afterwards.</p>',
      languageGuides: guides('en', second),
      factor: 1.35,
      times: ['10:30'],
    },
  ]
}

/**
 * Rounds per person, before any multiplication by the number of travellers. A band the product
 * doesn't sell costs 0 here, so callers must check the bands themselves, as `fits` does.
 */
const priceOf = ({ prices }: Product, band: ActivityAgeBand, factor = 1) => toCents((prices[band] ?? 0) * factor)

export const scheduleOf = (product: Product): ActivityAvailabilitySchedule => {
  const itemAt = (factor: number, productOptionCode?: string) => ({
    productOptionCode,
    seasons: [
      {
        pricingRecords: [
          {
            pricingDetails: ageBandsOf(product).map(ageBand => ({
              ageBand,
              price: { original: { recommendedRetailPrice: priceOf(product, ageBand, factor) } },
            })),
          },
        ],
      },
    ],
  })
  const options = optionsOf(product)
  return {
    productCode: product.code,
    currency: 'USD',
    summary: { fromPrice: adultPriceOf(product) },
    bookableItems: options.length
      ? options.map(({ factor, productOptionCode }) => itemAt(factor, productOptionCode))
      : [itemAt(1)],
  }
}

/**
 * Reads the month from a date written like 2030-12-24: 11, 12 and 01 pass. Only "winter" is
 * restricted.
 */
const isInSeason = ({ idea }: Product, date: string) => idea.manner !== 'winter' || /^\d{4}-(11|12|01)/.test(date)

/** Which tickets are sold out follows from a seed, so repeated requests agree. */
export const ticketsOn = (
  product: Product,
  { travelDate, paxMix }: ActivityAvailabilityCheck,
): ActivityBookableItem[] => {
  const travellers = paxMix.reduce((sum, { numberOfTravelers }) => sum + numberOfTravelers, 0)
  // An empty group doesn't fit, nor does one above the product's maximum or with an age band that
  // has no price.
  const fits = travellers > 0 && travellers <= product.most && paxMix.every(({ ageBand }) => ageBand in product.prices)
  const ticket = (factor: number, productOptionCode?: string, startTime?: string): ActivityBookableItem => {
    // The seed covers option, time and date, so one start can be sold out while the next is free.
    // A missing option or time enters it as the text "undefined", which is still the same on each
    // request.
    const chance = seeded(seedOf(`${product.code}${productOptionCode}${startTime}${travelDate}`))()
    // Two adults at 40 and a child at 26 with the factor 1.35 pay 2 × 54 + 35.10 = 143.10.
    const price = paxMix.reduce(
      (sum, { ageBand, numberOfTravelers }) => sum + priceOf(product, ageBand, factor) * numberOfTravelers,
      0,
    )
    // Tickets that can't be had are returned as well, with their price, and only `available` tells
    // them apart. About 12 % are sold out by chance.
    return {
      productOptionCode,
      startTime,
      available: fits && isInSeason(product, travelDate) && chance > 0.12,
      totalPrice: { price: { recommendedRetailPrice: toCents(price) } },
    }
  }
  const options = optionsOf(product)
  if (!options.length) return [ticket(1)]
  // A tour yields four tickets: three times for the standard option and one with lunch.
  return options.flatMap(({ factor, productOptionCode, times }) =>
    times.length ? times.map(time => ticket(factor, productOptionCode, time)) : [ticket(factor, productOptionCode)],
  )
}
