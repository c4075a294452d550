import { StyleSheet, View } from 'react-native'

import { SavedPill, SaveHeart } from '@/screens/stays'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  isSaved?: boolean
  /** A group plan holds it. */
  isPlanned?: boolean
}

/** Tells whether a car is saved to a trip. The caller makes it pressable. */
export const SavedHeart = ({ isPlanned = false, isSaved = isPlanned }: Props) => (
  <View style={styles.column}>
    <View style={styles.disc}>
      <SaveHeart isSaved={isSaved} />
    </View>
    <SavedPill isPlanned={isPlanned} isWished={false} style={styles.pill} />
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  disc: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 100,
    height: normalize(34),
    justifyContent: 'center',
    width: normalize(34),
  },
  // On a card it reaches into the car's picture.
  pill: { backgroundColor: colorPalette.black[200], boxShadow: '0 0 0 2px white' },
})
