import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

export const SaveHeader = ({ title, subtitle }: { title: string; subtitle?: string | null }) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.row, { marginTop: top }]}>
      <Icon accessibilityLabel="Back" name="ArrowLeft" onPress={goBack} size={normalize(30)} />
      <View style={styles.texts}>
        <Text h6 numberOfLines={1} aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? (
          <Text body_2 numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <View style={styles.counterweight} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', minHeight: normalize(56), paddingHorizontal: normalize(14) },
  texts: { alignItems: 'center', flex: 1, marginHorizontal: normalize(8) },
  title: { fontWeight: '600' },
  subtitle: { color: colorPalette.black[400], textAlign: 'center' },
  counterweight: { width: normalize(30) },
})
