import { useId, useState } from 'react'
import { type BlurEvent, Platform, StyleSheet, type TextInputProps, View } from 'react-native'

import { SheetTextInput } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { errorMarks } from './errorMarks'
import { fieldStyles, frameColor } from './fieldStyles'
import { keepFocus } from './keepFocus'
import { StrengthBar } from './StrengthBar'

type PasswordInputProps = {
  value?: string
  onChange?: (text: string) => void
  onFocus?: () => void
  onBlur?: (event: BlurEvent) => void
  placeholder?: string
  /** Shown while the field isn't focused. */
  errorText?: string
  /** Without effect. */
  touched?: boolean
  /** Without effect. */
  filled?: boolean
  passwordStrength?: boolean
  active?: boolean
} & Pick<TextInputProps, 'editable' | 'autoComplete' | 'textContentType' | 'onSubmitEditing' | 'testID'>

export const PasswordInput = ({
  value = '',
  onChange,
  onFocus,
  onBlur,
  placeholder,
  errorText,
  passwordStrength = true,
  active = false,
  autoComplete = passwordStrength ? 'new-password' : 'current-password',
  textContentType = passwordStrength ? 'newPassword' : 'password',
  onSubmitEditing,
  editable = true,
  testID,
}: PasswordInputProps) => {
  const [focused, setFocused] = useState(false)
  const [hidden, setHidden] = useState(true)
  const errorLineId = useId()
  const showsError = !focused && !!errorText

  return (
    <View>
      <View>
        <SheetTextInput
          {...errorMarks(showsError, errorLineId)}
          allowFontScaling={false}
          aria-label={placeholder ?? 'Password'}
          autoCapitalize="none"
          autoComplete={autoComplete}
          autoCorrect={false}
          editable={editable}
          // Otherwise iPhones turn the quotation marks and dashes of a visible password into typographic ones.
          keyboardType="ascii-capable"
          onBlur={event => {
            onBlur?.(event)
            setFocused(false)
          }}
          onChangeText={onChange}
          onFocus={() => {
            onFocus?.()
            setFocused(true)
          }}
          onSubmitEditing={onSubmitEditing}
          placeholder={placeholder}
          placeholderTextColor={colorPalette.black[400]}
          secureTextEntry={hidden}
          selectTextOnFocus
          style={[
            fieldStyles.text,
            styles.textBox,
            { borderColor: frameColor({ focused, active, filled: !!value, failed: showsError }) },
          ]}
          testID={testID}
          textContentType={textContentType}
          value={value}
        />
        <View {...keepFocus} style={styles.eye}>
          <Icon
            accessibilityLabel={hidden ? 'Show password' : 'Hide password'}
            color={colorPalette.black[400]}
            name={hidden ? 'EyeSlash' : 'Eye'}
            onPress={() => setHidden(!hidden)}
            size={normalize(20)}
          />
        </View>
      </View>
      {passwordStrength ? <StrengthBar password={value} /> : null}
      {showsError ? (
        <Text aria-live="polite" id={errorLineId} role="alert" style={fieldStyles.smallError}>
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  textBox: {
    ...fieldStyles.frame,
    borderWidth: 1,
    paddingLeft: normalize(15),
    paddingRight: normalize(35),
    paddingVertical: 0,
  },
  eye: { position: 'absolute', right: 12, top: normalize(Platform.OS === 'android' ? 14 : 12) },
})
