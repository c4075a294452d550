import { skipToken } from '@reduxjs/toolkit/query'

import { useGetTripsTravellersQuery } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useAppSelector } from '@/services/store/hooks'
import { useOptimisticTravellers } from '@/services/store/useOptimisticTrip'

import { findOwnTraveller, type OwnTraveller } from './travellerAnswer'
import { useIsPlanner } from './useIsPlanner'

/** The signed-in traveller's own answers for the selected trip. */
export const useOwnAnswers = () => {
  const { auth } = useAuthContext()
  const isPlanner = useIsPlanner()
  const tripId = useAppSelector(({ trips }) => trips.selectedTrip.id)
  const travellers = useGetTripsTravellersQuery((!isPlanner && tripId) || skipToken)
  const traveler: OwnTraveller = findOwnTraveller(useOptimisticTravellers(tripId, travellers.currentData), auth) ?? {}
  return { travellers, traveler }
}
