import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  /** The hotel's name. */
  subtitle?: string
  /** Set below another header, which already has the status bar's inset. */
  noInset?: boolean
}

export const StayPageHeader = ({ title, subtitle, noInset = false }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: noInset ? 0 : top }]}>
      <View style={styles.bar}>
        <Text aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? (
          <Text body_2 numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
        <Icon accessibilityLabel="Back" name="ArrowLeft" onPress={goBack} size={normalize(30)} style={styles.back} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)', zIndex: 1 },
  bar: { height: normalize(56), justifyContent: 'center', paddingHorizontal: normalize(50) },
  title: { fontSize: normalize(16), fontWeight: '600', lineHeight: normalize(22), textAlign: 'center' },
  subtitle: { color: colorPalette.black[500], textAlign: 'center' },
  back: { left: normalize(14), position: 'absolute' },
})
