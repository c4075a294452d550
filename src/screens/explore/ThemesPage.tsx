/*
 * Lets the user choose another theme for an existing trip and saves it on the server. The choice
 * is held in local state as a string, which the list reads and sets. Saving reads the trip's id
 * from the store, returns to the previous screen on success and shows a message either way.
 */
import { useEffect, useState } from 'react'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAppStore } from '@/services/store/hooks'
import { setThemeId } from '@/services/store/tripsSlice'
import { EditFrame } from '@/ui/forms/EditFrame'
import { useSave } from '@/ui/forms/useAction'
import { showDone } from '@/ui/toasts/showDone'
import { showToast } from '@/ui/toasts/showToast'

import { ThemesList } from './ThemesList'

/** Edits the theme of the selected trip. */
export const ThemesPage: ScreenOf<{ themeId?: number | null } | undefined> = ({ route: { params } }) => {
  const store = useAppStore()
  const [updateTrip] = useUpdateTripsMutation()
  const { save, isSaving } = useSave()
  // The route's theme wins over the trip's own, and that over the search's. Null and undefined
  // fall through; with none left the result is "", which counts as 0 and keeps saving disabled.
  const [themeId, choose] = useState(() => {
    const { selectedTrip, tripsSearchParams } = store.getState().trips
    return String(params?.themeId ?? selectedTrip.themeId ?? tripsSearchParams.themeId ?? '')
  })

  // ThemesList writes to `themeId`, which the Trip Builder uses for the next new trip: restore it on unmount.
  useEffect(() => {
    const before = store.getState().trips.tripsSearchParams.themeId
    return () => void store.dispatch(setThemeId(before))
  }, [store])

  const saveTheme = async () => {
    const { id } = store.getState().trips.selectedTrip
    // Stops without a message if no theme is chosen or no trip is selected.
    if (!Number(themeId) || !id) return
    // `unwrap` turns a failed request into a rejection; without it the mutation would resolve with
    // an error object.
    const isSaved = await save(() => updateTrip({ id, themeId: Number(themeId) }).unwrap(), {
      log: 'Error updating trip theme:',
      onDone: goBack,
      onFailure: () => showToast({ type: 'error', text1: 'Error', text2: 'Failed to update trip theme' }),
    })
    if (isSaved) showDone({ text1: 'Trip theme updated!', visibilityTime: 3000 })
  }

  return (
    <EditFrame
      canSave={Number(themeId) > 0}
      isRunning={isSaving}
      onSave={() => void saveTheme()}
      question="Select a theme for your trip."
      title="Trip Theme"
    >
      <ThemesList selectedThemeId={themeId} setSelectedThemeId={choose} />
    </EditFrame>
  )
}
