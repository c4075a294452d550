import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { PickedPhotoParams } from '@/services/records/routes'
import { useAction } from '@/ui/forms/useAction'
import { CroppedPhotoFrame } from '@/ui/photos/CroppedPhotoFrame'

import { useNewFace } from './useSaveProfile'

const goToProfile = () => openScreen('MenuStack', { screen: 'ProfileScreen' })

/** Shows the photo that was just cut to a circle, and makes it the profile's. */
export const ChangeProfilePhotoScreen: ScreenOf<PickedPhotoParams | undefined> = ({ route }) => {
  const photo = route.params?.selectedImageUrl ?? ''
  const { isLoading, changeProfilePhoto } = useProfileContext()
  const showNewFace = useNewFace()
  const { run, isRunning } = useAction()

  const handleSaveImage = () => {
    const save = async () => {
      await changeProfilePhoto(photo)
      showNewFace()
    }
    void run(save, { onDone: goToProfile })
  }

  return (
    <CroppedPhotoFrame
      isRound
      isRunning={isLoading || isRunning}
      onCancel={goToProfile}
      onSave={handleSaveImage}
      photo={photo}
    />
  )
}
