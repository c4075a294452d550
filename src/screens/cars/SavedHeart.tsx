import { StyleSheet, View } from 'react-native'

import { HeartDisc, SavedPill } from '@/screens/stays'
import { colorPalette } from '@/ui/theme'

type Props = {
  isSaved?: boolean
  /** A group plan holds it. */
  isPlanned?: boolean
}

/** Tells whether a car is saved to a trip. Who shows it makes it pressable. */
export const SavedHeart = ({ isPlanned = false, isSaved = isPlanned }: Props) => (
  <View style={styles.column}>
    <HeartDisc face={colorPalette.black[200]} isSaved={isSaved} />
    <SavedPill isPlanned={isPlanned} isWished={false} style={styles.pill} />
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  // On a card it reaches into the car's picture.
  pill: { backgroundColor: colorPalette.black[200], boxShadow: '0 0 0 2px white' },
})
