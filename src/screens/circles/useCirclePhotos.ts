/*
 * Opens the photo grid for a circle's cover once access to the gallery is granted. The caller's
 * parameters travel through the grid to the screen named in `nextScreen`.
 */
import { openScreen } from '@/platform/navigation'
import { askForGallery } from '@/services/utils/askForGallery'
import { useLatestRequest } from '@/ui/forms/useAction'

/**
 * Editing also needs the `id` of an existing circle, which a new circle doesn't have yet.
 */
type Next =
  { nextScreen: 'CreateCircleImageCrop'; name: string } | { nextScreen: 'EditCircle'; id: string; name: string }

/** Returns a function that asks for the gallery permission and opens the photo grid. */
export const useCirclePhotos = (refusal: Parameters<typeof askForGallery>[0]) => {
  const { run } = useLatestRequest()
  return (next: Next) => {
    const params = { ...next, nextScreenStack: 'CirclesStack' } as const
    void run(() => askForGallery(refusal), {
      onDone: isAllowed => {
        if (isAllowed) openScreen('CirclesStack', { screen: 'CreateCirclePickImageScreen', params })
      },
    })
  }
}
