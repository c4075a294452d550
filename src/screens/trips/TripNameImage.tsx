import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'
import { Button, Input, Text } from '@/ui'
import { CropCancelled, cropPhoto } from '@/ui/photos/cropPhoto'
import { colorPalette, normalize } from '@/ui/theme'

import { CameraButton } from './CameraButton'
import { openCoverPicker } from './openCoverPicker'
import type { TripsStackParams } from './routes'
import { TripBuilderFrame } from './TripBuilderFrame'
import { uploadCover } from './uploadCover'

const LONGEST_NAME = 50

const mistakeIn = (name: string) => {
  if (name.length < 3) return 'Trip Name must be at least 3 characters long.'
  return name.length > LONGEST_NAME ? 'Trip Name cannot exceed 50 characters.' : ''
}

export const TripNameImage = ({ navigation, route }: NativeStackScreenProps<TripsStackParams, 'TripNameImage'>) => {
  const dispatch = useAppDispatch()
  const { editTrip: draft, pushToTripBuilderTrip: resumed } = useAppSelector(({ trips }) => trips)
  const [name, setName] = useState(draft.name || resumed.name)
  const [mistake, setMistake] = useState('')

  // The crop screen comes back with a photo; before that, the one of an earlier visit stands.
  const { croppedImage, imageUrl, imageExtension } = route.params ?? {}
  const cover = croppedImage ? { croppedImage, imageUrl, imageExtension } : draft.cover

  const choose = () => void openCoverPicker({ name, tripNameImage: true })

  const cutAnew = async () => {
    if (!cover) return
    const original = cover.imageUrl ?? cover.croppedImage
    try {
      const { uri } = await cropPhoto({ uri: original })
      navigation.navigate('CreateTripImageCrop', {
        name,
        selectedImageUrl: uri,
        selectedImageExt: cover.imageExtension,
        selectedOriginalImageUrl: original,
        tripNameImage: true,
      })
    } catch (error) {
      if (!(error instanceof CropCancelled)) console.error('The cover could not be cropped:', error)
    }
  }

  const next = () => {
    const found = mistakeIn(name)
    setMistake(found)
    if (found) return
    dispatch(setEditTrip({ ...draft, name, cover }))
    // The photo is sent while the next pages are answered. The last page waits for it and tells of a failure.
    if (cover) uploadCover(cover.croppedImage).catch(() => undefined)
    navigation.navigate('TripDestinationDate')
  }

  return (
    <TripBuilderFrame
      cancelTo="trips"
      isComplete={!mistake}
      onNext={next}
      progress={45}
      question="Give your trip a name and cover image"
    >
      <View style={styles.name}>
        <Input
          error={Boolean(mistake)}
          errorText={mistake}
          onChange={text => {
            setName(text)
            setMistake('')
          }}
          placeholder="ex. Las Vegas Trip 2027"
          value={name}
        />
        <Text body_2 style={[styles.count, name.length > LONGEST_NAME && styles.tooLong]}>
          {name.length}/{LONGEST_NAME}
        </Text>
      </View>

      {cover ? (
        <View style={styles.cover}>
          <View>
            <Image accessibilityLabel="Cover image" source={{ uri: cover.croppedImage }} style={styles.photo} />
            <View style={styles.another}>
              <CameraButton label="Choose another image" onPress={choose} size={44} />
            </View>
          </View>
          <Button onPress={() => void cutAnew()} style={styles.edit} text="Edit Image" type="secondary" />
        </View>
      ) : (
        <View style={styles.cover}>
          <View style={[styles.photo, styles.empty]}>
            <CameraButton label="Choose a cover image" onPress={choose} size={72} />
          </View>
          <Text body_1 style={styles.hint}>
            Cover image is optional
          </Text>
        </View>
      )}
    </TripBuilderFrame>
  )
}

const styles = StyleSheet.create({
  // The count stands beside the error line, so that nothing moves when that appears.
  name: { minHeight: normalize(69) },
  count: { color: colorPalette.black[500], position: 'absolute', right: 0, top: normalize(49) },
  tooLong: { color: colorPalette.error[900] },
  cover: { gap: normalize(12) },
  photo: { aspectRatio: 1.725, borderRadius: normalize(15), width: '100%' },
  empty: {
    alignItems: 'center',
    backgroundColor: colorPalette.navyBlue[200],
    borderColor: colorPalette.black[400],
    borderStyle: 'dashed',
    borderWidth: 1.5,
    justifyContent: 'center',
  },
  another: { bottom: normalize(12), position: 'absolute', right: normalize(12) },
  hint: { color: colorPalette.black[500], textAlign: 'center' },
  edit: { alignSelf: 'center' },
})
