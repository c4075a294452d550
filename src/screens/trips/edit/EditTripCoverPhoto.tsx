import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { uploadImage } from '@/services/utils/uploadImage'
import { getImageCDNUrl } from '@/services/utils/urls'
import { EditFrame } from '@/ui/forms/EditFrame'
import { cropCover } from '@/ui/photos/cropCover'

import { CoverPhotoField } from '../cover/CoverPhotoField'
import { openCoverPicker } from '../cover/openCoverPicker'
import { useTripEdit } from './useTripEdit'

export const EditTripCoverPhoto: ScreenOf<{ croppedImage?: string } | undefined> = ({ route }) => {
  const { trip, isRunning, saveTrip } = useTripEdit()
  // The crop screen comes back with it.
  const croppedImage = route.params?.croppedImage
  const photo = croppedImage ?? getImageCDNUrl(trip.image)

  const cutAnew = async () => {
    const selectedImageUrl = await cropCover(photo)
    if (selectedImageUrl)
      openScreen('TripsStack', {
        screen: 'CreateTripImageCrop',
        params: { selectedImageUrl, editTripCoverPhoto: true },
      })
  }

  return (
    <EditFrame
      canSave={Boolean(croppedImage)}
      isRunning={isRunning}
      onSave={() =>
        croppedImage && void saveTrip(async () => ({ coverImage: await uploadImage(croppedImage, 'trips') }))
      }
      title="Cover Photo"
    >
      <CoverPhotoField
        onEdit={() => void cutAnew()}
        onPick={() => void openCoverPicker({ editTripCoverPhoto: true })}
        photo={photo}
      />
    </EditFrame>
  )
}
