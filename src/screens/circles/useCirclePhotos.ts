import { openScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'
import { useLatestRequest } from '@/ui/forms/useAction'

type Next =
  { nextScreen: 'CreateCircleImageCrop'; name: string } | { nextScreen: 'EditCircle'; id: string; name: string }

/** Lets people choose a cover from the device's photos; the next screen gets it. */
export const useCirclePhotos = (refusal: Parameters<typeof askForGallery>[0]) => {
  const { ask } = useLatestRequest()
  return (next: Next) => {
    const params = { ...next, nextScreenStack: 'CirclesStack' } as const
    void ask(() => askForGallery(refusal), {
      onDone: isAllowed => {
        if (isAllowed) openScreen('CirclesStack', { screen: 'CreateCirclePickImageScreen', params })
      },
    })
  }
}
