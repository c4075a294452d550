import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import type {
  AirportOption,
  FlightRevalidateRequest,
  FlightRevalidateResult,
  FlightSearchRequest,
  FlightSearchResult,
} from '@/services/records/flights'

import { path, serviceBaseQuery } from './queryFrame'

/**
 * Airports, flight searches and the check of a chosen itinerary. Screens share the results of the mutations under
 * fixed cache keys: the number of the leg, as text, for a search, and "revalidated" for the check.
 */
export const wenlowApi = createApi({
  reducerPath: 'wenlowApi',
  baseQuery: serviceBaseQuery(settings.services.flights),
  endpoints: build => ({
    getAirports: build.query<AirportOption[], string>({
      query: text => path`/airport/search?searchTerm=${text}`,
    }),
    searchFlights: build.mutation<FlightSearchResult, FlightSearchRequest>({
      query: body => ({ url: '/flight/search', method: 'POST', body }),
    }),
    revalidateFlights: build.mutation<FlightRevalidateResult, FlightRevalidateRequest>({
      query: body => ({ url: '/flight/revalidate', method: 'POST', body }),
    }),
  }),
})

export const { useGetAirportsQuery, useLazyGetAirportsQuery, useSearchFlightsMutation, useRevalidateFlightsMutation } =
  wenlowApi
