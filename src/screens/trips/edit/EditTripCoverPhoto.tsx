import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import { getImageCDNUrl } from '@/services/utils/links'
import { EditFrame } from '@/ui/forms/EditFrame'

import { CoverPhotoField } from '../cover/CoverPhotoField'
import { cropCover } from '../cover/cropCover'
import { openCoverPicker } from '../cover/openCoverPicker'
import { uploadCover } from '../cover/uploadCover'
import type { TripsStackParams } from '../routes'
import { useTripEdit } from './useTripEdit'

type Props = NativeStackScreenProps<TripsStackParams, 'EditTripCoverPhoto'>

export const EditTripCoverPhoto = ({ navigation, route }: Props) => {
  const { trip, isSaving, saveTrip } = useTripEdit()
  // The crop screen comes back with it.
  const croppedImage = route.params?.croppedImage
  const photo = croppedImage ?? getImageCDNUrl(trip.image)

  const cutAnew = async () => {
    const selectedImageUrl = await cropCover(photo)
    if (selectedImageUrl) navigation.navigate('CreateTripImageCrop', { selectedImageUrl, editTripCoverPhoto: true })
  }

  return (
    <EditFrame
      canSave={Boolean(croppedImage)}
      isSaving={isSaving}
      onSave={() => croppedImage && void saveTrip(async () => ({ coverImage: await uploadCover(croppedImage) }))}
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
