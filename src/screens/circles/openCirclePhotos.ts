import { openScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'

type Next =
  { nextScreen: 'CreateCircleImageCrop'; name: string } | { nextScreen: 'EditCircle'; id: string; name: string }

/** Lets people choose a cover from the device's photos; the next screen gets it. */
export const openCirclePhotos = async (next: Next, refusal: Parameters<typeof askForGallery>[0]) => {
  if (!(await askForGallery(refusal))) return
  const params = { ...next, nextScreenStack: 'CirclesStack' } as const
  openScreen('CirclesStack', { screen: 'CreateCirclePickImageScreen', params })
}
