import { openScreen, pushScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'
import { useLatestRequest } from '@/ui/forms/useAction'
import { cropCover } from '@/ui/photos/cropCover'

type PhotoGridParams = { name?: string; tripNameImage?: true; editTripCoverPhoto?: true }
type PhotoGridNext = 'CreateTripImageCrop' | 'TripsSettings'

type CropParams = PhotoGridParams & { selectedImageExt?: string; selectedOriginalImageUrl?: string }

/** Shows the photos of this device. The next screen gets the chosen part of one, with the parameters given here. */
export const openPhotoGrid = (params: PhotoGridParams, nextScreen: PhotoGridNext) =>
  pushScreen('CirclesStack', {
    screen: 'CreateCirclePickImageScreen',
    params: { ...params, nextScreen, nextScreenStack: 'TripsStack' },
  })

export const useCoverPhotos = () => {
  const { ask } = useLatestRequest()
  return {
    /** Asks for access to the photos first, and says how to give it when it is refused. */
    pick: (params: PhotoGridParams, nextScreen: PhotoGridNext = 'CreateTripImageCrop', onRefused?: () => void) =>
      void ask(() => askForGallery({ text: 'OK', onPress: onRefused }), {
        onDone: isAllowed => isAllowed && openPhotoGrid(params, nextScreen),
      }),
    /** Lets people choose another part of a photo. */
    cutAnew: (photo: string, params: CropParams) =>
      void ask(() => cropCover(photo), {
        onDone: selectedImageUrl => {
          if (!selectedImageUrl) return
          openScreen('TripsStack', { screen: 'CreateTripImageCrop', params: { ...params, selectedImageUrl } })
        },
      }),
  }
}
