import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { openScreen } from '@/platform/navigation'
import type { SelectedTrip } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/**
 * Leaves a trip once its planner has deleted it, on whichever of its pages they are by then. Tells whether that is under
 * way: the services may know of no such trip before the answer comes.
 */
export const useLeaveDeletedTrip = ({ id, name }: SelectedTrip) => {
  const isInView = useIsFocused()
  const deletion = useAppSelector(({ trips }) => trips.deletion)
  const isDeleting = deletion !== undefined && deletion.id === id
  const isDeleted = isDeleting && deletion.isDone

  useEffect(() => {
    if (!isInView || !isDeleted) return
    openScreen('TabNavigator', { screen: 'Trips', params: { wasTripDeleted: true, deletedTripName: name } })
  }, [isDeleted, isInView, name])

  return isDeleting
}
