import { openScreen } from '@/platform/navigation'
import { tripsApi } from '@/services/api/tripsApi'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { ProfileUpdateRequest } from '@/services/records/social'
import { useAppDispatch } from '@/services/store/hooks'
import { useSave } from '@/ui/forms/useAction'

/** Trips and circles contain copies of the user's name and photo. */
export const useRefetchCopies = () => {
  const dispatch = useAppDispatch()
  const { circles, getCircles } = useCircleContext()
  return () => {
    dispatch(tripsApi.util.invalidateTags(['Trips', 'GetTrips', 'GetTravellers']))
    if (circles) getCircles().catch(() => undefined)
  }
}

/** Saves some profile fields and returns to the account screen, which shows a toast. */
export const useSaveProfile = (updatedField: string) => {
  const { updateProfile } = useProfileContext()
  const { save, isSaving } = useSave()
  const refetchCopies = useRefetchCopies()

  const send = async (changes: ProfileUpdateRequest) => {
    await updateProfile(changes)
    if (changes.firstName) refetchCopies()
  }

  return {
    isRunning: isSaving,
    save: (changes: ProfileUpdateRequest) => save(() => send(changes), { onDone: () => openAccount(updatedField) }),
  }
}

export const openAccount = (updatedField: string) =>
  openScreen('MenuStack', { screen: 'AccountInfo', params: { showUpdateMessage: true, updatedField } })
