/*
 * Draws one tappable list row with a picture, a title of at most two lines and an arrow. The row
 * keeps no state: the texts, the picture and the press handler all come from the caller.
 */
import { Image } from 'expo-image'
import { Pressable, StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  /** Picture URL; "" shows the placeholder. */
  uri: string
  placeholder: number
  /**
   * Adds the round style after the picture style, so its larger radius replaces the small corner
   * radius.
   */
  isRound?: boolean
  onPress: () => void
}

export const PictureRow = ({ title, uri, placeholder, isRound = false, onPress }: Props) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Image
      contentFit="cover"
      recyclingKey={uri}
      source={uri ? { uri } : placeholder}
      style={[styles.picture, isRound && styles.round]}
      transition={150}
    />
    <Text h6 numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <Icon name="ArrowRight" size={normalize(24)} />
  </Pressable>
)

/**
 * Width, height and the round radius share this value, because half the side is what turns the
 * square into a circle.
 */
const SIDE = normalize(80)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(16) },
  pressed: { opacity: 0.6 },
  picture: { backgroundColor: colorPalette.black[200], borderRadius: normalize(6), height: SIDE, width: SIDE },
  round: { borderRadius: SIDE / 2 },
  title: { flex: 1, fontWeight: '700' },
})
