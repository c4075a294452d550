import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { PickedPhotoParams } from '@/services/records/routes'
import { CroppedPhotoFrame } from '@/ui/photos/CroppedPhotoFrame'

export const CreateCircleImageCrop: ScreenOf<{ name: string } & PickedPhotoParams> = ({ route: { params } }) => {
  const { name, selectedImageUrl: croppedImage, selectedOriginalImageUrl, selectedImageExt: imageExtension } = params

  const save = () => {
    if (!croppedImage) return
    openScreen('CirclesStack', {
      screen: 'CreateCircleImageUploadedScreen',
      params: { name, croppedImage, imageUrl: selectedOriginalImageUrl ?? croppedImage, imageExtension },
    })
  }
  return <CroppedPhotoFrame onSave={save} photo={croppedImage} />
}
