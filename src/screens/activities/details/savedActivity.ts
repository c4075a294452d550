/*
 * Builds the record that stores an activity in a trip, and the line of tag names shown for an
 * activity. tagLine groups by tagId, so a repeated tag is named once.
 */
import type { ActivityDestination, ActivityProduct, ActivityProductDetail } from '@/services/records/activities'
import type { ActivityEntity } from '@/services/records/trips'

import { grouped } from '../grouped'

type SearchDates = { from?: string; to?: string }

/** The record to save to a trip. An activity that was saved before keeps its own search request. */
export const savedActivity = (
  item: ActivityProduct & Partial<ActivityEntity>,
  destination: ActivityDestination | undefined,
  { from, to }: SearchDates,
) => {
  // Dates are applied when a destination is given or the item has no request yet; otherwise the
  // stored dates stay. Later spreads override earlier ones, and spreading false or undefined adds
  // nothing.
  const isFound = destination !== undefined || !item.searchRequest
  const searchRequest = {
    ...item.searchRequest,
    ...(destination && { DestinationId: destination.DestinationId }),
    ...(isFound && from && { startDate: from, endDate: to }),
    currency: 'USD',
  }
  return { ...item, searchRequest } as ActivityEntity
}

export const tagLine = (tags: ActivityProductDetail['tagDetails'] | undefined) =>
  grouped(tags, ({ tagId }) => tagId)
    .map(([, [tag]]) => tag?.tagName)
    .join(', ')
