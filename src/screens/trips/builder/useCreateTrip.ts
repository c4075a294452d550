/*
 * Uploads the cover, gets an id for the trip, sends the body and opens the result. `createTrip`
 * marks its run with a new id in `tripWrite`, and `write` touches the store or navigates only
 * while that id is still there. A failure ends in an alert; if the run is still current, its mark
 * is cleared so that another try can start.
 */
import { type AlertButton, showAlert } from '@/platform/alert'
import { newId } from '@/platform/newId'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useMakeTrip } from '@/services/api/useMakeTrip'
import type { BudgetType } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'
import {
  resetTripCreationState,
  setEditTrip,
  setSelectedTrip,
  setTripAttempt,
  setTripExploreId,
  setTripWrite,
} from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { uploadImage } from '@/services/utils/uploadImage'

import { openTripOrigin } from './afterTripBuilder'
import { builtTrip, copyOfTrip } from './builtTrip'

/**
 * Tells a failed upload apart from other failures, since only this one can be avoided by leaving
 * the cover out.
 */
class CoverFailure extends Error {
  message = 'Your cover image could not be uploaded.'
}

/**
 * Writes the trip that the Trip Builder's pages have asked for, then opens it. The write goes on when its page or the
 * whole Trip Builder is left meanwhile; it then touches nothing of what the person does next.
 */
export const useCreateTrip = () => {
  const { getState, dispatch } = useAppStore()
  const isRunning = useAppSelector(({ trips }) => Boolean(trips.tripWrite))
  const makeTrip = useMakeTrip()
  const [updateTrips] = useUpdateTripsMutation()

  // Works on `run`, the state at the start, so that later changes don't mix into the request. The
  // upload comes first: if it fails, this run hasn't made a trip yet.
  const write = async (run: RootState['trips'], isCurrent: () => boolean) => {
    const { cover, name = '' } = run.editTrip
    const coverImage = cover
      ? await uploadImage(cover.croppedImage, 'trips').catch(() => {
          throw new CoverFailure()
        })
      : ''

    const resumedId = run.pushToTripBuilderTrip.id
    // A resumed trip has its id already. For a new one the reported attempt is stored, and the
    // next run passes it back to `makeTrip`.
    const id =
      resumedId || (await makeTrip(name, run.tripAttempt, attempt => isCurrent() && dispatch(setTripAttempt(attempt))))
    if (!id) throw new Error('Failed to create trip')
    if (!resumedId && isCurrent()) dispatch(setTripExploreId(id))
    const trip = builtTrip(run, id, coverImage)
    await updateTrips(trip).unwrap()

    // The trip is written by now. What a run that is no longer current skips is the local copy,
    // the reset and the navigation.
    if (!isCurrent()) return
    dispatch(setSelectedTrip(copyOfTrip(trip, run.selectedTrip)))
    dispatch(resetTripCreationState())
    // Gets `run` because its source screen and circle were read before the reset.
    openTripOrigin(run, { id, coverImage })
  }

  const createTrip = async (BudgetType: BudgetType | null) => {
    const { editTrip, tripWrite } = getState().trips
    // Ignores a second press during a run. Nothing is awaited between this check and
    // `setTripWrite`, so two calls can't both get past it.
    if (tripWrite) return
    const thisWrite = newId()
    const isCurrent = () => getState().trips.tripWrite === thisWrite
    const draft = { ...editTrip, setting: { ...editTrip.setting, BudgetType } }
    dispatch(setTripWrite(thisWrite))
    dispatch(setEditTrip(draft))

    // Called from the alert, when the mark has been cleared; before that, the repeated
    // `createTrip` would return at its first check.
    const createWithoutCover = () => {
      dispatch(setEditTrip({ ...draft, cover: undefined }))
      void createTrip(BudgetType)
    }
    try {
      // Reads the state anew, so that the run includes the budget just stored.
      await write(getState().trips, isCurrent)
    } catch (error) {
      // Taken before the mark is cleared, because `isCurrent` is false afterwards and the choice
      // would not be offered.
      const canTryAgain = isCurrent()
      if (canTryAgain) dispatch(setTripWrite(''))
      const buttons: AlertButton[] = [{ text: 'OK', style: 'cancel' }, { text: 'Create without it', onPress: createWithoutCover }]
      const needsChoice = canTryAgain && error instanceof CoverFailure
      showAlert('Error', failureText(error, 'Failed to create trip'), needsChoice ? buttons : undefined)
    }
  }

  return { createTrip, isRunning }
}
