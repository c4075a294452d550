import { useState } from 'react'
import { type BlurEvent, Platform, StyleSheet, type TextInputProps, View } from 'react-native'

import { SheetTextInput } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { fieldStyles } from './fieldStyles'

type InputSearchProps = {
  value?: string
  onChange?: (text: string) => void
  onBlur?: (event: BlurEvent) => void
  active?: boolean
  filled?: boolean
} & Pick<
  TextInputProps,
  | 'placeholder'
  | 'editable'
  | 'keyboardType'
  | 'secureTextEntry'
  | 'returnKeyType'
  | 'multiline'
  | 'onPressIn'
  | 'testID'
>

export const InputSearch = ({
  value = '',
  onChange,
  onBlur,
  active = false,
  filled = false,
  placeholder = 'Search',
  keyboardType = 'default',
  returnKeyType = 'done',
  multiline = false,
  ...textBoxProps
}: InputSearchProps) => {
  const [focused, setFocused] = useState(false)
  return (
    <View>
      <View style={styles.glyph}>
        <Icon color={colorPalette.black[500]} name="Search" size={normalize(24)} />
      </View>
      <SheetTextInput
        {...textBoxProps}
        allowFontScaling={false}
        aria-label={placeholder}
        autoCorrect={false}
        keyboardType={keyboardType}
        multiline={multiline}
        onBlur={event => {
          onBlur?.(event)
          setFocused(false)
        }}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        placeholder={placeholder}
        placeholderTextColor={colorPalette.black[500]}
        returnKeyType={returnKeyType}
        style={[
          fieldStyles.text,
          styles.textBox,
          multiline && styles.textArea,
          (focused || active) && styles.focused,
          filled && styles.filled,
        ]}
        value={value}
      />
    </View>
  )
}

const HEIGHT = normalize(38)

const styles = StyleSheet.create({
  glyph: {
    height: HEIGHT,
    justifyContent: 'center',
    left: normalize(15),
    pointerEvents: 'none',
    position: 'absolute',
    zIndex: 1,
  },
  textBox: {
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    height: HEIGHT,
    lineHeight: normalize(Platform.OS === 'android' ? 22 : 20),
    paddingHorizontal: normalize(49),
    paddingVertical: 0,
    textAlignVertical: 'center',
  },
  textArea: { height: normalize(80) },
  focused: { borderColor: colorPalette.cyan[900] },
  filled: { borderColor: colorPalette.black[900] },
})
