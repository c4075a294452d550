import { useState } from 'react'
import { type ColorValue, type DimensionValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

import { Wheel } from './Wheel'

type WheelPickerProps<Value> = {
  /** Labels must be unique. */
  data: { label: string; value: Value }[]
  /** The initial entry; a new value moves the wheel without calling `onValueChange`. */
  selectedValue?: Value
  onValueChange?: (value: Value, index: number) => void
  visibleCount?: number
  itemHeight?: number
  containerWidth?: DimensionValue
  itemTextStyle?: StyleProp<TextStyle>
  selectedItemTextStyle?: StyleProp<TextStyle>
  separatorColor?: ColorValue
  backgroundColor?: ColorValue
  /** Name for screen readers. */
  label?: string
}

export const WheelPicker = <Value,>({
  data,
  selectedValue,
  onValueChange,
  visibleCount = 5,
  itemHeight = 35,
  containerWidth = '100%',
  itemTextStyle,
  selectedItemTextStyle,
  separatorColor = colorPalette.black[300],
  backgroundColor,
  label = 'Choice',
}: WheelPickerProps<Value>) => {
  const wanted = Math.max(
    0,
    data.findIndex(({ value }) => value === selectedValue),
  )
  const shown = `${wanted} ${data.length}`
  const [given, setGiven] = useState(shown)
  const [chosen, setChosen] = useState(wanted)
  const [reported, setReported] = useState<number>()
  if (given !== shown) {
    setGiven(shown)
    setChosen(wanted)
    setReported(undefined)
  }

  // An odd number, so that one row is in the middle.
  const rows = Math.max(3, visibleCount + (visibleCount % 2 ? 0 : 1))
  const area = { backgroundColor, height: rows * itemHeight, width: containerWidth }
  if (!data.length) {
    return (
      <View style={[styles.empty, area]}>
        <Text body_1>No items</Text>
      </View>
    )
  }

  const choose = (index: number) => {
    const entry = data[index]
    if (!entry) return
    setChosen(index)
    setReported(index)
    if (index !== reported) onValueChange?.(entry.value, index)
  }
  const band = { borderColor: separatorColor, height: itemHeight, top: Math.floor(rows / 2) * itemHeight }
  return (
    <View style={area}>
      <View style={[styles.band, band]} />
      <Wheel
        chosenStyle={selectedItemTextStyle}
        hasLens
        index={chosen}
        label={label}
        onSettle={choose}
        options={data.map(entry => entry.label)}
        rowHeight={itemHeight}
        textStyle={[styles.text, itemTextStyle]}
        visibleRows={rows}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center' },
  band: {
    backgroundColor: colorPalette.navyBlue[200],
    borderBottomWidth: 1,
    borderRadius: 8,
    borderTopWidth: 1,
    left: '15%',
    pointerEvents: 'none',
    position: 'absolute',
    width: '70%',
  },
  text: { fontSize: 16, lineHeight: 22 },
})
