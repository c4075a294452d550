import { activitiesApi } from '@/services/api/activitiesApi'

/** What the last activity search says of all that it found: the range of its prices, and the names of its tags. */
export const useSearchFacets = () =>
  activitiesApi.useGetProductsMutation({
    fixedCacheKey: 'getProducts',
    // A card for each activity reads this: it must not draw anew whenever a search begins or ends.
    selectFromResult: ({ data }) => ({ pricing: data?.filters?.pricing, tags: data?.filters?.tags }),
  })[1]
