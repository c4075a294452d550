import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useCreateTripFromName } from '@/services/api/useCreateTripFromName'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setCurrentTripName, setTripExploreId } from '@/services/store/tripsSlice'
import { failureText, showFailure } from '@/services/utils/failure'
import { uploadImage } from '@/services/utils/uploadImage'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { useAction } from '@/ui/forms/useAction'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

import { newTripNameError, TripNameInput } from '../answers/TripNameInput'
import { openTripsTab } from '../builder/afterTripBuilder'
import { LeaveTripSheet } from './LeaveTripSheet'
import { useCoverPhotos } from './useCoverPhotos'

type Params = { name?: string; croppedImage: string; imageUrl: string; imageExtension?: string }

/** Last step of quick creation. */
export const CreateTripsImageUploadedScreen: ScreenOf<Params> = ({ route: { params } }) => {
  const { croppedImage, imageUrl, imageExtension } = params
  const dispatch = useAppDispatch()
  const name = useAppSelector(({ trips }) => trips.tripName)
  const { currentCircleDetails } = useCircleContext()
  const leaveSheet = useRef<SheetRef>(null)
  const createTripFromName = useCreateTripFromName()
  const [updateTrip] = useUpdateTripsMutation()
  const { run, isRunning } = useAction()
  const nameError = newTripNameError(name)

  const make = async () => {
    const coverImage = await uploadImage(croppedImage, 'trips')
    const id = await createTripFromName(name)
    if (!id) throw new Error()
    await updateTrip({ id, coverImage, circleId: currentCircleDetails?.Id ?? null }).unwrap()
    return { id, coverImage }
  }

  const create = () =>
    run(make, {
      onDone: trip => {
        dispatch(setTripExploreId(trip.id))
        openTripsTab(trip)
      },
      // A failed upload throws an Error, a failed request a service error.
      onFailure: error => (error instanceof Error ? showFailure(error) : showAlert(failureText(error, 'Error'))),
    })

  const { cropAgain } = useCoverPhotos()

  return (
    <View style={styles.screen}>
      <HeaderStack
        onRightIconPress={isRunning ? undefined : () => leaveSheet.current?.present()}
        rightIcon={<Text style={[styles.cancel, isRunning && styles.off]}>Cancel</Text>}
        rightIconLabel="Cancel"
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.scroller}>
        <Text h4 role="heading" style={styles.title}>
          Review your trip
        </Text>
        <FormArea isSending={isRunning}>
          <TripNameInput error={nameError} name={name} setName={text => void dispatch(setCurrentTripName(text))} />
          <View style={styles.photo}>
            <CoverPhoto photo={croppedImage} />
          </View>
          <Button
            onPress={() =>
              cropAgain(imageUrl, { name, selectedImageExt: imageExtension, selectedOriginalImageUrl: imageUrl })
            }
            style={styles.edit}
            text="Edit photo"
            type="secondary"
          />
        </FormArea>
      </ScrollView>
      <ScreenFooter>
        <Button
          disabled={isRunning || Boolean(nameError)}
          fullWidth
          loader={isRunning}
          onPress={() => void create()}
          text="Create"
          type="primary"
        />
      </ScreenFooter>
      <LeaveTripSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  cancel: { color: colorPalette.error[900], fontSize: normalize(16), fontWeight: '700' },
  off: { opacity: 0.3 },
  scroller: { flex: 1 },
  content: { paddingBottom: normalize(24), paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  title: { fontWeight: '700', marginBottom: normalize(20) },
  photo: { marginBottom: normalize(12), marginTop: normalize(16) },
  edit: { alignSelf: 'center' },
})
