import { useEffect, useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
} from 'react-native'

import { SheetTextInput } from '@/platform/sheet'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { CodeCursor } from './CodeCursor'
import { typedCode } from './typedCode'

type CodeFieldProps = {
  value?: string
  onChangeText?: (code: string) => void
  cellCount?: number
  isIncorrect?: boolean
  /** Without effect. */
  filter?: unknown
  /** Without effect. */
  active?: boolean
} & Pick<TextInputProps, 'editable' | 'autoFocus' | 'keyboardType' | 'textContentType' | 'testID'>

/** Cells above one invisible text box, which handles typing, pasting and autofill. */
export const CodeField = ({
  value = '',
  onChangeText,
  cellCount = 6,
  isIncorrect = false,
  autoFocus = false,
  keyboardType = 'number-pad',
  textContentType = 'oneTimeCode',
  editable = true,
  testID,
}: CodeFieldProps) => {
  const [focused, setFocused] = useState(false)
  const textBox = useRef<TextInput>(null)
  const width = useRef(cellCount * CELL_STEP)
  const isFull = value.length >= cellCount
  const focusedCell = focused ? Math.min(value.length, cellCount - 1) : -1
  const digitsOnly = keyboardType === 'number-pad'

  useEffect(() => {
    if (isFull) textBox.current?.blur()
  }, [isFull])

  const clearFrom = (x: number) => {
    const cell = Math.floor((x / width.current) * cellCount)
    if (editable && cell < value.length) onChangeText?.(value.slice(0, Math.max(0, cell)))
  }

  return (
    <View
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
      style={styles.row}
    >
      {Array.from({ length: cellCount }, (_, cell) => (
        <View
          aria-hidden
          key={cell}
          style={[styles.cell, cell === focusedCell && styles.focusedCell, isIncorrect && styles.incorrectCell]}
        >
          {value[cell] ? (
            <Text style={[styles.character, cell === focusedCell && styles.focused, isIncorrect && styles.incorrect]}>
              {value[cell]}
            </Text>
          ) : cell === focusedCell ? (
            <CodeCursor />
          ) : null}
        </View>
      ))}
      <SheetTextInput
        allowFontScaling={false}
        aria-label="Verification code"
        autoCapitalize="none"
        autoComplete="one-time-code"
        autoCorrect={false}
        autoFocus={autoFocus}
        caretHidden
        editable={editable}
        keyboardType={keyboardType}
        onBlur={() => setFocused(false)}
        onChangeText={text => onChangeText?.(typedCode(text, cellCount, digitsOnly))}
        onFocus={() => setFocused(true)}
        onPressIn={({ nativeEvent }) => clearFrom(nativeEvent.locationX)}
        ref={textBox}
        style={styles.textBox}
        testID={testID}
        textContentType={textContentType}
        value={value}
        {...browserPress(clearFrom)}
      />
    </View>
  )
}

// react-native-web has no `onPressIn` on text boxes.
const browserPress = (onPressAt: (x: number) => void) =>
  Platform.OS === 'web'
    ? { onClick: ({ nativeEvent }: GestureResponderEvent) => onPressAt(nativeEvent.offsetX ?? 0) }
    : undefined

const CELL_SIZE = normalize(40)
const CELL_GAP = normalize(2)
const CELL_STEP = CELL_SIZE + 2 * CELL_GAP

const styles = StyleSheet.create({
  row: { alignSelf: 'center', flexDirection: 'row', flexShrink: 1, gap: 2 * CELL_GAP, maxWidth: '100%' },
  cell: {
    alignItems: 'center',
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1.5,
    // Eight cells are wider than most phones.
    flexShrink: 1,
    height: CELL_SIZE,
    justifyContent: 'center',
    width: CELL_SIZE,
  },
  focusedCell: { borderColor: colorPalette.cyan[900] },
  incorrectCell: { borderColor: colorPalette.error[900] },
  character: { fontSize: normalize(16), lineHeight: normalize(Platform.OS === 'android' ? 20 : 24) },
  focused: { color: colorPalette.cyan[900] },
  incorrect: { color: colorPalette.error[900] },
  textBox: {
    backgroundColor: 'transparent',
    color: 'transparent',
    // Small, so that the caret is always behind the text, whichever cell is pressed.
    fontSize: normalize(16),
    inset: 0,
    outlineWidth: 0,
    padding: 0,
    position: 'absolute',
  },
})
