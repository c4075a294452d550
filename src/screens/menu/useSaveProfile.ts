import { openScreen } from '@/platform/navigation'
import { tripsApi } from '@/services/api/tripsApi'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { ProfileUpdateRequest } from '@/services/records/social'
import { useAppDispatch } from '@/services/store/hooks'
import { useAction } from '@/ui/forms/useAction'

/** Trips and circles carry the names and faces of their people, one's own included. */
export const useNewFace = () => {
  const dispatch = useAppDispatch()
  const { circles, getCircles } = useCircleContext()
  return () => {
    dispatch(tripsApi.util.invalidateTags(['Trips', 'GetTrips', 'GetTravellers']))
    if (circles) getCircles().catch(() => undefined)
  }
}

/** Saves a part of one's own profile and goes back to the account, which confirms it. */
export const useSaveProfile = (updatedField: string) => {
  const { updateProfile, isLoading } = useProfileContext()
  const { run, isRunning } = useAction()
  const showNewFace = useNewFace()

  const save = async (changes: ProfileUpdateRequest) => {
    await updateProfile(changes)
    if (changes.firstName) showNewFace()
  }

  return {
    isRunning: isRunning || isLoading,
    save: (changes: ProfileUpdateRequest) => run(() => save(changes), { onDone: () => openAccount(updatedField) }),
  }
}

export const openAccount = (updatedField: string) =>
  openScreen('MenuStack', { screen: 'AccountInfo', params: { showUpdateMessage: true, updatedField } })
