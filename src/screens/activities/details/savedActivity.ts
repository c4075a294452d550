import type { ActivityDestination, ActivityProduct, ActivityProductDetail } from '@/services/records/activities'
import type { ActivityEntity } from '@/services/records/trips'

import { grouped } from '../grouped'

type SearchDates = { from?: string; to?: string }

/**
 * An activity on its way into a trip. One that was just found takes the search that found it; one that a trip has
 * saved before keeps its own, whatever was searched for since.
 */
export const savedActivity = (
  item: ActivityProduct & Partial<ActivityEntity>,
  destination: ActivityDestination | undefined,
  { from, to }: SearchDates,
) => {
  const isFound = destination !== undefined || !item.searchRequest
  const searchRequest = {
    ...item.searchRequest,
    ...(destination && { DestinationId: destination.DestinationId }),
    ...(isFound && from && { startDate: from, endDate: to }),
    currency: 'USD',
  }
  return { ...item, searchRequest } as ActivityEntity
}

/** The names of all tags, each once. */
export const tagLine = (tags: ActivityProductDetail['tagDetails'] | undefined) =>
  grouped(tags, ({ tagId }) => tagId)
    .map(([, [tag]]) => tag?.tagName)
    .join(', ')
