import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { getImageCDNUrl } from '@/services/utils/links'
import { Button, HeaderStack, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

import { CoverPhotoField } from './CoverPhotoField'
import { cropCover } from './cropCover'
import { DeleteTrip } from './DeleteTrip'
import { openCoverPicker } from './openCoverPicker'
import type { TripsStackParams } from './routes'
import { TripCode } from './TripCode'
import { TripNameField, tripNameError } from './TripNameField'
import { uploadCover } from './uploadCover'
import { useIsPlanner } from './useIsPlanner'
import { useTripEdit } from './useTripEdit'

type Props = NativeStackScreenProps<TripsStackParams, 'TripsSettings'>

/** Name, cover and end of a trip on one screen. Only the photo picker leads here so far. */
export const TripsSettings = ({ navigation, route }: Props) => {
  const { trip, isSaving, saveTrip } = useTripEdit()
  const isPlanner = useIsPlanner()
  const [name, setName] = useState(trip.name ?? '')
  const newPhoto = route.params?.imageUrl
  const photo = newPhoto ?? getImageCDNUrl(trip.image)
  const errorText = tripNameError(name)
  const hasNewName = !errorText && name !== trip.name

  const cutAnew = async () => {
    const imageUrl = await cropCover(photo)
    if (imageUrl) navigation.setParams({ imageUrl })
  }

  const save = async () => {
    const isSaved = await saveTrip(async () => ({
      ...(hasNewName && { name }),
      ...(newPhoto && { coverImage: await uploadCover(newPhoto) }),
    }))
    if (!isSaved) return
    showToast({
      position: 'bottom',
      props: {
        backgroundColor: '#fdefe6',
        leftIcon: () => <Icon color={colorPalette.success[800]} name="RadioChecked" size={16} />,
      },
      text1: 'Trip details updated!',
      visibilityTime: 5000,
    })
  }

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Trip Settings" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <TripCode code={trip.code} />
        {isPlanner ? (
          <>
            <Text h5 style={styles.heading}>
              Your Trip Name
            </Text>
            <TripNameField errorText={errorText} name={name} placeholder="Trip name" setName={setName} />
            <Text h5 style={styles.heading}>
              Update cover photo
            </Text>
            <Text body_1>Select a photo, that represents your Trip from your photos, you can change it anytime!</Text>
            <CoverPhotoField
              onEdit={() => void cutAnew()}
              onPick={() => void openCoverPicker({}, 'TripsSettings')}
              photo={photo}
            />
            <DeleteTrip trip={trip} />
            <Button
              disabled={isSaving || !(hasNewName || newPhoto)}
              fullWidth
              loader={isSaving}
              onPress={() => void save()}
              text="Save"
            />
          </>
        ) : null}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(14), padding: normalize(18) },
  heading: { fontWeight: '700' },
})
