import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'

import { useRefresh } from '@/platform/useRefresh'
import {
  useGetTripListQuery,
  useGetTripPlannerQuery,
  useGetTripsBookingsQuery,
  useGetTripsSummaryQuery,
  useGetTripsTravellersQuery,
  useGetUserVotesQuery,
  useGetVoteTypesQuery,
} from '@/services/api/tripsApi'
import { DashboardTab } from '@/services/records/routes'
import { useOptimisticTravellers } from '@/services/store/useOptimisticTrip'
import { isGoneFor } from '@/services/utils/failure'

export const useTripLists = (tripId: string, activeTabId: DashboardTab) => {
  const isFocused = useIsFocused()
  const wishlist = useGetTripListQuery(tripId)
  const plan = useGetTripPlannerQuery(tripId)
  const travellers = useGetTripsTravellersQuery(tripId)
  const votes = useGetUserVotesQuery(tripId)
  const bookings = useGetTripsBookingsQuery({ tripid: tripId })
  const summary = useGetTripsSummaryQuery(tripId)
  const travelers = useOptimisticTravellers(tripId, travellers.currentData)
  // Preloads them for the vote sheet.
  useGetVoteTypesQuery()

  useRefresh(() => [wishlist, plan, votes, bookings, summary].forEach(({ refetch }) => refetch()))
  useRefresh(() => {
    travellers.refetch()
    if (activeTabId === DashboardTab.Overview) summary.refetch()
  }, activeTabId)

  // 403 or 404: the user was removed from the trip, or the trip was deleted.
  const { error } = travellers
  // The user may have access again since an earlier visit, whose refusal is still cached.
  const [earlierError] = useState(error)
  const isGone = error !== earlierError && isGoneFor(error)

  const needed = [wishlist, plan, travellers, bookings]
  return {
    /** The error of a list that has never loaded. */
    failure: needed.find(one => one.isError && !one.isFetching && !one.currentData)?.error,
    accessError: isFocused && isGone ? error : undefined,
    reload: () => needed.forEach(one => one.isError && one.refetch()),
    userTripList: wishlist.currentData,
    tripListFail: wishlist.isError,
    refetchWishlist: wishlist.refetch,
    tripPlans: plan.currentData,
    tripPlanError: plan.isError,
    refetchPlan: plan.refetch,
    travelers,
    refetchTravelers: travellers.refetch,
    userVotes: votes.currentData,
    // Unlike `isError`, `error` stays set during a refetch, so the cards don't flicker.
    userVotesError: votes.error !== undefined,
    refetchUserVotes: votes.refetch,
    myBookings: bookings.currentData,
    tripSummary: summary.currentData,
    /** The user's votes and the summary have loaded or failed. Before that, every stay would count as not voted on. */
    isCounted: [votes, summary].every(({ fulfilledTimeStamp, error }) => fulfilledTimeStamp || error),
  }
}
