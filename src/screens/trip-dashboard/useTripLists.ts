import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

import { usePolling } from '@/platform/usePolling'
import { useTravellersAsSent } from '@/screens/trips'
import {
  followTrips,
  useGetTripListQuery,
  useGetTripPlannerQuery,
  useGetTripsBookingsQuery,
  useGetTripsSummaryQuery,
  useGetTripsTravellersQuery,
  useGetUserVotesQuery,
  useGetVoteTypesQuery,
} from '@/services/api/tripsApi'
import { useRefetchInView } from '@/services/api/useRefetchInView'
import { DashboardTab } from '@/services/records/routes'
import { useAppDispatch } from '@/services/store/hooks'

/**
 * What a tab shows of what others change: above each stand the trip's name and days. The travellers tell whether one is
 * still on the trip.
 */
const listsOfTab: Partial<Record<DashboardTab, Parameters<typeof followTrips>[0]>> = {
  [DashboardTab.GroupPlan]: ['GetTrips', 'GetTravellers', 'TripList', 'TripPlan', 'UserVotes'],
  [DashboardTab.MyTrip]: ['GetTrips', 'GetTravellers', 'GetTripsPurchases'],
  [DashboardTab.Travelers]: ['GetTrips', 'GetTravellers'],
}

/** Everything that the tabs of a trip show. It loads again whenever people come back, and so follows the whole group. */
export const useTripLists = (tripId: string, activeTabId: DashboardTab) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const wishlist = useGetTripListQuery(tripId)
  const plan = useGetTripPlannerQuery(tripId)
  const travellers = useGetTripsTravellersQuery(tripId)
  const votes = useGetUserVotesQuery(tripId)
  const bookings = useGetTripsBookingsQuery({ tripid: tripId })
  const summary = useGetTripsSummaryQuery(tripId)
  const travelers = useTravellersAsSent(travellers.currentData)
  // The sheet in which people vote has them at hand then.
  useGetVoteTypesQuery()

  const { refetch: refetchWishlist } = wishlist
  const { refetch: refetchPlan } = plan
  const { refetch: refetchTravelers } = travellers
  const { refetch: refetchUserVotes } = votes
  const { refetch: refetchBookings } = bookings
  const { refetch: refetchSummary } = summary

  useRefetchInView(wishlist)
  useRefetchInView(votes)
  // No push tells of all that the planner puts there.
  useRefetchInView({ refetch: refetchPlan })
  // The service learns of a booking by itself, and later than the person who made it.
  useRefetchInView({ refetch: refetchBookings })

  useEffect(() => {
    if (isFocused) refetchTravelers()
  }, [isFocused, activeTabId, refetchTravelers])

  usePolling(() => dispatch(followTrips(listsOfTab[activeTabId])))

  // The summary counts what the lists hold, so it follows them once they change. The wishlist tells of others' votes.
  const isOverview = isFocused && activeTabId === DashboardTab.Overview
  const counted = useRef<unknown[]>([])
  useEffect(() => {
    const before = counted.current
    counted.current = [wishlist.currentData, travellers.currentData, votes.currentData, bookings.currentData]
    if (isOverview && counted.current.some((list, index) => before[index] && before[index] !== list)) refetchSummary()
  }, [
    isOverview,
    refetchSummary,
    wishlist.currentData,
    travellers.currentData,
    votes.currentData,
    bookings.currentData,
  ])
  useEffect(() => {
    if (isOverview) refetchSummary()
  }, [isOverview, refetchSummary])

  // Whoever may not see the travellers any more has left the trip, or nobody has it any longer.
  const { error } = travellers
  const isGone = error && 'status' in error && (error.status === 403 || error.status === 404)

  const needed = [wishlist, plan, travellers, bookings]
  return {
    /** Why something of the overview isn't there, once it couldn't be loaded. */
    failure: needed.find(one => one.isError && !one.isFetching && !one.currentData)?.error,
    goneBecause: isFocused && isGone ? error : undefined,
    reload: () => needed.forEach(one => one.isError && one.refetch()),
    userTripList: wishlist.currentData,
    tripListFail: wishlist.isError,
    refetchWishlist,
    tripPlans: plan.currentData,
    tripPlanError: plan.isError,
    refetchPlan,
    travelers,
    refetchTravelers,
    userVotes: votes.currentData,
    // Unlike `isError`, it stands while they are asked for again: else the cards would change twice with each try.
    userVotesError: votes.error !== undefined,
    refetchUserVotes,
    myBookings: bookings.currentData,
    tripSummary: summary.currentData,
    /** One's votes and the summary are there, or can't be had: before, every stay would ask for a vote. */
    isCounted: [votes, summary].every(({ currentData, error }) => currentData || error),
  }
}
