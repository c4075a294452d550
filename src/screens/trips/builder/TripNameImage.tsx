/*
 * Asks for the trip's name and an optional cover photo. The photo is picked and cropped elsewhere
 * and comes back through the route params. The button checks the name, stores both answers in the
 * draft and moves on without waiting for the upload.
 */
import type { ScreenOf } from '@/platform/screenOf'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'
import { uploadImage } from '@/services/utils/uploadImage'

import { TripNameInput } from '../answers/TripNameInput'
import { useTripName } from '../answers/useTripName'
import { CoverPhotoField } from '../cover/CoverPhotoField'
import { useCoverPhotos } from '../cover/useCoverPhotos'
import { TripBuilderFrame } from './TripBuilderFrame'

type Params = { croppedImage?: string; imageUrl?: string; imageExtension?: string; name?: string }

export const TripNameImage: ScreenOf<Params | undefined> = ({ route }) => {
  const dispatch = useAppDispatch()
  const { editTrip: draft, pushToTripBuilderTrip: resumed } = useAppSelector(({ trips }) => trips)
  // `check` is taken out because the rest is spread into the input.
  const { check, ...field } = useTripName(draft.name || resumed.name)
  const { name, error } = field

  // Set by the crop screen; falls back to the photo of an earlier visit.
  const { croppedImage, imageUrl, imageExtension } = route.params ?? {}
  // A new crop replaces the stored cover as a whole, so that the image, its original and its
  // extension belong together.
  const cover = croppedImage ? { croppedImage, imageUrl, imageExtension } : draft.cover

  const { pick, cropAgain } = useCoverPhotos()

  const edit = () => {
    if (!cover) return
    // Cropping again starts from the uncropped photo if its URL is known, so that repeated crops
    // don't cut away more and more. Otherwise the cropped image is the source.
    const original = cover.imageUrl ?? cover.croppedImage
    const selectedImageExt = cover.imageExtension
    cropAgain(original, { name, selectedImageExt, selectedOriginalImageUrl: original, tripNameImage: true })
  }

  const next = () => {
    // The button is enabled as long as there is no error, so the name is checked once more here.
    // Returning false makes the frame stay on this page.
    if (!check()) return false
    dispatch(setEditTrip({ ...draft, name, cover }))
    // Starts the upload early. The last page waits for it and reports a failure.
    if (cover) uploadImage(cover.croppedImage, 'trips').catch(() => undefined)
  }

  return (
    <TripBuilderFrame isComplete={!error} onNext={next} question="Give your trip a name and cover image">
      <TripNameInput {...field} placeholder="ex. Las Vegas Trip 2027" />
      <CoverPhotoField
        onEdit={edit}
        onPick={() => {
          // Stores the typed name before the picker opens, so that it isn't lost if this page is
          // built anew from the draft.
          dispatch(setEditTrip({ ...draft, name }))
          pick({ name, tripNameImage: true })
        }}
        photo={cover?.croppedImage ?? ''}
      />
    </TripBuilderFrame>
  )
}
