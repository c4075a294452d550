import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  name: string
  /** Second line. */
  area?: string
  /** Replaces the pin. */
  mark?: ReactNode
  onPress: () => void
  isLoading?: boolean
}

export const PlaceRow = ({ name, area, mark, onPress, isLoading = false }: Props) => (
  <Pressable
    aria-busy={isLoading}
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.glyph}>
      {isLoading ? (
        <LoadingSpinner color={colorPalette.cyan[900]} />
      ) : (
        (mark ?? <Icon color={colorPalette.cyan[900]} name="Explore" size={normalize(24)} />)
      )}
    </View>
    <View style={styles.texts}>
      <Text body_1 numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {area ? (
        <Text body_2 numberOfLines={1} style={styles.area}>
          {area}
        </Text>
      ) : null}
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(12),
    minHeight: normalize(58),
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(8),
  },
  pressed: { backgroundColor: colorPalette.black[200] },
  glyph: { alignItems: 'center', width: normalize(26) },
  texts: { flex: 1 },
  name: { fontWeight: '700' },
  area: { color: colorPalette.black[500] },
})
