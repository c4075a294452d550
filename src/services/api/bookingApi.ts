import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type BookingEnvelope,
  type BookingRecord,
  type BookingTravelersRequest,
  type BookingUpdateRequest,
  type FullBookingReply,
  type PaymentDetails,
  type PaymentRequest,
  type PaymentResult,
  readBookings,
  readFullBooking,
  readPaymentResult,
} from '@/services/records/bookings'

import { sendWithRetry } from './sendChange'
import { path, serviceBaseQuery } from './serviceBaseQuery'

type ForBooking<Body> = { bookingId: string; body: Body }

/** No tags: a booking is only refetched explicitly. */
export const bookingApi = createApi({
  reducerPath: 'bookingApi',
  baseQuery: serviceBaseQuery(settings.services.bookings, { keepsChanges: true }),
  endpoints: build => ({
    /** The user's own bookings. */
    getBooking: build.query<BookingRecord[], Record<string, string | number>>({
      query: params => ({ url: '/booking', params, read: readBookings }),
    }),
    getFullBooking: build.query<FullBookingReply, string>({
      query: id => ({ url: path`/booking/${id}`, read: readFullBooking }),
    }),
    getBookingCancelPolicy: build.query<unknown, string>({ query: id => path`/booking/${id}/cancel-policy` }),
    getPaymentMethods: build.query<unknown, string>({ query: id => path`/payment/${id}/methods` }),
    /** Never repeated: the supplier may already hold the tickets of a request whose response was lost. */
    postBooking: build.mutation<{ BookingId: string }, BookingEnvelope>({
      query: body => ({ url: '/booking', method: 'POST', body }),
    }),
    updateBooking: build.mutation<unknown, ForBooking<BookingUpdateRequest>>({
      queryFn: ({ bookingId, body }, _api, _options, call) =>
        sendWithRetry(call, { url: path`/booking/${bookingId}`, method: 'PUT', body }),
    }),
    postTravelers: build.mutation<unknown, ForBooking<BookingTravelersRequest>>({
      queryFn: ({ bookingId, body }, _api, _options, call) =>
        sendWithRetry(call, { url: path`/booking/${bookingId}/travelers`, method: 'POST', body }),
    }),
    /** `body` is a function, since arguments appear in the store's actions, where card data must not be. */
    postPayment: build.mutation<PaymentResult, ForBooking<() => PaymentRequest | PaymentDetails>>({
      query: ({ bookingId, body: getBody }) => {
        const { browserInfo: _, ...body } = getBody()
        return { url: path`/payment/${bookingId}/pay`, method: 'POST', body, read: readPaymentResult, needsBody: true }
      },
    }),
  }),
})

export const {
  useGetBookingQuery,
  useGetFullBookingQuery,
  useGetBookingCancelPolicyQuery,
  useGetPaymentMethodsQuery,
  usePostBookingMutation,
  useUpdateBookingMutation,
  usePostTravelersMutation,
  usePostPaymentMutation,
} = bookingApi
