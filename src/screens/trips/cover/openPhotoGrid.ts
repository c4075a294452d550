import { pushScreen } from '@/platform/navigation'

export type PhotoGridParams = { name?: string; tripNameImage?: true; editTripCoverPhoto?: true }
export type PhotoGridNext = 'CreateTripImageCrop' | 'TripsSettings'

/** Shows the photos of this device. The next screen gets the chosen part of one, with the parameters given here. */
export const openPhotoGrid = (params: PhotoGridParams, nextScreen: PhotoGridNext) =>
  pushScreen('CirclesStack', {
    screen: 'CreateCirclePickImageScreen',
    params: { ...params, nextScreen, nextScreenStack: 'TripsStack' },
  })
