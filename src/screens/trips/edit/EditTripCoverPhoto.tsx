import type { ScreenOf } from '@/platform/screenOf'
import { getImageCDNUrl } from '@/services/utils/urls'
import { EditFrame } from '@/ui/forms/EditFrame'

import { CoverPhotoField } from '../cover/CoverPhotoField'
import { useCoverPhotos } from '../cover/useCoverPhotos'
import { useTripEdit } from './useTripEdit'

export const EditTripCoverPhoto: ScreenOf<{ croppedImage?: string } | undefined> = ({ route }) => {
  const { trip, isRunning, saveTrip } = useTripEdit()
  // Set by the crop screen.
  const croppedImage = route.params?.croppedImage
  const photo = croppedImage ?? getImageCDNUrl(trip.image)

  const { pick, cropAgain } = useCoverPhotos()

  return (
    <EditFrame
      canSave={Boolean(croppedImage)}
      isRunning={isRunning}
      onSave={() => croppedImage && void saveTrip({}, croppedImage)}
      title="Cover Photo"
    >
      <CoverPhotoField
        onEdit={() => cropAgain(photo, { editTripCoverPhoto: true })}
        onPick={() => pick({ editTripCoverPhoto: true })}
        photo={photo}
      />
    </EditFrame>
  )
}
