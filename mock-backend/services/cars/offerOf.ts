/*
 * Rebuilds an offer from the parameters of a quote request, with no stored state: the branch id
 * yields place and company, the SIPP the model, and the quote id the rental period. An unknown
 * branch or model ends in a 404.
 */
import type { CarQuoteParameters } from '@/services/records/cars'

import { refuse } from '../../frame'
import { readBranchId } from './branches'
import type { Offer } from './details'
import { models } from './fleet'
import { rentalOfQuote } from './rental'

export const findBranch = (id: string) => readBranchId(id) ?? refuse(404, 'This rental location no longer exists.')

/** The car of the given quote parameters; responds with an error if there is none. */
export const offerOf = ({ QuoteId, PickupLocationId, DropoffLocationId, SIPP }: CarQuoteParameters): Offer => {
  const { place, company } = findBranch(PickupLocationId)
  const model = models.find(one => one.SIPP === SIPP) ?? refuse(404, 'This car is no longer available.')
  // The company is taken from the pick-up branch; the drop-off adds only its place.
  return { model, company, from: place, to: findBranch(DropoffLocationId).place, rental: rentalOfQuote(QuoteId) }
}
