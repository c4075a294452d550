import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type SortingTabItemProps = { label: string; isActive: boolean; variant: 'default' | 'blue'; onPress: () => void }

export const SortingTabItem = ({ label, isActive, variant, onPress }: SortingTabItemProps) => {
  const isBlue = variant === 'blue'
  return (
    <Pressable aria-selected={isActive} onPress={onPress} role="tab" style={styles.tab}>
      <Text h6 style={[styles.label, isBlue && styles.white, isActive && styles.active]}>
        {label}
      </Text>
      {isActive ? (
        <View style={[styles.bar, { backgroundColor: isBlue ? colorPalette.white : colorPalette.orange[900] }]} />
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tab: { height: normalize(45) - 1, justifyContent: 'center', paddingHorizontal: normalize(12) },
  label: { fontWeight: '700', opacity: 0.85 },
  white: { color: colorPalette.white },
  active: { opacity: 1 },
  bar: { borderRadius: 100, bottom: 1, height: 2, left: 0, position: 'absolute', right: 0 },
})
