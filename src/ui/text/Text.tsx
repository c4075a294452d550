import { createContext, type ReactNode, use } from 'react'
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  Text as NativeText,
  Platform,
  type Role,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { typefaceStyle } from '@/ui/theme/typeface'

import { classStyles } from './classStyles'
import { LiveText } from './LiveText'
import { type TextSize, textSizeNames, textSizes } from './textSizes'

export type TextProps = { [size in TextSize]?: boolean } & {
  children?: ReactNode
  style?: StyleProp<TextStyle>
  /** Utility classes for margins, paddings, weight and alignment: "mt-2 font-bold". */
  className?: string
  numberOfLines?: number
  ellipsizeMode?: 'head' | 'middle' | 'tail' | 'clip' | ''
  adjustsFontSizeToFit?: boolean
  onPress?: (event: GestureResponderEvent) => void
  role?: Role
  /** Heading level: 1 for the screen's title. */
  'aria-level'?: 1 | 2
  id?: string
  testID?: string
} & Pick<AccessibilityProps, 'aria-hidden' | 'aria-label' | 'aria-live'>

// On phones each weight is a font of its own, so a nested text needs its parent's weight.
const WeightAround = createContext<TextStyle['fontWeight']>(undefined)

// react-native-web handles mouse presses on texts only.
const keyboardPress = (onPress: TextProps['onPress']) =>
  Platform.OS === 'web' && onPress
    ? {
        tabIndex: 0 as const,
        onKeyDown: (event: GestureResponderEvent & { key?: string }) => {
          if (event.key !== 'Enter') return
          // Otherwise the browser also clicks the element that has the focus after `onPress`.
          event.preventDefault()
          onPress(event)
        },
      }
    : undefined

export const Text = ({
  children,
  style,
  className,
  numberOfLines,
  ellipsizeMode,
  adjustsFontSizeToFit = true,
  onPress,
  role,
  id,
  testID,
  'aria-hidden': ariaHidden,
  'aria-label': ariaLabel,
  'aria-live': ariaLive,
  'aria-level': ariaLevel = 2,
  ...sizes
}: TextProps) => {
  const weightAround = use(WeightAround)
  const ownStyle: TextStyle = StyleSheet.flatten<TextStyle>([
    styles.base,
    textSizeNames.map(name => sizes[name] && textSizes[name]),
    className ? classStyles(className) : undefined,
    style,
  ])
  const fontWeight = ownStyle.fontWeight ?? weightAround
  // A caller's own typeface resolves its weights by itself.
  const face = ownStyle.fontFamily ? { fontWeight } : typefaceStyle(fontWeight)

  const isCentred = ownStyle.textAlign === 'center'

  const text = (
    <NativeText
      {...keyboardPress(onPress)}
      {...(role === 'heading' && { 'aria-level': ariaLevel })}
      adjustsFontSizeToFit={Platform.OS === 'ios' && adjustsFontSizeToFit}
      allowFontScaling={false}
      aria-hidden={ariaHidden}
      aria-label={ariaLabel}
      aria-live={ariaLive}
      ellipsizeMode={ellipsizeMode || 'tail'}
      id={id}
      lineBreakStrategyIOS="push-out"
      numberOfLines={numberOfLines}
      onPress={onPress}
      role={role ?? (onPress ? 'button' : undefined)}
      style={[ownStyle, face, isCentred && numberOfLines !== 1 && styles.centred]}
      testID={testID}
      textBreakStrategy={isCentred ? 'balanced' : undefined}
    >
      {children}
    </NativeText>
  )
  const mayHoldTexts = typeof children === 'object'
  const isAlert = role === 'alert'
  return (
    <>
      {mayHoldTexts && fontWeight !== weightAround ? <WeightAround value={fontWeight}>{text}</WeightAround> : text}
      {ariaLive || isAlert ? <LiveText isAlert={isAlert}>{ariaLabel ?? children}</LiveText> : null}
    </>
  )
}

const styles = StyleSheet.create({
  // Without `minWidth`, browsers widen a row for one long word instead of breaking it.
  base: { color: colorPalette.black[900], fontStyle: 'normal', minWidth: 0, userSelect: 'none' },
  // The browser's equivalent of Android's "balanced" line breaks. It would wrap a single-line text.
  centred: { textWrap: 'balance' },
})
