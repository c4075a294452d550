import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { PickedPhotoParams } from '@/services/records/routes'
import { CroppedPhotoFrame } from '@/ui/photos/CroppedPhotoFrame'

type Params = PickedPhotoParams & {
  name?: string
  /** Target of the photo: the Trip Builder, the cover edit screen or, without a flag, quick creation. */
  tripNameImage?: boolean
  editTripCoverPhoto?: boolean
}

/** Preview of a cropped photo. */
export const CreateTripImageCrop: ScreenOf<Params> = ({ route: { params } }) => {
  const { name, selectedImageUrl: croppedImage, selectedOriginalImageUrl, selectedImageExt: imageExtension } = params

  const save = () => {
    if (!croppedImage) return
    const photo = { name, croppedImage, imageUrl: selectedOriginalImageUrl ?? croppedImage, imageExtension }
    if (params.tripNameImage) openScreen('TripsStack', { screen: 'TripNameImage', params: photo })
    else if (params.editTripCoverPhoto) {
      openScreen('TripsStack', { screen: 'EditTripCoverPhoto', params: { croppedImage } })
    } else openScreen('TripsStack', { screen: 'CreateTripsImageUploadedScreen', params: photo })
  }

  return <CroppedPhotoFrame hint="Tap & hold to adjust crop" onSave={save} photo={croppedImage} />
}
