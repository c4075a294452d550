import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { PickedPhotoParams } from '@/services/records/routes'
import { useSave } from '@/ui/forms/useAction'
import { CroppedPhotoFrame } from '@/ui/photos/CroppedPhotoFrame'

import { useRefetchCopies } from './useSaveProfile'

const goToProfile = () => openScreen('MenuStack', { screen: 'ProfileScreen' })

export const ChangeProfilePhotoScreen: ScreenOf<PickedPhotoParams | undefined> = ({ route }) => {
  const photo = route.params?.selectedImageUrl ?? ''
  const { changeProfilePhoto } = useProfileContext()
  const refetchCopies = useRefetchCopies()
  const { save, isSaving } = useSave()

  const handleSaveImage = () => {
    const change = async () => {
      await changeProfilePhoto(photo)
      refetchCopies()
    }
    void save(change, { onDone: goToProfile })
  }

  return (
    <CroppedPhotoFrame isRound isRunning={isSaving} onCancel={goToProfile} onSave={handleSaveImage} photo={photo} />
  )
}
