import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import { showAlert } from '@/platform/alert'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useIsOpen } from '@/platform/useIsOpen'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useMakeOneTrip } from '@/services/api/useMakeOneTrip'
import { useAppDispatch } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { Button, Text } from '@/ui'
import { WizardFrame } from '@/ui/forms/WizardFrame'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

import { LeaveTripSheet } from './LeaveTripSheet'
import { openCoverPicker } from './openCoverPicker'

/** Offers a cover photo for a trip that has a name, or makes the trip without one. */
export const CreateTripsImageUploadScreen: ScreenOf<{ tripName: string; circleId?: string }> = ({ route: { params } }) => {
  const isOpen = useIsOpen()
  const { tripName, circleId } = params
  const dispatch = useAppDispatch()
  const leaveSheet = useRef<SheetRef>(null)
  const { makeOneTrip, isMaking } = useMakeOneTrip()
  const [updateTrip] = useUpdateTripsMutation()

  const skip = async () => {
    if (isMaking) return
    const { tripId: id, error } = await makeOneTrip(tripName)
    if (error) return showAlert(failureText(error, 'Error'))
    if (!id) return goBack()
    if (circleId) {
      void updateTrip({ id, circleId }).then(link => {
        if (link.error) showAlert('Could not link the circle!')
      })
    }
    dispatch(setTripExploreId(id))
    // Who has left meanwhile finds the trip among theirs.
    if (isOpen()) openScreen('TabNavigator', { screen: 'Trips', params: { selectedTripId: id } })
  }

  return (
    <>
      <WizardFrame
        description="Select a photo, that represents your Circle from your camera, you can change it anytime!"
        footer={<Button fullWidth loader={isMaking} onPress={() => void skip()} text="Skip Step" type="tertiary" />}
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
