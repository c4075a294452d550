import { StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** URL; empty without a photo. */
  photo: string
  onEdit: () => void
  onPick: () => void
}

export const CoverPhotoField = ({ photo, onEdit, onPick }: Props) => (
  <View style={styles.field}>
    <CoverPhoto onPick={onPick} photo={photo} />
    {photo ? (
      <View style={styles.buttons}>
        <Button fullWidthRow onPress={onEdit} text="Edit Image" type="secondary" />
        <Button fullWidthRow onPress={onPick} text="Upload photo" type="secondary" />
      </View>
    ) : (
      <Text body_1 style={styles.hint}>
        Cover image is optional
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  field: { gap: normalize(12) },
  buttons: { flexDirection: 'row', gap: normalize(12) },
  hint: { color: colorPalette.black[500], textAlign: 'center' },
})
