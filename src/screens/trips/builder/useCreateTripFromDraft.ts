import { type AlertButton, showAlert } from '@/platform/alert'
import { newId } from '@/platform/newId'
import { captureSession } from '@/platform/session'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useFindOrCreateTrip } from '@/services/api/useFindOrCreateTrip'
import type { BudgetType } from '@/services/records/trips'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { useAppStore } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'
import {
  resetTripCreationState,
  setEditTrip,
  setIsFromCircleDetails,
  setSelectedTrip,
  setTripAttempt,
  setTripExploreId,
  setTripWrite,
} from '@/services/store/tripsSlice'
import { failureText, isNotFound, statusOf } from '@/services/utils/failure'
import { uploadImage } from '@/services/utils/uploadImage'

import { openTripOrigin } from './afterTripBuilder'
import { builtTrip, copyOfTrip } from './builtTrip'

/** Failure of an optional part, without which the trip can be created. */
class PartFailure extends Error {
  constructor(
    message: string,
    /** Draft changes that remove the part. */
    readonly without: { cover: undefined } | { circleId: undefined },
  ) {
    super(message)
  }
}

const isRefused = (error: unknown) => statusOf(error) === 403 || isNotFound(error)

/**
 * Creates or updates the drafted trip and opens it. The request goes on if the user leaves the Trip Builder, but its
 * result then changes no state.
 */
export const useCreateTripFromDraft = () => {
  const { getState, dispatch } = useAppStore()
  const findOrCreateTrip = useFindOrCreateTrip()
  const [updateTrips] = useUpdateTripsMutation()

  const updateTripDetails = async (state: RootState['trips'], id: string, coverImage: string) => {
    const trip = builtTrip(state, id, coverImage)
    await updateTrips(trip)
      .unwrap()
      .then(reply => console.log('TripBudget - updateTrips API result:', reply))
      .catch((error: unknown) => {
        console.warn('TripBudget - updateTrips API error:', error)
        // The circle was deleted, or the planner is no longer a member.
        const isCircle = !state.pushToTripBuilderTrip.id && trip.circleId && isRefused(error)
        throw isCircle ? new PartFailure(failureText(error), { circleId: undefined }) : error
      })
    return trip
  }

  /** Uploads the cover photo, creates the trip by its name, then sends all other answers. */
  const write = async (state: RootState['trips'], isCurrent: () => boolean) => {
    const { cover, name = '' } = state.editTrip
    const coverImage = cover
      ? await uploadImage(cover.croppedImage, 'trips').catch(() => {
          throw new PartFailure("Your cover image couldn't be uploaded.", { cover: undefined })
        })
      : ''

    const resumedId = state.pushToTripBuilderTrip.id
    const id =
      resumedId ||
      (await findOrCreateTrip(name, state.tripAttempt, attempt => isCurrent() && dispatch(setTripAttempt(attempt))))
    if (!resumedId) console.log('Trip creation response:', { tripId: id })
    if (!id) throw new Error('Failed to create trip')
    if (!resumedId && isCurrent()) dispatch(setTripExploreId(id))
    // If the app is ended before the update, the dashboard opens the Trip Builder again.
    await WenlowUserSettings.addTripToBuilderFlowList(id).catch(console.warn)
    const trip = await updateTripDetails(state, id, coverImage)
    await WenlowUserSettings.removeTripFromBuilderFlowList(id).catch(console.warn)
    if (!isCurrent()) return
    // A circle's page may cover screens of the selected trip, such as its invitations.
    if (!state.isFromCircleDetails) dispatch(setSelectedTrip(copyOfTrip(trip, state.selectedTrip)))
    dispatch(resetTripCreationState())
    openTripOrigin(state, { id, coverImage })
  }

  const createTrip = async (BudgetType: BudgetType | null) => {
    const { editTrip, tripWrite } = getState().trips
    if (tripWrite) return
    const thisWrite = newId()
    const isSameSession = captureSession()
    const isCurrent = () => getState().trips.tripWrite === thisWrite
    const draft = { ...editTrip, setting: { ...editTrip.setting, BudgetType } }
    dispatch(setEditTrip(draft))
    console.log('Starting async function for trip creation')
    dispatch(setTripWrite(thisWrite))

    const createWithout = (without: PartFailure['without']) => {
      if ('circleId' in without) dispatch(setIsFromCircleDetails(false))
      dispatch(setEditTrip({ ...draft, ...without }))
      void createTrip(BudgetType)
    }
    try {
      await write(getState().trips, isCurrent)
    } catch (error) {
      if (!isSameSession()) return
      const canTryAgain = isCurrent()
      if (canTryAgain) dispatch(setTripWrite(''))
      const buttons: AlertButton[] | undefined =
        canTryAgain && error instanceof PartFailure
          ? [
              { text: 'OK', style: 'cancel' },
              { text: 'Create without it', onPress: () => createWithout(error.without) },
            ]
          : undefined
      showAlert('Error', failureText(error, 'Failed to create trip'), buttons)
    }
  }

  return createTrip
}
