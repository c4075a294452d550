import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import type {
  CarLocationOption,
  CarPreReservation,
  CarQuoteDetails,
  CarQuoteParameters,
  CarRefreshRequest,
  CarSearchRequest,
  CarSearchResult,
} from '@/services/records/cars'

import { path, serviceBaseQuery } from './queryFrame'

/** Rental cars: branches, quotes, and the terms of one quote. */
export const carsApi = createApi({
  reducerPath: 'carsApi',
  baseQuery: serviceBaseQuery(settings.services.cars),
  endpoints: build => ({
    getCarsLocations: build.query<{ Locations: CarLocationOption[] }, string>({
      query: text => path`/locations?q=${text}`,
    }),
    searchCars: build.mutation<CarSearchResult, CarSearchRequest['searchCar']>({
      query: body => ({ url: '/search-quotes', method: 'POST', body }),
    }),
    /** Asks again for a car that was saved to a trip. */
    refreshCars: build.mutation<CarSearchResult, CarRefreshRequest>({
      query: body => ({ url: '/refresh-quotes', method: 'POST', body }),
    }),
    getCarDetails: build.query<CarQuoteDetails, CarQuoteParameters>({
      query: params => ({ url: '/quote-details', params: { ...params } }),
    }),
    getCarDetailsAndTerms: build.query<CarPreReservation, CarQuoteParameters>({
      query: params => ({ url: '/pre-reservation', params: { ...params } }),
    }),
    getRedbook: build.query<unknown, Record<string, string | number>>({
      query: params => ({ url: '/redbook', params }),
    }),
    getTermsAndConditions: build.query<unknown, Record<string, string | number>>({
      query: params => ({ url: '/terms-conditions', params }),
    }),
  }),
})

export const {
  useLazyGetCarsLocationsQuery,
  useSearchCarsMutation,
  useRefreshCarsMutation,
  useGetCarDetailsQuery,
  useLazyGetCarDetailsQuery,
  useGetCarDetailsAndTermsQuery,
  useGetRedbookQuery,
  useGetTermsAndConditionsQuery,
  useLazyGetTermsAndConditionsQuery,
} = carsApi
