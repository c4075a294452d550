import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { offerOf } from '@/services/utils/offers'

/** Selected flags by plan item id. */
export type PlanSelection = Record<string, boolean>

/** The order of the checkout. */
const order: EntityType[] = ['flight', 'stays', 'activity', 'car']

export const inCheckoutOrder = (items: TripPlanItem[]) =>
  [...items].sort((a, b) => order.indexOf(a.EntityType) - order.indexOf(b.EntityType))

export const ofKind = <Type extends EntityType>(items: TripPlanItem[], type: Type) =>
  items.filter((item): item is Extract<TripPlanItem, { EntityType: Type }> => item.EntityType === type)

/** Flights with a price. */
export const listedFlights = (items: TripPlanItem[]) =>
  ofKind(items, 'flight').filter(({ EntityInfo }) => EntityInfo.pricingInfo.farePerPerson > 0)

/** The sum is rounded after each item. */
export const estimatedTotal = (items: TripPlanItem[]) =>
  items.reduce((total, item) => Math.round(total + offerOf(item).price), 0)
