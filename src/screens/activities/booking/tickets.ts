import type {
  ActivityBookableItem,
  ActivityCancellationPolicy,
  ActivityProductDetail,
  ActivityProductOption,
} from '@/services/records/activities'
import { convertTimeStringTo12HourFormat } from '@/services/utils/dates'
import { daysBetween, today } from '@/ui/calendar/dayRange'

import { grouped } from '../grouped'

/** A product option with its available tickets. */
export type OptionGroup = Partial<ActivityProductOption> & { bookableItems: ActivityBookableItem[] }

export const optionGroupsOf = (
  items: ActivityBookableItem[],
  { productOptions, supplier }: Partial<ActivityProductDetail>,
): OptionGroup[] => {
  const availableItems = items.filter(({ available }) => available)
  if (!productOptions) return availableItems.map(item => ({ title: supplier?.name, bookableItems: [item] }))
  return grouped(availableItems, item => item.productOptionCode).map(([code, bookableItems]) => ({
    ...productOptions.find(({ productOptionCode }) => productOptionCode === code),
    bookableItems,
  }))
}

/** "09:30" → "9:30 AM" */
export const startTimeText = (time: string | undefined) => (time ? convertTimeStringTo12HourFormat(`${time}:00`) : '')

export const earliestStart = (groups: OptionGroup[]) =>
  groups.flatMap(({ bookableItems }) => bookableItems.flatMap(({ startTime }) => startTime ?? [])).sort()[0]

/** Start times, earliest first. If several tickets share a time, the last one counts. */
export const startTimesOf = ({ bookableItems }: OptionGroup) =>
  [...new Map(bookableItems.map(item => [item.startTime, item]))]
    .flatMap(([time, { totalPrice }]) =>
      time ? [{ id: time, name: startTimeText(time), totalPrice: totalPrice.price.recommendedRetailPrice }] : [],
    )
    .sort((one, other) => one.id.localeCompare(other.id))

/** An option without start times offers its first ticket. */
export const ticketOf = (group: OptionGroup, time: string | undefined) =>
  startTimesOf(group).length
    ? group.bookableItems.findLast(({ startTime }) => startTime !== undefined && startTime === time)
    : group.bookableItems[0]

/**
 * Whether an activity on that day can surely still be cancelled free of charge. Policies count full days before the
 * start, which can be one less than the calendar days.
 */
export const isFreeCancellation = (policy: Partial<ActivityCancellationPolicy> | undefined, day: string) => {
  const fullDaysLeft = daysBetween(today(), day) - 1
  if (policy?.type === 'STANDARD') return fullDaysLeft >= 1
  const isFree = ({ percentageRefundable, dayRangeMin }: ActivityCancellationPolicy['refundEligibility'][number]) =>
    percentageRefundable === 100 && dayRangeMin >= 1 && dayRangeMin <= fullDaysLeft
  return policy?.type === 'CUSTOM' && Boolean(policy.refundEligibility?.some(isFree))
}

const FROM_START = ['MEET_EVERYONE_AT_START_POINT', 'PICKUP_AND_MEET_AT_START_POINT']

export const pickUpOf = ({ logistics }: Partial<ActivityProductDetail>) => {
  const { pickupOptionType = '', additionalInfo } = logistics?.travelerPickup ?? {}
  const [start] = logistics?.start ?? []
  const pickupAvailable = FROM_START.includes(pickupOptionType) && start !== undefined
  return { pickupAvailable, pickUpAddress: pickupAvailable ? additionalInfo || (start.description ?? '') : '' }
}
