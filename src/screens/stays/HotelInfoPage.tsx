import { type ReactNode, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { typefaceStyle } from '@/ui/theme/typeface'

import { aboutHotelStyles } from './aboutHotelStyles'

type Props = {
  title: string
  /** Style of the header's lower edge, which appears on scroll. */
  edge?: 'line' | 'shadow'
  /** Hides the large title; the header still shows it on scroll. */
  hideTitle?: boolean
  children: ReactNode
}

const BAR_HEIGHT = 56

/** Page for the full content of a details card. Its title moves into the header on scroll. */
export const HotelInfoPage = ({ title, edge = 'line', hideTitle = false, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets()
  const [scrollY] = useState(() => new Animated.Value(0))
  const over = (end: number, from: number, to: number) =>
    scrollY.interpolate({ extrapolate: 'clamp', inputRange: [0, end], outputRange: [from, to] })

  return (
    <View style={styles.page}>
      <Animated.View
        style={[styles.header, { paddingTop: top }, edge === 'line' && { borderBottomWidth: over(85, 0, 0.5) }]}
      >
        <View style={styles.bar}>
          <Animated.Text
            allowFontScaling={false}
            aria-hidden
            numberOfLines={1}
            style={[styles.name, typefaceStyle('600'), { transform: [{ translateY: over(85, 40, 0) }] }]}
          >
            {title}
          </Animated.Text>
          <Icon accessibilityLabel="Back" name="ArrowLeft" onPress={goBack} size={normalize(30)} style={styles.back} />
        </View>
        {edge === 'shadow' ? <Animated.View style={[styles.shadow, { opacity: over(70, 0, 1) }]} /> : null}
      </Animated.View>
      <ScrollView
        contentContainerStyle={[aboutHotelStyles.wrapper, styles.content, { paddingBottom: bottom + normalize(76) }]}
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
      >
        {hideTitle ? null : (
          <Text aria-level={1} role="heading" style={aboutHotelStyles.title}>
            {title}
          </Text>
        )}
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  header: { backgroundColor: colorPalette.white, borderColor: colorPalette.black[300], zIndex: 1 },
  bar: { height: BAR_HEIGHT, justifyContent: 'center', overflow: 'hidden' },
  back: { left: normalize(10), position: 'absolute' },
  name: {
    color: colorPalette.black[900],
    fontSize: normalize(16),
    lineHeight: normalize(22),
    paddingHorizontal: normalize(56),
    textAlign: 'center',
  },
  shadow: {
    backgroundColor: colorPalette.black[300],
    bottom: 0,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
    height: 1,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  content: { gap: normalize(16), paddingTop: normalize(8) },
})
