import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { openScreen } from '@/platform/navigation'
import type { SelectedTrip } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/**
 * Opens the trips tab once the planner's deletion of this trip is done. Returns whether it is pending: requests for the
 * trip may fail by then.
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
