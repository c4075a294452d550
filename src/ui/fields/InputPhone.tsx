import { getCountryCallingCode } from 'libphonenumber-js/min'
import { type ReactNode, useId, useRef, useState } from 'react'
import {
  type BlurEvent,
  Keyboard,
  Pressable,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
} from 'react-native'

import { SheetTextInput } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { touchBeyond } from '@/ui/touch/touchBeyond'

import { CountrySheet } from './CountrySheet'
import { errorMarks } from './errorMarks'
import { Flag } from './Flag'
import { fieldStyles, frameColor } from './fieldStyles'
import { load, moveTo, numberOf, type PhoneEntry, tidy, typeInto } from './phoneNumber'

type InputPhoneProps = {
  /** In the format of `onChange`: "+", calling code and digits. */
  value?: string
  onChange?: (number: string) => void
  onBlur?: (event: BlurEvent) => void
  /** A stored number, loaded on mount and on each change. */
  initialValue?: string
  errorText?: string
  touched?: boolean
  /** Without effect, like the next two. */
  iconRight?: ReactNode
  error?: boolean
  showUSCode?: boolean
} & Pick<TextInputProps, 'editable' | 'placeholder' | 'keyboardType' | 'onSubmitEditing' | 'testID'>

const nothing: PhoneEntry = { country: 'US', text: '' }

export const InputPhone = ({
  value,
  onChange,
  onBlur,
  initialValue,
  errorText,
  touched = false,
  placeholder = 'Enter phone number',
  keyboardType = 'phone-pad',
  onSubmitEditing,
  editable = true,
  testID,
}: InputPhoneProps) => {
  const [focused, setFocused] = useState(false)
  const [entry, setEntry] = useState(() => load(initialValue || value || '', nothing.country))
  const [known, setKnown] = useState({ value, initialValue })
  const textBox = useRef<TextInput>(null)
  const countries = useRef<SheetRef>(null)
  const errorLineId = useId()
  const hasError = touched && !!errorText

  if (known.value !== value || known.initialValue !== initialValue) {
    setKnown({ value, initialValue })
    if (initialValue && known.initialValue !== initialValue) setEntry(load(initialValue, entry.country))
    // The form echoes the number just reported; only a different one replaces the text.
    else if (value !== undefined && value !== numberOf(entry)) setEntry(load(value, entry.country))
  }

  const change = (next: PhoneEntry) => {
    setEntry(next)
    if (numberOf(next) !== numberOf(entry)) onChange?.(numberOf(next))
  }

  return (
    <View style={styles.field}>
      <View
        style={[
          styles.frame,
          {
            borderColor: frameColor({ focused, filled: !!entry.text, failed: hasError && !focused }),
          },
        ]}
      >
        <Pressable
          aria-label={`Country code +${getCountryCallingCode(entry.country)}`}
          disabled={!editable}
          hitSlop={touchBeyond}
          onPress={() => {
            Keyboard.dismiss()
            countries.current?.present()
          }}
          role="button"
          style={styles.country}
        >
          <Flag country={entry.country} size={normalize(24)} />
          <Text style={styles.code}>+{getCountryCallingCode(entry.country)}</Text>
          <Icon color={colorPalette.cyan[900]} name="ArrowDown" size={normalize(18)} />
        </Pressable>
        <SheetTextInput
          {...errorMarks(hasError, errorLineId)}
          allowFontScaling={false}
          aria-label={placeholder}
          autoComplete="tel"
          editable={editable}
          keyboardType={keyboardType}
          onBlur={event => {
            setEntry(tidy(entry))
            onBlur?.(event)
            setFocused(false)
          }}
          onChangeText={text => change(typeInto(entry, text))}
          onFocus={() => setFocused(true)}
          onSubmitEditing={onSubmitEditing}
          placeholder={placeholder}
          placeholderTextColor={colorPalette.black[500]}
          ref={textBox}
          style={[fieldStyles.text, styles.number]}
          testID={testID}
          textContentType="telephoneNumber"
          value={entry.text}
        />
      </View>
      {hasError ? (
        <Text aria-live="polite" body_2 id={errorLineId} role="alert" style={styles.error}>
          {errorText}
        </Text>
      ) : null}
      <CountrySheet
        country={entry.country}
        onDismiss={() => setTimeout(() => textBox.current?.focus(), AFTER_SHEET_MS)}
        onPick={country => {
          change(moveTo(entry, country))
          countries.current?.dismiss()
        }}
        ref={countries}
      />
    </View>
  )
}

/** A closing sheet first restores the focus to its opener; then the text box takes it. */
const AFTER_SHEET_MS = 50

const styles = StyleSheet.create({
  field: { width: '100%' },
  frame: {
    ...fieldStyles.frame,
    alignItems: 'center',
    borderWidth: 1,
    flexDirection: 'row',
    paddingHorizontal: normalize(15),
  },
  country: { alignItems: 'center', flexDirection: 'row', gap: normalize(7) },
  code: { color: colorPalette.cyan[900], fontSize: normalize(16), fontWeight: '600' },
  number: {
    alignSelf: 'stretch',
    flex: 1,
    fontSize: normalize(15),
    marginLeft: normalize(10),
    minWidth: 0,
    padding: 0,
  },
  error: { color: colorPalette.error[900], marginTop: 5 },
})
