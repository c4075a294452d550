import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { PickedPhotoParams } from '@/services/records/routes'
import { useSave } from '@/ui/forms/useAction'
import { CroppedPhotoFrame } from '@/ui/photos/CroppedPhotoFrame'

import { useNewFace } from './useSaveProfile'

const goToProfile = () => openScreen('MenuStack', { screen: 'ProfileScreen' })

/** Shows the photo that was just cut to a circle, and makes it the profile's. */
export const ChangeProfilePhotoScreen: ScreenOf<PickedPhotoParams | undefined> = ({ route }) => {
  const photo = route.params?.selectedImageUrl ?? ''
  const { changeProfilePhoto } = useProfileContext()
  const showNewFace = useNewFace()
  const { save, isSaving } = useSave()

  const handleSaveImage = () => {
    const change = async () => {
      await changeProfilePhoto(photo)
      showNewFace()
    }
    void save(change, { onDone: goToProfile })
  }

  return (
    <CroppedPhotoFrame isRound isRunning={isSaving} onCancel={goToProfile} onSave={handleSaveImage} photo={photo} />
  )
}
