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
  /** Margins, paddings, weight and alignment in short: "mt-2 font-bold". */
  className?: string
  numberOfLines?: number
  ellipsizeMode?: 'head' | 'middle' | 'tail' | 'clip' | ''
  adjustsFontSizeToFit?: boolean
  onPress?: (event: GestureResponderEvent) => void
  role?: Role
  /** Of a heading: 1 for the screen's title, 2 for what stands under it. */
  'aria-level'?: 1 | 2
  id?: string
  testID?: string
} & Pick<AccessibilityProps, 'aria-hidden' | 'aria-label' | 'aria-live'>

// Phones know each weight as a font of its own, so a text inside a text has to be told the weight around it.
const WeightAround = createContext<TextStyle['fontWeight']>(undefined)

// The toolkit's text answers the mouse alone; in the browser a pressable text must answer the keyboard too.
const keyboardPress = (onPress: TextProps['onPress']) =>
  Platform.OS === 'web' && onPress
    ? {
        tabIndex: 0 as const,
        onKeyDown: (event: GestureResponderEvent & { key?: string }) => {
          if (event.key === 'Enter') onPress(event)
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
  // A caller may set another typeface, which then finds its weights by itself.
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
  // Browsers would widen a row for one long word, phones break it.
  base: { color: colorPalette.black[900], fontStyle: 'normal', minWidth: 0, userSelect: 'none' },
  // Android's 'balanced', in browsers: no word stands alone in the last line. It would break a text of one line.
  centred: { textWrap: 'balance' },
})
