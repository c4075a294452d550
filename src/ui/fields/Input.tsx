import { type ReactNode, useEffect, useId, useRef, useState } from 'react'
import {
  type BlurEvent,
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

import { SheetTextInput } from '@/platform/sheet'
import { isAndroid } from '@/services/utils/device'
import { toLatinDigits } from '@/services/utils/texts'
import { Icon, type IconName } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { errorMarks } from './errorMarks'
import { FieldArea } from './FieldArea'
import { fieldStyles, frameColor } from './fieldStyles'

export type InputProps = {
  value?: string
  onChange?: (text: string) => void
  /** Reports the text without the blank that keyboards add after a suggestion; always true for e-mail addresses. */
  isTrimmed?: boolean
  /** "words" means a person's name, which is reported with straight apostrophes. */
  autoCapitalize?: TextInputProps['autoCapitalize']
  onBlur?: (event: BlurEvent | GestureResponderEvent) => void
  /** Press action of a field that isn't editable and opens a picker. */
  onInputPress?: () => void
  onFocusOnPress?: () => void
  touched?: boolean
  errorText?: string
  /** Shows the error state regardless of `touched` and focus. */
  error?: boolean
  icon?: IconName
  iconImage?: ImageSourcePropType
  iconRight?: ReactNode
  /** Only fades the field; `editable` controls typing. */
  disabled?: boolean
  active?: boolean
  /** Needed where the placeholder is an example instead of a name. */
  'aria-label'?: string
  /** Focuses the field 300 ms after it turns true. */
  isFocused?: boolean
  style?: StyleProp<TextStyle>
} & Pick<
  TextInputProps,
  | 'placeholder'
  | 'editable'
  | 'keyboardType'
  | 'secureTextEntry'
  | 'numberOfLines'
  | 'returnKeyType'
  | 'multiline'
  | 'maxLength'
  | 'selectTextOnFocus'
  | 'autoComplete'
  | 'textContentType'
  | 'onPressIn'
  | 'onSubmitEditing'
  | 'testID'
>

/** React Native maps these values to other Android autofill hints, or to none. */
const autoFillOnAndroid: Partial<Record<string, TextInputProps['autoComplete']>> = {
  'address-line1': 'street-address',
  'address-line2': 'postal-address-extended',
  'cc-name': 'name',
}

const numberKeyboards: InputProps['keyboardType'][] = ['number-pad', 'numeric', 'phone-pad']

// Opening the keyboard during a screen transition would make it stutter.
const FOCUS_DELAY_MS = 300

export const Input = ({
  value = '',
  onChange,
  onBlur,
  onInputPress,
  onFocusOnPress,
  touched = false,
  errorText,
  error = false,
  icon,
  iconImage,
  iconRight,
  disabled = false,
  active = false,
  isFocused = false,
  style,
  placeholder = 'Enter text',
  'aria-label': label = placeholder,
  editable = true,
  keyboardType = 'default',
  isTrimmed = keyboardType === 'email-address',
  secureTextEntry = false,
  numberOfLines = 1,
  returnKeyType = 'done',
  multiline = false,
  selectTextOnFocus = true,
  autoCapitalize,
  autoComplete,
  ...textBoxProps
}: InputProps) => {
  const [focused, setFocused] = useState(false)
  const [typed, setTyped] = useState(value)
  const textBox = useRef<TextInput>(null)
  const errorLineId = useId()
  const isOpener = !editable && !!onInputPress
  const showsError = error || (!focused && touched && !!errorText)
  const marks = errorMarks(showsError, errorLineId)
  const boxStyle = [
    styles.textBox,
    multiline && styles.textArea,
    { borderColor: frameColor({ focused, active, filled: !!value, failed: showsError }) },
    iconRight ? styles.besideRight : undefined,
    style,
    disabled && styles.faded,
    icon || iconImage ? styles.besideLeft : undefined,
  ]

  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => textBox.current?.focus(), FOCUS_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isFocused])

  const leave = (event: BlurEvent | GestureResponderEvent) => {
    onBlur?.(event)
    setFocused(false)
  }

  const toReported = (text: string) => {
    // iPhones turn the apostrophe of "O'Brien" into a typographic one, which some airlines refuse.
    const plain = autoCapitalize === 'words' ? text.replace(/[‘’]/g, "'") : text
    return isTrimmed ? plain.trim() : plain
  }

  const type = (text: string) => {
    setTyped(text)
    const reported = toReported(text)
    onChange?.(numberKeyboards.includes(keyboardType) ? toLatinDigits(reported) : reported)
  }

  return (
    <View>
      <FieldArea
        {...(isOpener && marks)}
        onPress={onInputPress}
        onTouch={leave}
        // Voice control finds controls by their visible text.
        opener={isOpener ? [...new Set([label, value || placeholder])].join(': ') : undefined}
      >
        {isOpener ? (
          <View style={[boxStyle as StyleProp<ViewStyle>, styles.opener]}>
            <Text
              adjustsFontSizeToFit={false}
              numberOfLines={1}
              style={[fieldStyles.text, !value && styles.placeholder]}
            >
              {value || placeholder}
            </Text>
          </View>
        ) : (
          <SheetTextInput
            {...textBoxProps}
            {...marks}
            ref={textBox}
            allowFontScaling={false}
            aria-label={label}
            autoCapitalize={autoCapitalize}
            // iPhones replace rare names and email addresses by other words, except with an email keyboard. They suggest
            // the user's own name, which `autoComplete` asks for, only while corrections are on.
            autoCorrect={autoCapitalize && !autoComplete && keyboardType === 'default' ? false : undefined}
            autoComplete={(isAndroid && autoComplete && autoFillOnAndroid[autoComplete]) || autoComplete}
            editable={editable}
            keyboardType={keyboardType}
            multiline={multiline}
            numberOfLines={numberOfLines}
            onBlur={leave}
            onChangeText={type}
            onFocus={() => {
              if (editable) onFocusOnPress?.()
              setFocused(true)
            }}
            placeholder={placeholder}
            placeholderTextColor={colorPalette.black[500]}
            pointerEvents={editable || Platform.OS === 'web' ? 'auto' : 'none'}
            returnKeyType={returnKeyType}
            secureTextEntry={secureTextEntry}
            // Browsers select with a delay, which would overwrite the first letter typed into an empty field.
            selectTextOnFocus={selectTextOnFocus && editable && value !== ''}
            style={[fieldStyles.text, boxStyle]}
            // Another word may follow a blank at the end, and changing the text while typing could move the caret.
            value={toReported(typed) === value ? typed : value}
          />
        )}
        {icon ? (
          <View style={styles.icon}>
            <Icon color={colorPalette.black[500]} name={icon} size={normalize(20)} />
          </View>
        ) : iconImage ? (
          <Image source={iconImage} style={styles.iconImage} />
        ) : null}
        {iconRight ? <View style={styles.iconRight}>{iconRight}</View> : null}
      </FieldArea>
      {showsError ? (
        <Text aria-live="polite" body_2 id={errorLineId} role="alert" style={styles.errorLine}>
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  textBox: {
    ...fieldStyles.frame,
    paddingHorizontal: normalize(15),
    paddingVertical: 0,
    textAlignVertical: 'center',
    // Phones add the ellipsis by themselves.
    textOverflow: 'ellipsis',
  },
  textArea: {
    height: normalize(80),
    lineHeight: normalize(Platform.OS === 'android' ? 22 : 20),
    maxHeight: normalize(80),
    minHeight: normalize(80),
    textAlignVertical: 'top',
  },
  opener: { justifyContent: 'center' },
  placeholder: { color: colorPalette.black[500] },
  besideLeft: { paddingLeft: normalize(42) },
  besideRight: { paddingRight: 40 },
  faded: { opacity: 0.5 },
  icon: {
    bottom: 0,
    justifyContent: 'center',
    left: normalize(15),
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
  },
  iconImage: {
    height: normalize(21),
    left: normalize(15),
    marginTop: -normalize(8),
    pointerEvents: 'none',
    position: 'absolute',
    top: Platform.OS === 'android' ? '50%' : '45%',
    width: normalize(21),
  },
  iconRight: { bottom: 0, justifyContent: 'center', position: 'absolute', right: 0, top: 0, zIndex: 1 },
  errorLine: { color: colorPalette.error[900], marginTop: normalize(4) },
})
