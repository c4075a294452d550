import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { destination: string; description: string; onPress: () => void; onBack: () => void }

/** Sums up the search, leads back to its form, and a step back by its arrow. */
export const FlightSearchBar = ({ destination, description, onPress, onBack }: Props) => (
  <View style={styles.bar}>
    <Pressable
      aria-label="Back"
      onPress={onBack}
      role="button"
      style={({ pressed }) => [styles.back, pressed && styles.pressed]}
    >
      {destination ? (
        <Icon color={colorPalette.black[500]} name="ArrowLeft" size={normalize(20)} />
      ) : (
        <Icon color={colorPalette.cyan[900]} name="Search" size={normalize(20)} />
      )}
    </Pressable>
    <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.texts, pressed && styles.pressed]}>
      <Text numberOfLines={2} style={styles.title}>
        {destination || 'Stays, flights and more'}
      </Text>
      <Text numberOfLines={2} style={styles.summary}>
        {description || 'Any Week'}
      </Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 16,
    borderWidth: 1,
    flexDirection: 'row',
    marginHorizontal: normalize(16),
  },
  back: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 14 },
  pressed: { opacity: 0.75 },
  texts: { flex: 1, gap: 2, justifyContent: 'center', paddingRight: 14, paddingVertical: normalize(8) },
  title: { fontSize: normalize(15), fontWeight: '700', lineHeight: normalize(20) },
  summary: { color: colorPalette.black[500], fontSize: normalize(13), lineHeight: normalize(18) },
})
