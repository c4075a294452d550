import { StyleSheet, View } from 'react-native'

import { SavedPill } from '@/screens/stays'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  isSaved?: boolean
  /** The car is in a group plan. */
  isPlanned?: boolean
  /** Of the empty heart. */
  size?: number
}

/** Not pressable itself; the caller wraps it. */
export const SavedHeart = ({ isPlanned = false, isSaved = isPlanned, size = 24 }: Props) => (
  <View style={styles.column}>
    <View style={styles.disc}>
      {isSaved ? (
        <Icon color={colorPalette.error[900]} name="HeartFilled" size={18} />
      ) : (
        <Icon name="HeartDefault" size={size} />
      )}
    </View>
    <SavedPill isPlanned={isPlanned} isWished={false} style={styles.pill} />
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  disc: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 15,
    height: normalize(34),
    justifyContent: 'center',
    width: normalize(34),
  },
  // Set off from the car's picture, which it overlaps on a card.
  pill: { backgroundColor: colorPalette.black[200], boxShadow: '0 0 0 2px white' },
})
