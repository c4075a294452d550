import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type CarLocationOption,
  type CarPreReservation,
  type CarQuoteDetails,
  type CarQuoteParameters,
  type CarRefreshRequest,
  type CarSearchRequest,
  type CarSearchResult,
  readCarPlaces,
  readCarQuote,
  readCarSearch,
  readCarTerms,
} from '@/services/records/cars'

import { path, serviceBaseQuery } from './serviceBaseQuery'

/** Rental locations, quotes and their terms. */
export const carsApi = createApi({
  reducerPath: 'carsApi',
  baseQuery: serviceBaseQuery(settings.services.cars),
  endpoints: build => ({
    getCarsLocations: build.query<{ Locations: CarLocationOption[] }, string>({
      query: text => ({ url: path`/locations?q=${text}`, read: readCarPlaces }),
    }),
    searchCars: build.mutation<CarSearchResult, CarSearchRequest['searchCar']>({
      query: body => ({ url: '/search-quotes', method: 'POST', body, read: readCarSearch }),
    }),
    /** Requests current prices of a saved car. */
    refreshCars: build.mutation<CarSearchResult, CarRefreshRequest>({
      query: body => ({ url: '/refresh-quotes', method: 'POST', body, read: readCarSearch }),
    }),
    getCarDetails: build.query<CarQuoteDetails, CarQuoteParameters>({
      query: params => ({ url: '/quote-details', params: { ...params }, read: readCarQuote, needsBody: true }),
    }),
    getCarDetailsAndTerms: build.query<CarPreReservation, CarQuoteParameters>({
      query: params => ({ url: '/pre-reservation', params: { ...params }, read: readCarTerms }),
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
