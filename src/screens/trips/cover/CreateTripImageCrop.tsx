import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import { openScreen } from '@/platform/navigation'
import { CroppedPhotoFrame } from '@/screens/circles'

import type { TripsStackParams } from '../routes'

type Props = NativeStackScreenProps<TripsStackParams, 'CreateTripImageCrop'>

/** Shows a photo that has just been cropped, and hands it to the screen that asked for it. */
export const CreateTripImageCrop = ({ route: { params } }: Props) => {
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
