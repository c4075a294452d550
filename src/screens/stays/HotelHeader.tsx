import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { RoundButton } from '@/ui/button/RoundButton'
import { BackDisc } from '@/ui/headers/BackDisc'
import { colorPalette, normalize } from '@/ui/theme'
import { typefaceStyle } from '@/ui/theme/typeface'

import { SavedPill } from './SavedPill'
import { SaveHeart } from './SaveHeart'

type Props = {
  name: string
  scrollY: Animated.Value
  isWished: boolean
  isPlanned: boolean
  onSave: () => void
}

const BAR_HEIGHT = 56
/** Scroll offset at which the bar is opaque. */
const SOLID = 70

/** Overlays the pictures and fades into a white bar with the name on scroll. */
export const HotelHeader = ({ name, scrollY, isWished, isPlanned, onSave }: Props) => {
  const { top } = useSafeAreaInsets()
  const [nameHeight, setNameHeight] = useState(0)
  const isTall = nameHeight > BAR_HEIGHT
  const [isOnPicture, setOnPicture] = useState(true)
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setOnPicture(value < SOLID / 2))
    return () => scrollY.removeListener(listener)
  }, [scrollY])
  const over = (end: number, outputRange: number[] | string[]) =>
    scrollY.interpolate({ extrapolate: 'clamp', inputRange: [0, end], outputRange })

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.header,
        {
          backgroundColor: over(SOLID, ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)']),
          height: top + Math.max(BAR_HEIGHT, nameHeight) + (isTall ? 10 : 0),
          paddingTop: top,
        },
      ]}
    >
      {isOnPicture ? <LightStatusBar /> : null}
      {/* Keeps the status bar readable on bright pictures. */}
      <Animated.View pointerEvents="none" style={[styles.shade, { height: 1.5 * top, opacity: over(SOLID, [1, 0]) }]}>
        <LinearGradient colors={['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)']} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[styles.shadow, { opacity: over(SOLID, [0, 1]) }]} />
      <BackDisc />
      <View
        onLayout={({ nativeEvent }) => setNameHeight(nativeEvent.layout.height)}
        pointerEvents="none"
        style={styles.middle}
      >
        <Animated.Text
          allowFontScaling={false}
          aria-hidden
          style={[styles.name, typefaceStyle('700'), { opacity: over(SOLID, [0, 1]) }]}
        >
          {name}
        </Animated.Text>
      </View>
      <View>
        <RoundButton aria-label="Save to a trip" color={colorPalette.white} hitSlop={10} onPress={onSave} size={DISC}>
          <SaveHeart isSaved={isWished || isPlanned} size={28} />
        </RoundButton>
        <Animated.View pointerEvents="none" style={[styles.saved, { opacity: over(100, [1, 0]) }]}>
          <SavedPill isInHeader isPlanned={isPlanned} isWished={isWished} />
        </Animated.View>
      </View>
    </Animated.View>
  )
}

const DISC = normalize(34)

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(8),
    justifyContent: 'space-between',
    left: 0,
    paddingHorizontal: normalize(12),
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 1,
  },
  shade: { left: 0, position: 'absolute', right: 0, top: 0 },
  shadow: { ...StyleSheet.absoluteFill, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  middle: { flexShrink: 1, maxWidth: 280 },
  name: { color: colorPalette.black[900], fontSize: normalize(16), lineHeight: normalize(22), textAlign: 'center' },
  saved: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: DISC + 4 },
})
