import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type AirportOption,
  type FlightRevalidateRequest,
  type FlightRevalidateResult,
  type FlightSearchRequest,
  type FlightSearchResult,
  readAirport,
  readCheckedFlight,
  readFlightSearch,
} from '@/services/records/flights'
import { listOf } from '@/services/records/reader'

import { path, serviceBaseQuery } from './serviceBaseQuery'

/**
 * Airports, flight search and revalidation. Screens share mutation results by fixed cache keys: the leg's number as
 * text for a search, and "revalidated".
 */
export const wenlowApi = createApi({
  reducerPath: 'wenlowApi',
  baseQuery: serviceBaseQuery(settings.services.flights),
  endpoints: build => ({
    getAirports: build.query<AirportOption[], string>({
      query: text => ({ url: path`/airport/search?searchTerm=${text}`, read: listOf(readAirport) }),
    }),
    searchFlights: build.mutation<FlightSearchResult, FlightSearchRequest>({
      query: body => ({ url: '/flight/search', method: 'POST', body, read: readFlightSearch }),
    }),
    revalidateFlights: build.mutation<FlightRevalidateResult, FlightRevalidateRequest>({
      query: body => ({ url: '/flight/revalidate', method: 'POST', body, read: readCheckedFlight }),
    }),
  }),
})

export const { useGetAirportsQuery, useLazyGetAirportsQuery, useSearchFlightsMutation, useRevalidateFlightsMutation } =
  wenlowApi
