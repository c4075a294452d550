import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { getNumberOfNights } from '@/services/utils/dates'

/** The items that are ticked, by their ids. */
export type PlanSelection = Record<string, boolean>

/** Flights first: everything else hangs on them. */
const order: EntityType[] = ['flight', 'stays', 'activity', 'car']

export const inCheckoutOrder = (items: TripPlanItem[]) =>
  [...items].sort((a, b) => order.indexOf(a.EntityType) - order.indexOf(b.EntityType))

export const ofKind = <Type extends EntityType>(items: TripPlanItem[], type: Type) =>
  items.filter((item): item is Extract<TripPlanItem, { EntityType: Type }> => item.EntityType === type)

/** A flight without a price can't be listed for sale. */
export const listedFlights = (items: TripPlanItem[]) =>
  ofKind(items, 'flight').filter(({ EntityInfo }) => EntityInfo.pricingInfo.farePerPerson > 0)

const priceOf = (item: TripPlanItem) => {
  switch (item.EntityType) {
    case 'activity':
      return item.EntityInfo.pricing.summary.fromPrice
    case 'stays':
      return item.EntityInfo.LowestPackagePrice
    case 'flight':
      return item.EntityInfo.pricingInfo.farePerPerson
    case 'car': {
      const date = item.EntityInfo.searchRequest.date || undefined
      return (item.EntityInfo.Rates[0]?.Price ?? 0) * getNumberOfNights(date?.from, date?.to)
    }
    default:
      return 0
  }
}

/** Rounded at each item, as the sum has always been shown. */
export const estimatedTotal = (items: TripPlanItem[]) =>
  items.reduce((total, item) => Math.round(total + priceOf(item)), 0)
