import { useRef } from 'react'

import { showAlert } from '@/platform/alert'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useCreateTripFromName } from '@/services/api/useCreateTripFromName'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { Button } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { CoverStep } from '@/ui/photos/CoverStep'

import { LeaveTripSheet } from './LeaveTripSheet'
import { useCoverPhotos } from './useCoverPhotos'

/** Cover photo step of quick creation. "Skip Step" creates the trip without one. */
export const CreateTripsImageUploadScreen: ScreenOf<{ tripName: string; circleId?: string }> = ({
  route: { params },
}) => {
  const { tripName, circleId } = params
  const dispatch = useAppDispatch()
  const leaveSheet = useRef<SheetRef>(null)
  const createTripFromName = useCreateTripFromName()
  const [updateTrip] = useUpdateTripsMutation()
  const { run, isRunning } = useAction()
  const { pick } = useCoverPhotos()

  const make = async () => {
    const id = await createTripFromName(tripName)
    if (!id) return
    if (circleId) {
      void updateTrip({ id, circleId }).then(({ error }) => error && showAlert('Could not link the circle!'))
    }
    return id
  }

  const skip = () =>
    run(make, {
      onDone: id => {
        if (!id) return goBack()
        dispatch(setTripExploreId(id))
        openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId: id } })
      },
      onFailure: error => showAlert(failureText(error, 'Error')),
    })

  return (
    <>
      <CoverStep
        footer={<Button fullWidth loader={isRunning} onPress={() => void skip()} text="Skip Step" type="tertiary" />}
        isSending={isRunning}
        onExit={() => leaveSheet.current?.present()}
        onPick={() => pick({ name: tripName })}
      />
      <LeaveTripSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}
