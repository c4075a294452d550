import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import type { HotelResult } from '@/services/records/hotels'
import type { ThemeDestination } from '@/services/records/places'

import { path, serviceBaseQuery } from './queryFrame'

/** Hotel deals and the cities of a trip theme. Searches run through the explore context. */
export const hotelsApi = createApi({
  reducerPath: 'hotelsApi',
  baseQuery: serviceBaseQuery(settings.services.hotels),
  endpoints: build => ({
    getHotelDeals: build.query<HotelResult[], void>({ query: () => '/v2/hotels/deals' }),
    getThemeDestinations: build.query<ThemeDestination[], string | number>({
      query: themeId => path`/v1/themes/${themeId}/destinations`,
    }),
  }),
})

export const { useGetHotelDealsQuery, useGetThemeDestinationsQuery, useLazyGetThemeDestinationsQuery } = hotelsApi
