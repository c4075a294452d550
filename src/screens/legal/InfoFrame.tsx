import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

const ARROW = normalize(30)

type Props = {
  title: string
  contentStyle?: StyleProp<ViewStyle>
  showsScrollIndicator?: boolean
  children: ReactNode
}

/** Header and scrolling text of the information screens. */
export const InfoFrame = ({ title, contentStyle, showsScrollIndicator = true, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Icon accessibilityLabel="Back" name="ArrowLeft" onPress={goBack} size={ARROW} />
        <Text numberOfLines={1} aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <ScrollView
        contentContainerStyle={[styles.body, { paddingBottom: bottom + normalize(24) }]}
        showsVerticalScrollIndicator={showsScrollIndicator}
        style={styles.scroller}
      >
        <View style={contentStyle}>{children}</View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: normalize(56, 'height'),
    paddingHorizontal: normalize(5),
  },
  title: {
    flex: 1,
    fontSize: normalize(16),
    lineHeight: normalize(24),
    paddingRight: ARROW,
    textAlign: 'center',
  },
  scroller: { flex: 1 },
  body: { paddingHorizontal: normalize(15) },
})
