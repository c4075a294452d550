import { useEffect, useId, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'

import { useOptionKeys } from '@/ui/fields/useOptionKeys'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type WheelProps = {
  label: string
  options: string[]
  index: number
  /** Called when another row has come to rest in the middle. */
  onSettle: (index: number) => void
  style?: ViewStyle
}

export const ROW_HEIGHT = normalize(40)
export const VISIBLE_ROWS = 5
const SETTLED_AFTER_MS = 120

/** A column of rows that turns by finger, mouse wheel, a press on a row, arrows and typed letters. */
export const Wheel = ({ label, options, index, onSettle, style }: WheelProps) => {
  const id = useId()
  const scroller = useRef<ScrollView>(null)
  const isPlaced = useRef(false)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)

  const turnTo = (row: number, animated: boolean) => scroller.current?.scrollTo({ y: row * ROW_HEIGHT, animated })

  useEffect(() => {
    if (isPlaced.current) turnTo(index, true)
  }, [index])
  useEffect(() => () => clearTimeout(settling.current), [])

  const settle = (row: number) => {
    clearTimeout(settling.current)
    if (row !== index) onSettle(row)
  }
  const keys = useOptionKeys({
    id,
    options: options.map(text => ({ label: text })),
    marked: index,
    onMark: settle,
  })

  return (
    <View aria-label={label} aria-valuetext={options[index]} role="spinbutton" style={[styles.wheel, style]} {...keys}>
      <ScrollView
        contentContainerStyle={styles.rows}
        decelerationRate="fast"
        focusable={false}
        nestedScrollEnabled
        onLayout={() => {
          turnTo(index, false)
          isPlaced.current = true
        }}
        onScroll={({ nativeEvent }) => {
          const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT)
          clearTimeout(settling.current)
          settling.current = setTimeout(() => settle(Math.min(options.length - 1, Math.max(0, row))), SETTLED_AFTER_MS)
        }}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        style={styles.scroller}
      >
        {options.map((text, row) => (
          <Pressable
            aria-selected={row === index}
            id={`${id}${row}`}
            key={text}
            onPress={() => settle(row)}
            role="option"
            style={styles.row}
            tabIndex={-1}
          >
            <Text numberOfLines={1} style={[styles.text, row === index && styles.chosen]}>
              {text}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  wheel: { borderRadius: 10, height: ROW_HEIGHT * VISIBLE_ROWS },
  // The browser snaps by these; phones by snapToInterval.
  scroller: { scrollSnapType: 'y mandatory' } as ViewStyle,
  rows: { paddingVertical: ROW_HEIGHT * Math.floor(VISIBLE_ROWS / 2) },
  row: { height: ROW_HEIGHT, justifyContent: 'center', scrollSnapAlign: 'center' } as ViewStyle,
  text: { color: colorPalette.black[500], fontSize: normalize(20), lineHeight: normalize(27), textAlign: 'center' },
  chosen: { color: colorPalette.black[900], fontWeight: '600' },
})
