import { pushScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'

type PhotoGridParams = { name?: string; tripNameImage?: true; editTripCoverPhoto?: true }
type PhotoGridNext = 'CreateTripImageCrop' | 'TripsSettings'

/** Shows the photos of this device. The next screen gets the chosen part of one, with the parameters given here. */
export const openPhotoGrid = (params: PhotoGridParams, nextScreen: PhotoGridNext) =>
  pushScreen('CirclesStack', {
    screen: 'CreateCirclePickImageScreen',
    params: { ...params, nextScreen, nextScreenStack: 'TripsStack' },
  })

/** Asks for access to the photos first, and says how to give it when it is refused. */
export const openCoverPicker = async (
  params: PhotoGridParams,
  nextScreen: PhotoGridNext = 'CreateTripImageCrop',
  onRefused?: () => void,
) => {
  if (await askForGallery({ text: 'OK', onPress: onRefused })) openPhotoGrid(params, nextScreen)
}
