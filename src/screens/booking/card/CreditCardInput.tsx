import { type ReactNode, useId, useState } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { keepCaret } from '@/platform/keepCaret'
import { SheetTextInput } from '@/platform/sheet'
import { Text } from '@/ui'
import { errorMarks } from '@/ui/fields/errorMarks'
import { fieldStyles, frameColor } from '@/ui/fields/fieldStyles'
import { colorPalette, normalize } from '@/ui/theme'

import type { CardField, CardReport } from './cardForm'
import { useCreditCardForm } from './useCreditCardForm'

type Texts = Record<CardField, string>

type Props = {
  autoFocus?: boolean
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  inputStyle?: StyleProp<TextStyle>
  placeholderColor?: ColorValue
  labels?: Texts
  placeholders?: Texts
  onChange?: (report: CardReport) => void
  onFocusField?: (field: CardField) => void
  renderLabel?: (label: string) => ReactNode
  /** Rendered at the right end of the number field. */
  renderCard?: (type: string | undefined) => ReactNode
  testID?: string
}

const defaultLabels: Texts = { number: 'CARD NUMBER', expiry: 'EXPIRY', cvc: 'CVC/CVV' }
const defaultPlaceholders: Texts = { number: '1234 5678 1234 5678', expiry: 'MM/YY', cvc: 'CVC' }
const autoFill = { number: 'cc-number', expiry: 'cc-exp', cvc: 'cc-csc' } as const
const testIds: Texts = { number: 'CC_NUMBER', expiry: 'CC_EXPIRY', cvc: 'CC_CVC' }

const ignore = () => undefined

export const CreditCardInput = ({
  autoFocus = false,
  style,
  labelStyle,
  inputStyle,
  placeholderColor = colorPalette.gray[500],
  labels = defaultLabels,
  placeholders = defaultPlaceholders,
  onChange = ignore,
  onFocusField = ignore,
  renderLabel,
  renderCard,
  testID,
}: Props) => {
  const { values, status, onChangeValue } = useCreditCardForm(onChange)
  const [focused, setFocused] = useState<CardField | undefined>()
  const errorLineId = useId()
  const isWrong = focused !== 'number' && status.number !== 'valid'

  const fieldOf = (field: CardField) => (
    <>
      {renderLabel?.(labels[field]) ?? <Text style={[styles.label, labelStyle]}>{labels[field]}</Text>}
      <View>
        <SheetTextInput
          {...errorMarks(field === 'number' && isWrong, errorLineId)}
          allowFontScaling={false}
          aria-label={labels[field]}
          autoComplete={autoFill[field]}
          autoCorrect={false}
          autoFocus={autoFocus && field === 'number'}
          keyboardType="numeric"
          onBlur={() => setFocused(undefined)}
          onChangeText={text => {
            keepCaret()
            onChangeValue(field, text)
          }}
          onFocus={() => {
            setFocused(field)
            onFocusField(field)
          }}
          placeholder={placeholders[field]}
          placeholderTextColor={placeholderColor}
          style={[
            fieldStyles.text,
            fieldStyles.frame,
            styles.input,
            { borderColor: frameColor({ focused: focused === field, filled: !!values[field], failed: false }) },
            inputStyle,
          ]}
          testID={testIds[field]}
          value={values[field]}
        />
        {field === 'number' && renderCard ? <View style={styles.brand}>{renderCard(values.type)}</View> : null}
      </View>
    </>
  )

  return (
    <View style={style} testID={testID}>
      {fieldOf('number')}
      <Text aria-live="polite" body_2 id={errorLineId} style={styles.error}>
        {isWrong ? 'Invalid card number' : ''}
      </Text>
      <View style={styles.row}>
        <View style={styles.half}>{fieldOf('expiry')}</View>
        <View style={styles.half}>{fieldOf('cvc')}</View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  label: { fontWeight: '700' },
  input: { paddingHorizontal: normalize(15) },
  brand: {
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    right: normalize(12),
    top: 0,
  },
  error: {
    color: colorPalette.error[900],
    marginBottom: normalize(8),
    marginTop: normalize(4),
    minHeight: normalize(17),
  },
  row: { flexDirection: 'row', gap: normalize(16) },
  half: { flex: 1 },
})
