import { useEffect, useEffectEvent } from 'react'

import { openScreen } from '@/platform/navigation'
import { useIsOpen } from '@/platform/useIsOpen'
import type { SelectedTrip } from '@/services/records/trips'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { useAppDispatch } from '@/services/store/hooks'
import { setPushToTripBuilderTrip } from '@/services/store/tripsSlice'

const isUnfinished = ({ setting, startDate, endDate, location }: SelectedTrip) =>
  !setting?.AdultsCount || setting.ChildrenCount === undefined || !startDate || !endDate || !location

/** Sends a trip that was made by its name alone into the Trip Builder, once. */
export const useBuilderFlow = (trip: SelectedTrip, activeTabId: number) => {
  const dispatch = useAppDispatch()
  const isOpen = useIsOpen()

  const check = useEffectEvent(async (id: string) => {
    const isWaiting = await WenlowUserSettings.isTripInBuilderFlowList(id)
    if (!isOpen() || trip.id !== id) return
    if (!isWaiting || !isUnfinished(trip)) {
      if (isWaiting) await WenlowUserSettings.removeTripFromBuilderFlowList(id)
      dispatch(setPushToTripBuilderTrip({}))
      return
    }
    const { name, location, startDate, endDate, setting } = trip
    const adults = setting?.AdultsCount ?? 0
    const children = setting?.ChildrenCount ?? 0
    dispatch(setPushToTripBuilderTrip({ id, name, location, startDate, endDate, adults, children }))
    void WenlowUserSettings.removeTripFromBuilderFlowList(id).catch(warn)
    openScreen('TripsStack', { screen: 'TravelersSize' })
  })

  useEffect(() => {
    if (trip.id) check(trip.id).catch(warn)
  }, [trip.id, activeTabId])
}

const warn = (error: unknown) => console.warn('Error checking trip builder flow list:', error)
