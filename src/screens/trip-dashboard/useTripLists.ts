import { useIsFocused } from '@react-navigation/native'

import { useRefresh } from '@/platform/useRefresh'
import { useTravellersAsSent } from '@/screens/trips'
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

/** Everything that the tabs of a trip show. */
export const useTripLists = (tripId: string, activeTabId: DashboardTab) => {
  const isFocused = useIsFocused()
  const wishlist = useGetTripListQuery(tripId)
  const plan = useGetTripPlannerQuery(tripId)
  const travellers = useGetTripsTravellersQuery(tripId)
  const votes = useGetUserVotesQuery(tripId)
  const bookings = useGetTripsBookingsQuery({ tripid: tripId })
  const summary = useGetTripsSummaryQuery(tripId)
  const travelers = useTravellersAsSent(travellers.currentData)
  // Preloads them for the vote sheet.
  useGetVoteTypesQuery()

  useRefresh(() => [wishlist, plan, votes, bookings, summary].forEach(({ refetch }) => refetch()))
  useRefresh(() => {
    travellers.refetch()
    if (activeTabId === DashboardTab.Overview) summary.refetch()
  }, activeTabId)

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
    refetchWishlist: wishlist.refetch,
    tripPlans: plan.currentData,
    tripPlanError: plan.isError,
    refetchPlan: plan.refetch,
    travelers,
    refetchTravelers: travellers.refetch,
    userVotes: votes.currentData,
    // Unlike `isError`, it stands while they are asked for again: else the cards would change twice with each try.
    userVotesError: votes.error !== undefined,
    refetchUserVotes: votes.refetch,
    myBookings: bookings.currentData,
    tripSummary: summary.currentData,
    /** The own votes and the summary have been answered, even if without content. Before, every stay would ask for a vote. */
    isCounted: [votes, summary].every(({ fulfilledTimeStamp, error }) => fulfilledTimeStamp || error),
  }
}
