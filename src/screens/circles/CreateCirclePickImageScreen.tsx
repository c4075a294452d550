import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack, openScreen } from '@/platform/navigation'
import { choosePhotos, loadPhotos, type Photo } from '@/platform/photos'
import type { ScreenOf } from '@/platform/screenOf'
import { Button, Text } from '@/ui'
import { useLatestRequest } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { CropCancelled, cropPhoto } from '@/ui/photos/cropPhoto'
import { LOW_HEIGHT, PhotoGrid } from '@/ui/photos/PhotoGrid'
import { colorPalette, normalize } from '@/ui/theme'

/** The result is passed to `nextScreen` together with all of these parameters. */
type Params = {
  nextScreen: string
  nextScreenStack: 'CirclesStack' | 'TripsStack' | 'MenuStack'
  /** Crops under a circular overlay. */
  cropperCircleOverlay?: boolean
  [passedOn: string]: unknown
}

// The target route is a parameter, so its own parameters can't be typed.
const openNext = openScreen as (stack: string, target: { screen: string; params: object }) => void

/** The shared photo picker for covers and profile photos. */
export const CreateCirclePickImageScreen: ScreenOf<Params> = ({ route: { params } }) => {
  const { top } = useSafeAreaInsets()
  const [photos, setPhotos] = useState<Photo[]>()
  const [chosen, setChosen] = useState<Photo>()
  const [hasFailed, setFailed] = useState(false)
  const { run } = useLatestRequest()

  const add = (added: Photo[]) => {
    const ids = new Set(added.map(({ id }) => id))
    setPhotos((before = []) => [...added, ...before.filter(({ id }) => !ids.has(id))])
    if (added[0]) setChosen(added[0])
  }

  useEffect(() => {
    loadPhotos()
      .catch((error: unknown) => {
        console.warn('Error fetching photos:', error)
        setFailed(true)
        return []
      })
      .then(add)
  }, [])

  const chooseMore = () => {
    choosePhotos().then(add, (error: unknown) => console.warn('The gallery could not be opened:', error))
  }

  const cropAndGoOn = () => {
    if (!chosen) return
    const crop = () =>
      cropPhoto({ uri: chosen.uri, circular: params.cropperCircleOverlay === true }).catch((error: unknown) => {
        if (!(error instanceof CropCancelled)) console.warn('The photo could not be cropped:', error)
      })
    void run(crop, {
      onDone: cropped => {
        if (!cropped) return
        const photo = {
          imageUrl: cropped.uri,
          selectedImageUrl: cropped.uri,
          selectedImageExt: cropped.extension,
          selectedOriginalImageUrl: chosen.uri,
        }
        openNext(params.nextScreenStack, { screen: params.nextScreen, params: { ...photo, ...params } })
      },
    })
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text h6_1 onPress={goBack} style={styles.action}>
          Cancel
        </Text>
        <Text h6_1 aria-level={1} role="heading" style={styles.title}>
          {' Photos '}
        </Text>
        <Text h6_1 onPress={cropAndGoOn} style={[styles.action, styles.next, !chosen && styles.off]}>
          Next
        </Text>
      </View>
      <View style={styles.page}>
        <View style={[styles.preview, Boolean(photos?.length) && styles.abovePanel]}>
          {chosen ? (
            <Image accessibilityLabel="Chosen photo" source={{ uri: chosen.uri }} style={styles.photo} />
          ) : photos ? (
            <View style={styles.none}>
              <Icon color={colorPalette.cyan[900]} name="Camera" size={normalize(50)} />
              <Text body_1 style={styles.noneText}>
                {hasFailed ? "Your photos can't be shown here." : 'There are no photos to show yet.'}
              </Text>
              <Button onPress={chooseMore} style={styles.choose} text="Choose photos" type="primary" />
            </View>
          ) : (
            <ActivityIndicator aria-label="Loading" color={colorPalette.cyan[900]} size="large" />
          )}
        </View>
        {photos?.length ? (
          <PhotoGrid chosenId={chosen?.id} onChoose={setChosen} onOpenGallery={chooseMore} photos={photos} />
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    height: normalize(56),
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    zIndex: 2,
  },
  page: { flex: 1 },
  action: { color: colorPalette.cyan[900], fontWeight: '600', minWidth: normalize(60), paddingVertical: 10 },
  title: { fontWeight: '600' },
  next: { textAlign: 'right' },
  off: { opacity: 0.4 },
  preview: {
    alignItems: 'center',
    backgroundColor: colorPalette.navyBlue[200],
    flex: 1,
    justifyContent: 'center',
  },
  abovePanel: { marginBottom: LOW_HEIGHT },
  photo: { height: normalize(375), marginBottom: 'auto', maxHeight: '100%', width: '100%' },
  none: { alignItems: 'center', gap: normalize(12) },
  choose: { alignSelf: 'center' },
  noneText: { color: colorPalette.black[500] },
})
