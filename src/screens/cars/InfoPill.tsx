/*
 * Shows a short text in a rounded pill on a single line, or nothing when the text is missing or
 * empty.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const InfoPill = ({ text }: { text: string | undefined }) =>
  text ? (
    <View style={styles.pill}>
      <Text body_2 numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null

/**
 * `maxWidth` stops a long text from pushing the pill beyond its container; the text is cut
 * instead.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.info[900],
    borderRadius: 100,
    maxWidth: '100%',
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(4),
  },
  text: { color: colorPalette.white, fontWeight: '700' },
})
