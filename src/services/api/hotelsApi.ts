import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import { type HotelResult, readHotel } from '@/services/records/hotels'
import { readThemeDestination, type ThemeDestination } from '@/services/records/places'
import { listOf } from '@/services/records/reader'

import { path, serviceBaseQuery } from './serviceBaseQuery'

/** Hotel deals and theme destinations. Searches run through the explore context. */
export const hotelsApi = createApi({
  reducerPath: 'hotelsApi',
  baseQuery: serviceBaseQuery(settings.services.hotels),
  endpoints: build => ({
    /** The argument is the date of the deals, so that a new day refetches them. */
    getHotelDeals: build.query<HotelResult[], string>({
      query: () => ({ url: '/v2/hotels/deals', read: listOf(readHotel) }),
    }),
    getThemeDestinations: build.query<ThemeDestination[], string | number>({
      query: themeId => ({ url: path`/v1/themes/${themeId}/destinations`, read: listOf(readThemeDestination) }),
    }),
  }),
})

export const { useGetHotelDealsQuery, useGetThemeDestinationsQuery, useLazyGetThemeDestinationsQuery } = hotelsApi
