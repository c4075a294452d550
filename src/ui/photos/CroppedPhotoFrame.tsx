import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { CoverPhoto } from './CoverPhoto'

type Props = {
  photo?: string
  hint?: string
  /** Shows a profile photo. */
  isRound?: boolean
  /** True while the photo is saved. */
  isRunning?: boolean
  onSave: () => void
  /** Goes back by default. */
  onCancel?: () => void
}

/** The preview of a cropped photo. */
export const CroppedPhotoFrame = ({
  photo,
  hint,
  isRound = false,
  isRunning = false,
  onSave,
  onCancel = goBack,
}: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text h6_1 aria-level={1} role="heading">
          Crop
        </Text>
        {hint ? (
          <Text body_2 style={styles.hint}>
            {hint}
          </Text>
        ) : null}
      </View>
      <View style={styles.photo}>
        {photo && isRound ? (
          <Image accessibilityLabel="Profile photo" contentFit="cover" source={{ uri: photo }} style={styles.round} />
        ) : photo ? (
          <CoverPhoto photo={photo} />
        ) : null}
      </View>
      <ScreenFooter style={styles.buttons}>
        <Button
          disabled={isRunning}
          fullWidthRow
          loader={isRunning}
          onPress={onCancel}
          text="Cancel"
          type="secondary"
        />
        <Button
          disabled={!photo || isRunning}
          fullWidthRow
          loader={isRunning}
          onPress={onSave}
          text="Save"
          type="primary"
        />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { alignItems: 'center', gap: normalize(4), justifyContent: 'center', minHeight: normalize(56) },
  hint: { color: colorPalette.black[500] },
  photo: { flex: 1, justifyContent: 'center', paddingBottom: normalize(40), paddingHorizontal: normalize(16) },
  round: {
    alignSelf: 'center',
    aspectRatio: 1,
    backgroundColor: colorPalette.navyBlue[200],
    borderRadius: normalize(345 / 2),
    width: normalize(345),
  },
  buttons: { flexDirection: 'row', gap: normalize(16) },
})
