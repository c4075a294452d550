import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** Its address; empty without a photo. */
  photo: string
  onEdit: () => void
  onPick: () => void
}

/** A trip's cover photo in the shape that covers have, or the place for one. */
export const CoverPhotoField = ({ photo, onEdit, onPick }: Props) =>
  photo ? (
    <View style={styles.field}>
      <Image alt="Cover photo" contentFit="cover" source={{ uri: photo }} style={styles.frame} />
      <View style={styles.buttons}>
        <Button fullWidthRow onPress={onEdit} text="Edit Image" type="secondary" />
        <Button fullWidthRow onPress={onPick} text="Upload photo" type="secondary" />
      </View>
    </View>
  ) : (
    <View style={styles.field}>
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
      <Text body_1 style={styles.hint}>
        Cover image is optional
      </Text>
    </View>
  )

const CAMERA = normalize(84)

const styles = StyleSheet.create({
  field: { gap: normalize(12) },
  frame: { aspectRatio: 1.725, backgroundColor: colorPalette.black[200], borderRadius: normalize(15), width: '100%' },
  buttons: { flexDirection: 'row', gap: normalize(12) },
  empty: {
    alignItems: 'center',
    backgroundColor: colorPalette.navyBlue[200],
    borderColor: colorPalette.black[400],
    borderStyle: 'dashed',
    borderWidth: 1.5,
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
  hint: { color: colorPalette.black[500], textAlign: 'center' },
})
