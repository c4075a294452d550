import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { TripNameInput, tripNameError } from '@/screens/explore'
import type { PickedPhotoParams } from '@/services/records/routes'
import { uploadImage } from '@/services/utils/uploadImage'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Button, Text } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { Icon } from '@/ui/icon'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { cropCover } from '@/ui/photos/cropCover'
import { openCoverPicker, openPhotoGrid } from '../cover/openCoverPicker'
import { ChangePhotoSheet } from './ChangePhotoSheet'
import { DeleteTrip } from './DeleteTrip'
import { TripCode } from './TripCode'
import { useIsPlanner } from './useIsPlanner'
import { useTripEdit } from './useTripEdit'

/** Name, cover and end of a trip on one screen. Only the photo picker leads here so far. */
export const TripsSettings: ScreenOf<PickedPhotoParams | undefined> = ({ route }) => {
  const navigation = useScreen<PickedPhotoParams>()
  const { trip, isRunning, saveTrip } = useTripEdit(() => {
    openScreen('TripsStack', { screen: 'TripsDetails' })
    showDone({ text1: 'Trip details updated!' })
  })
  const isPlanner = useIsPlanner()
  const photoSheet = useRef<SheetRef>(null)
  const [name, setName] = useState(trip.name ?? '')
  const newPhoto = route.params?.imageUrl
  const photo = newPhoto ?? getImageCDNUrl(trip.image)
  const mistake = tripNameError(name)
  const hasNewName = !mistake && name !== trip.name

  const cutAnew = async () => {
    const imageUrl = await cropCover(photo)
    if (imageUrl) navigation.setParams({ imageUrl })
  }

  const save = () =>
    saveTrip(async () => ({
      ...(hasNewName && { name }),
      ...(newPhoto && { coverImage: await uploadImage(newPhoto, 'trips') }),
    }))

  const pick = () => openPhotoGrid({}, 'TripsSettings')
  const upload = () =>
    void openCoverPicker({}, 'TripsSettings', () => openScreen('TabNavigator', { screen: 'Home' }))
  const changePhoto = () => photoSheet.current?.present()

  return (
    <EditFrame
      canSave={Boolean(hasNewName || newPhoto)}
      isRunning={isRunning}
      onSave={isPlanner ? () => void save() : undefined}
      title="Trip Settings"
    >
      <TripCode code={trip.code} />
      {isPlanner ? (
        <>
          <Text h5 style={styles.heading}>
            Your Trip Name
          </Text>
          <TripNameInput mistake={mistake} name={name} setName={setName} />
          <Text h5 style={styles.heading}>
            Update cover photo
          </Text>
          <Text body_1>Select a photo, that represents your Trip from your photos, you can change it anytime!</Text>
          <View>
            <CoverPhoto onPick={pick} photo={photo} />
            {photo ? (
              <Pressable aria-label="Edit photo" onPress={changePhoto} role="button" style={styles.edit}>
                <Icon color={colorPalette.cyan[900]} name="Camera" size={normalize(20)} />
              </Pressable>
            ) : null}
          </View>
          {photo ? (
            <Button fullWidth onPress={changePhoto} text="Change photo" type="secondary" />
          ) : (
            <Text body_1 style={styles.hint}>
              This photo will later be used for the profile image of your Trip page. We recommend using an image in a
              landscape orientation.
            </Text>
          )}
          <DeleteTrip trip={trip} />
        </>
      ) : null}
      <ChangePhotoSheet onEdit={() => void cutAnew()} onUpload={upload} ref={photoSheet} />
    </EditFrame>
  )
}

const styles = StyleSheet.create({
  heading: { fontWeight: '700' },
  edit: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: normalize(22),
    bottom: normalize(10),
    height: normalize(44),
    justifyContent: 'center',
    position: 'absolute',
    right: normalize(10),
    width: normalize(44),
  },
  hint: { color: colorPalette.black[500], textAlign: 'center' },
})
