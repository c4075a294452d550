import { useEffect, useEffectEvent, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import type { SelectedTrip } from '@/services/records/trips'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { useAppStore } from '@/services/store/hooks'
import { setPushToTripBuilderTrip } from '@/services/store/tripsSlice'
import { useLatestRequest } from '@/ui/forms/useAction'

const isUnfinished = ({ setting, startDate, endDate, location }: SelectedTrip) =>
  !setting?.AdultsCount || setting.ChildrenCount === undefined || !startDate || !endDate || !location

/**
 * Opens the Trip Builder once for a trip that was created by name only. Returns whether that is decided: until then, an
 * overlay could cover the Trip Builder.
 */
export const useBuilderFlow = (trip: SelectedTrip, activeTabId: number) => {
  const { dispatch, getState } = useAppStore()
  const { run } = useLatestRequest()
  const [isChecked, setChecked] = useState(false)

  /** The user can leave the Trip Builder while it still sends the answers. */
  const isBeingSent = (id: string) =>
    Object.values(getState().trips.sentChanges).some(change => 'trip' in change && change.trip.id === id)

  const check = useEffectEvent((id: string) => {
    const go = (isWaiting: boolean) => {
      if (isWaiting) void WenlowUserSettings.removeTripFromBuilderFlowList(id).catch(warn)
      const { name, location, startDate, endDate, setting } = trip
      if (!isWaiting || !isUnfinished(trip)) return dispatch(setPushToTripBuilderTrip({}))
      const adults = setting?.AdultsCount ?? 0
      const children = setting?.ChildrenCount ?? 0
      dispatch(setPushToTripBuilderTrip({ id, name, location, startDate, endDate, adults, children }))
      openScreen('TripsStack', { screen: 'TravelersSize' })
    }
    const isWaiting = async () => !isBeingSent(id) && WenlowUserSettings.isTripInBuilderFlowList(id)
    void run(isWaiting, { onDone: go, onFailure: warn }).then(() => setChecked(true))
  })

  useEffect(() => {
    if (trip.id) check(trip.id)
  }, [trip.id, activeTabId])

  return isChecked
}

const warn = (error: unknown) => console.warn('Error checking trip builder flow list:', error)
