import type { ReactNode } from 'react'
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

import { Text } from '@/ui/text/Text'
import { textSizes } from '@/ui/text/textSizes'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { touchBeyond } from '@/ui/touch/touchBeyond'

import { type ButtonType, lookOf, solidDisabledFace } from './buttonLooks'
import { LoadingSpinner } from './LoadingSpinner'
import { refusal } from './refusal'
import { usePressLock } from './usePressLock'

type ButtonProps = {
  text?: string
  onPress?: (event: GestureResponderEvent) => void
  type?: ButtonType
  disabled?: boolean
  /** Called by a press while disabled. */
  onRefusedPress?: () => void
  /** Replaces the label by a spinner. */
  loader?: boolean
  fullWidth?: boolean
  /** Takes an equal share of a row. */
  fullWidthRow?: boolean
  /** A circle for a single icon; needs an `aria-label`. */
  rounded?: boolean
  small?: boolean
  /** A disabled secondary button turns light cyan instead of fading. */
  opacity?: boolean
  icon?: ReactNode
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  'aria-label'?: string
  testID?: string
}

export const Button = ({
  text,
  onPress,
  type,
  disabled = false,
  onRefusedPress,
  loader = false,
  fullWidth,
  fullWidthRow,
  rounded,
  small,
  opacity,
  icon,
  leftIcon,
  rightIcon,
  style,
  textStyle,
  'aria-label': ariaLabel = text,
  testID,
}: ButtonProps) => {
  const { press, isLocked } = usePressLock(onPress, disabled)
  const look = lookOf(type)
  const refuses = disabled || isLocked
  const disabledFace = type === 'secondary' && opacity ? solidDisabledFace : look.disabledFace
  const besideLabel = text ? styles.besideLabel : undefined

  return (
    <Pressable
      // A disabled Pressable passes touches to what is below it, so the button stays enabled and ignores them.
      {...refusal(refuses)}
      aria-busy={loader}
      aria-label={ariaLabel}
      hitSlop={touchBeyond}
      onPress={disabled && onRefusedPress ? onRefusedPress : press}
      role="button"
      style={({ pressed }) => [
        styles.face,
        look.face,
        pressed && look.pressedFace,
        fullWidth && styles.fullWidth,
        fullWidthRow && styles.fullWidthRow,
        rounded && styles.rounded,
        small && styles.small,
        refuses && disabledFace,
        refuses && styles.refusing,
        style,
      ]}
      testID={testID}
    >
      {leftIcon ? (
        <View style={[styles.leftIcon, text && !loader ? styles.beforeLabel : undefined]}>{leftIcon}</View>
      ) : null}
      {text && !loader ? (
        <Text
          adjustsFontSizeToFit={Platform.OS !== 'android'}
          h6
          numberOfLines={fullWidth ? 2 : 1}
          style={[styles.label, look.label, refuses && look.disabledLabel, small && styles.smallLabel, textStyle]}
        >
          {text}
        </Text>
      ) : null}
      {loader ? (
        <View style={[styles.loader, small && styles.smallLoader, besideLabel]}>
          <LoadingSpinner color={(refuses && look.disabledSpinner) || look.spinner || colorPalette.white} />
        </View>
      ) : null}
      {rightIcon ? <View style={[styles.rightIcon, besideLabel]}>{rightIcon}</View> : null}
      {icon ? (
        <View accessible={false} style={besideLabel}>
          {icon}
        </View>
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderColor: 'transparent',
    borderRadius: normalize(15),
    borderWidth: normalize(Platform.OS === 'android' ? 3 : 1),
    flexDirection: 'row',
    justifyContent: 'center',
    marginVertical: normalize(5),
    maxWidth: '100%',
    paddingHorizontal: normalize(15),
    paddingVertical: normalize(11, 'height'),
  },
  fullWidth: { alignSelf: 'stretch' },
  fullWidthRow: { alignSelf: 'auto', flex: 1 },
  rounded: {
    borderRadius: normalize(100),
    height: normalize(40),
    paddingHorizontal: 0,
    paddingVertical: 0,
    width: normalize(40),
  },
  small: {
    borderRadius: normalize(10),
    paddingBottom: normalize(4),
    paddingHorizontal: normalize(18),
    paddingTop: normalize(7),
  },
  refusing: { cursor: 'auto' },
  leftIcon: { alignSelf: 'flex-start' },
  rightIcon: { alignSelf: 'flex-end' },
  // Keeps the button's height when the spinner replaces the label.
  loader: { height: textSizes.h6.lineHeight, justifyContent: 'center' },
  smallLoader: { height: normalize(16.64) + normalize(4) },
  beforeLabel: { marginRight: normalize(10) },
  besideLabel: { marginLeft: normalize(10) },
  label: { flexShrink: 1, fontSize: normalize(18), fontWeight: '700', paddingTop: 0, textAlign: 'center' },
  smallLabel: { fontSize: normalize(13), lineHeight: normalize(16.64), paddingBottom: normalize(4) },
})
