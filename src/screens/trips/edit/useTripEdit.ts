import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import {
  tripsApi,
  useUpdateTripSettingMutation,
  useUpdateTripsMutation,
  useUpdateTripTravellerMutation,
} from '@/services/api/tripsApi'
import type { TripSetting, TripTravellerUpdate, TripUpdateRequest } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'

import { patchOpenTrip } from './patchOpenTrip'
import { type OwnTraveller, travellerAnswer } from './travellerAnswer'

type Changes = Omit<TripUpdateRequest, 'id' | 'setting'>

/** Saves one change of the open trip and goes back; a change that couldn't be saved stays on the screen. */
export const useTripEdit = () => {
  const navigation = useNavigation()
  const store = useAppStore()
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const [updateTrips] = useUpdateTripsMutation()
  const [updateTripSetting] = useUpdateTripSettingMutation()
  const [updateTripTraveller] = useUpdateTripTravellerMutation()
  const [isSaving, setIsSaving] = useState(false)
  const id = trip.id ?? ''

  const save = async (send: () => Promise<unknown>) => {
    setIsSaving(true)
    try {
      await send()
      if (navigation.isFocused()) navigation.goBack()
      return true
    } catch (error) {
      console.error('The change could not be saved.', error)
      setIsSaving(false)
      showAlert('Error.')
      return false
    }
  }

  return {
    trip,
    isSaving,
    /** Takes the changes, or a function that still has to get them ready. */
    saveTrip: (changes: Changes | (() => Promise<Changes>)) =>
      save(async () => {
        const ready = typeof changes === 'function' ? await changes() : changes
        await updateTrips({ id, ...ready }).unwrap()
        const { coverImage, ...patch } = ready
        patchOpenTrip(store, id, coverImage === undefined ? patch : { ...patch, image: coverImage })
      }),
    saveSetting: (setting: Partial<TripSetting>) =>
      save(async () => {
        await updateTripSetting({ id, dto: setting }).unwrap()
        patchOpenTrip(store, id, { setting })
      }),
    saveTraveller: (traveler: OwnTraveller, changes: TripTravellerUpdate) =>
      save(async () => {
        await updateTripTraveller({ tripId: id, body: travellerAnswer(traveler, changes) }).unwrap()
        // The list loads again by itself, but that may take its time or fail.
        store.dispatch(
          tripsApi.util.updateQueryData('getTripsTravellers', id, travellers => {
            const own = travellers.find(({ travellerInfo }) => travellerInfo.Id === traveler.Id)
            if (own) Object.assign(own.travellerInfo, changes)
          }),
        )
      }),
  }
}
