import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type ActivityAvailabilityCheck,
  type ActivityAvailabilitySchedule,
  type ActivityBookableItem,
  type ActivityDestination,
  type ActivityDestinationRequest,
  type ActivityProductDetail,
  type ActivityProductSearch,
  type ActivitySearchResult,
  readActivity,
  readActivitySearch,
  readDestination,
  readSchedule,
  readTickets,
} from '@/services/records/activities'
import { listOf } from '@/services/records/reader'

import { path, serviceBaseQuery } from './serviceBaseQuery'

/** Destinations, activities and their availability. */
export const activitiesApi = createApi({
  reducerPath: 'activitiesApi',
  baseQuery: serviceBaseQuery(settings.services.activities),
  endpoints: build => ({
    getProduct: build.query<ActivityProductDetail, string>({
      query: productCode => ({
        url: path`/v1/product/details?productCode=${productCode}`,
        read: readActivity,
        needsBody: true,
      }),
      transformResponse: (activity: ActivityProductDetail, _meta, productCode) => ({
        ...activity,
        productCode: activity.productCode || productCode,
      }),
    }),
    getDestinationsV2: build.mutation<ActivityDestination[], ActivityDestinationRequest>({
      query: body => ({ url: '/v2/destination', method: 'POST', body, read: listOf(readDestination) }),
    }),
    getDestinations: build.mutation<ActivityDestination[], string>({
      query: destinationName => ({
        url: '/v1/destination',
        method: 'POST',
        body: { destinationName },
        read: listOf(readDestination),
      }),
    }),
    getProducts: build.mutation<ActivitySearchResult, ActivityProductSearch>({
      query: ({ start = 1, count = 50, ...body }) => ({
        url: path`/v1/product/search?start=${start}&count=${count}`,
        method: 'POST',
        body,
        read: readActivitySearch,
      }),
    }),
    getProductAvailability: build.mutation<{ bookableItems: ActivityBookableItem[] }, ActivityAvailabilityCheck>({
      query: body => ({ url: '/v1/product/availabilityCheck', method: 'POST', body, read: readTickets }),
    }),
    getAvailabilitySchedules: build.mutation<ActivityAvailabilitySchedule, string>({
      query: productCode => ({
        url: '/v1/product/availabilitySchedules',
        method: 'POST',
        body: { productCode },
        read: readSchedule,
      }),
    }),
  }),
})

/** Duration filter in hours. */
export const DurationValues = [1, 4, 24, 'moreThan24'] as const

export const TravellerTypeValues = ['SENIOR', 'KIDS', 'ADULTS'] as const

export const { useGetProductQuery, useGetDestinationsV2Mutation, useGetDestinationsMutation } = activitiesApi

// All screens share one result of each of these mutations.

export const useGetProductsMutation = () => activitiesApi.useGetProductsMutation({ fixedCacheKey: 'getProducts' })

export const useGetAvailabilitySchedulesMutation = () =>
  activitiesApi.useGetAvailabilitySchedulesMutation({ fixedCacheKey: 'getAvailabilitySchedules' })

export const useGetProductAvailabilityMutation = () =>
  activitiesApi.useGetProductAvailabilityMutation({ fixedCacheKey: 'getProductAvailability' })
