/*
 * Shows the class name as white bold text in a rounded pill, or nothing when the name is missing
 * or empty.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/** Names the class of a car. */
export const ClassPill = ({ name }: { name: string | undefined }) =>
  name ? (
    <View style={styles.pill}>
      <Text body_2 style={styles.name}>
        {name}
      </Text>
    </View>
  ) : null

/**
 * `alignSelf` keeps the pill as wide as its text instead of stretching across a column.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.info[900],
    borderRadius: 100,
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(4),
  },
  name: { color: colorPalette.white, fontWeight: '700' },
})
