import { openScreen, pushScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'
import { useLatestRequest } from '@/ui/forms/useAction'
import { cropCover } from '@/ui/photos/cropCover'

type PhotoGridParams = { name?: string; tripNameImage?: true; editTripCoverPhoto?: true }
type PhotoGridNext = 'CreateTripImageCrop' | 'TripsSettings'

type CropParams = PhotoGridParams & { selectedImageExt?: string; selectedOriginalImageUrl?: string }

/** Opens the photo grid. The next screen receives the cropped photo and these parameters. */
export const openPhotoGrid = (params: PhotoGridParams, nextScreen: PhotoGridNext) =>
  pushScreen('CirclesStack', {
    screen: 'CreateCirclePickImageScreen',
    params: { ...params, nextScreen, nextScreenStack: 'TripsStack' },
  })

export const useCoverPhotos = () => {
  const { run } = useLatestRequest()
  return {
    /** Requests access to the photo library first. */
    pick: (params: PhotoGridParams, nextScreen: PhotoGridNext = 'CreateTripImageCrop', onRefused?: () => void) =>
      void run(() => askForGallery({ text: 'OK', onPress: onRefused }), {
        onDone: isAllowed => isAllowed && openPhotoGrid(params, nextScreen),
      }),
    /** Crops a photo again. */
    cropAgain: (photo: string, params: CropParams) =>
      void run(() => cropCover(photo), {
        onDone: selectedImageUrl => {
          if (!selectedImageUrl) return
          openScreen('TripsStack', { screen: 'CreateTripImageCrop', params: { ...params, selectedImageUrl } })
        },
      }),
  }
}
