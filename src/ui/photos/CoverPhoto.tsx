import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  photo?: string
  /** Called by the camera button without a photo. */
  onPick?: () => void
}

/** A cover photo, or a camera button without one. */
export const CoverPhoto = ({ photo, onPick }: Props) =>
  photo ? (
    <Image accessibilityLabel="Cover photo" contentFit="cover" source={{ uri: photo }} style={styles.frame} />
  ) : (
    <View style={[styles.frame, styles.empty]}>
      <Pressable
        aria-label="Choose a cover photo"
        onPress={onPick}
        role="button"
        style={({ pressed }) => [styles.camera, pressed && styles.pressed]}
      >
        <Icon color={colorPalette.cyan[900]} name="Camera" size={normalize(50)} />
      </Pressable>
    </View>
  )

const CAMERA = normalize(80)

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 345 / 200,
    backgroundColor: colorPalette.navyBlue[200],
    borderRadius: normalize(15),
    width: '100%',
  },
  empty: {
    alignItems: 'center',
    borderColor: colorPalette.black[400],
    borderStyle: 'dashed',
    borderWidth: 1,
    justifyContent: 'center',
  },
  camera: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: CAMERA / 2,
    height: CAMERA,
    justifyContent: 'center',
    width: CAMERA,
  },
  pressed: { backgroundColor: colorPalette.cyan[300] },
})
