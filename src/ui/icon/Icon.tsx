import type { Ref } from 'react'
import {
  type ColorValue,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type View,
} from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

import { icoMoonSelection } from './icoMoonSelection'

export type IconName = (typeof icoMoonSelection.icons)[number]['properties']['name']

export type IconProps = {
  /** "" renders nothing. */
  name: IconName | ''
  size?: number
  color?: ColorValue
  style?: StyleProp<TextStyle>
  onPress?: (event: GestureResponderEvent) => void
  /** Without it, a glyph without `onPress` is hidden from screen readers. */
  accessibilityLabel?: string
  testID?: string
  /** For animated headers. */
  ref?: Ref<Text | View>
}

const { fontFamily } = icoMoonSelection.preferences.fontPref.metadata
const characters = new Map<string, string>(
  icoMoonSelection.icons.map(({ properties }) => [properties.name, String.fromCodePoint(properties.code)]),
)

const LEAST_TOUCH_SIZE = 44

export const Icon = ({
  name,
  size = 24,
  color = colorPalette.black[900],
  style,
  onPress,
  accessibilityLabel,
  testID,
  ref,
}: IconProps) => {
  const character = characters.get(name)
  if (!character) return null

  // Centres the glyph in its line on every platform.
  const glyph = [styles.glyph, { fontSize: size, lineHeight: size, color }]
  if (!onPress) {
    return (
      <Text
        ref={ref as Ref<Text>}
        allowFontScaling={false}
        aria-hidden={!accessibilityLabel}
        aria-label={accessibilityLabel}
        role={accessibilityLabel ? 'img' : undefined}
        style={[glyph, style]}
        testID={testID}
      >
        {character}
      </Text>
    )
  }

  return (
    <Pressable
      ref={ref as Ref<View>}
      aria-label={accessibilityLabel ?? name}
      hitSlop={Math.max(0, (LEAST_TOUCH_SIZE - size) / 2)}
      onPress={onPress}
      role="button"
      style={style}
      testID={testID}
    >
      <Text allowFontScaling={false} aria-hidden style={glyph}>
        {character}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily,
    fontStyle: 'normal',
    fontWeight: 'normal',
    includeFontPadding: false,
    textAlign: 'center',
    userSelect: 'none',
  },
})
