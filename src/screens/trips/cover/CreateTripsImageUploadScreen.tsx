import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import { showAlert } from '@/platform/alert'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useMakeOneTrip } from '@/services/api/useMakeTrip'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { Button, Text } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { WizardFrame } from '@/ui/forms/WizardFrame'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

import { LeaveTripSheet } from './LeaveTripSheet'
import { openCoverPicker } from './openCoverPicker'

/** Offers a cover photo for a trip that has a name, or makes the trip without one. */
export const CreateTripsImageUploadScreen: ScreenOf<{ tripName: string; circleId?: string }> = ({ route: { params } }) => {
  const { tripName, circleId } = params
  const dispatch = useAppDispatch()
  const leaveSheet = useRef<SheetRef>(null)
  const makeOneTrip = useMakeOneTrip()
  const [updateTrip] = useUpdateTripsMutation()
  const { run, isRunning } = useAction()

  const make = async () => {
    const id = await makeOneTrip(tripName)
    if (!id) return
    dispatch(setTripExploreId(id))
    if (circleId) {
      void updateTrip({ id, circleId }).then(({ error }) => error && showAlert('Could not link the circle!'))
    }
    return id
  }

  const skip = () =>
    run(make, {
      onDone: id => (id ? openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId: id } }) : goBack()),
      onFailure: error => showAlert(failureText(error, 'Error')),
    })

  return (
    <>
      <WizardFrame
        description="Select a photo, that represents your Circle from your camera, you can change it anytime!"
        footer={<Button fullWidth loader={isRunning} onPress={() => void skip()} text="Skip Step" type="tertiary" />}
        onExit={() => leaveSheet.current?.present()}
        title="Now let’s add a cover photo"
      >
        <CoverPhoto onPick={() => void openCoverPicker({ name: tripName })} />
        <Text style={styles.hint}>
          This photo will later be used for the profile image of your Circle page. We recommend using an image in a
          landscape orientation.
        </Text>
      </WizardFrame>
      <LeaveTripSheet
        bottomSheetModalRef={leaveSheet}
        leaveCreateCircle
        onBackdropPress={() => leaveSheet.current?.dismiss()}
      />
    </>
  )
}

const styles = StyleSheet.create({
  hint: {
    color: colorPalette.black[500],
    fontSize: normalize(14),
    lineHeight: normalize(20),
    marginTop: normalize(16),
    textAlign: 'center',
  },
})
