import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { offerOf } from '@/services/utils/offers'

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

/** Rounded after each item. */
export const estimatedTotal = (items: TripPlanItem[]) =>
  items.reduce((total, item) => Math.round(total + offerOf(item).price), 0)
