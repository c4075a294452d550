import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useIsOpen } from '@/platform/useIsOpen'
import { TripNameInput, tripNameMistake } from '@/screens/explore'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useMakeOneTrip } from '@/services/api/useMakeOneTrip'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setCurrentTripName, setTripExploreId } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

import { openTripsTab } from '../builder/afterTripBuilder'
import { cropCover } from './cropCover'
import { LeaveTripSheet } from './LeaveTripSheet'
import { uploadCover } from './uploadCover'

type Params = { name?: string; croppedImage: string; imageUrl: string; imageExtension?: string }

/** Shows a new trip's name and cover once more, and makes it. */
export const CreateTripsImageUploadedScreen: ScreenOf<Params> = ({ route: { params } }) => {
  const isOpen = useIsOpen()
  const { croppedImage, imageUrl, imageExtension } = params
  const dispatch = useAppDispatch()
  const name = useAppSelector(({ trips }) => trips.tripName)
  const { currentCircleDetails } = useCircleContext()
  const leaveSheet = useRef<SheetRef>(null)
  const { makeOneTrip } = useMakeOneTrip()
  const [updateTrip] = useUpdateTripsMutation()
  const [isCreating, setCreating] = useState(false)
  const mistake = tripNameMistake(name)

  const make = async () => {
    const coverImage = await uploadCover(croppedImage).catch((error: unknown) => {
      showAlert('Error', failureText(error))
    })
    if (!coverImage) return
    const { tripId: id, error } = await makeOneTrip(name)
    if (!id) return showAlert(failureText(error, 'Error'))
    dispatch(setTripExploreId(id))
    const { error: updateError } = await updateTrip({ id, coverImage, circleId: currentCircleDetails?.Id ?? null })
    if (updateError) return showAlert(failureText(updateError, 'Error'))
    // Who has left meanwhile finds the trip among theirs.
    if (isOpen()) openTripsTab({ id, coverImage })
  }

  const create = async () => {
    if (isCreating || mistake) return
    setCreating(true)
    await make()
    setCreating(false)
  }

  const cutAnew = async () => {
    const selectedImageUrl = await cropCover(imageUrl)
    if (!selectedImageUrl) return
    openScreen('TripsStack', {
      screen: 'CreateTripImageCrop',
      params: { name, selectedImageUrl, selectedImageExt: imageExtension, selectedOriginalImageUrl: imageUrl },
    })
  }

  return (
    <View style={styles.screen}>
      <HeaderStack
        onRightIconPress={() => leaveSheet.current?.present()}
        rightIcon={<Text style={styles.cancel}>Cancel</Text>}
        rightIconLabel="Cancel"
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.scroller}>
        <Text h4 role="heading" style={styles.title}>
          Review your trip
        </Text>
        <TripNameInput mistake={mistake} name={name} setName={text => void dispatch(setCurrentTripName(text))} />
        <View style={styles.photo}>
          <CoverPhoto photo={croppedImage} />
        </View>
        <Button onPress={() => void cutAnew()} style={styles.edit} text="Edit photo" type="secondary" />
      </ScrollView>
      <ScreenFooter>
        <Button
          disabled={isCreating || Boolean(mistake)}
          fullWidth
          loader={isCreating}
          onPress={() => void create()}
          text="Create"
          type="primary"
        />
      </ScreenFooter>
      <LeaveTripSheet
        bottomSheetModalRef={leaveSheet}
        leaveCreateCircle
        onBackdropPress={() => leaveSheet.current?.dismiss()}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  cancel: { color: colorPalette.error[900], fontSize: normalize(16), fontWeight: '700' },
  scroller: { flex: 1 },
  content: { paddingBottom: normalize(24), paddingHorizontal: normalize(15), paddingTop: normalize(8) },
  title: { fontWeight: '700', marginBottom: normalize(20) },
  photo: { marginBottom: normalize(12), marginTop: normalize(16) },
  edit: { alignSelf: 'center' },
})
