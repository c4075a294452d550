import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'

import { onPressStart } from '@/platform/pressStart'
import { useOptionKeys } from '@/ui/fields/useOptionKeys'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type WheelProps = {
  label: string
  options: string[]
  index: number
  /** Called when the wheel settles on another row, and for every pressed row. */
  onSettle: (index: number) => void
  rowHeight?: number
  /** An odd number. */
  visibleRows?: number
  /** Scales and fades the rows by their distance from the middle. */
  hasLens?: boolean
  textStyle?: StyleProp<TextStyle>
  chosenStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

export const ROW_HEIGHT = normalize(40)
export const VISIBLE_ROWS = 5
const SETTLED_AFTER_MS = 120
/** A busy device can pause the animation towards a chosen row for longer. */
const ARRIVED_AFTER_MS = 1000

/** Also turns by arrow keys and typed letters. */
export const Wheel = ({
  label,
  options,
  index,
  onSettle,
  rowHeight = ROW_HEIGHT,
  visibleRows = VISIBLE_ROWS,
  hasLens = false,
  textStyle,
  chosenStyle,
  style,
}: WheelProps) => {
  const id = useId()
  const scroller = useRef<ScrollView>(null)
  const [place] = useState(() => new Animated.Value(index * rowHeight))
  // The row in the middle while the wheel turns.
  const [passingRow, setPassingRow] = useState<number>()
  const isPlaced = useRef(false)
  const rowInView = useRef(index)
  // An animation turns the wheel to a row chosen by keys or a press.
  const isArriving = useRef(false)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)

  const snapTo = (row: number, animated: boolean) => scroller.current?.scrollTo({ y: row * rowHeight, animated })

  const snapToIndex = useEffectEvent(() => {
    if (!isPlaced.current) return
    isArriving.current = rowInView.current !== index
    snapTo(index, true)
  })
  useEffect(() => snapToIndex(), [index])
  useEffect(() => () => clearTimeout(settling.current), [])

  const settleAndFire = (row: number) => {
    clearTimeout(settling.current)
    setPassingRow(undefined)
    if (row !== index) onSettle(row)
  }
  /** Reports a press on the middle row too. */
  const handlePressRow = (row: number) => {
    if (row === index) onSettle(row)
    else settleAndFire(row)
  }
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.round(event.nativeEvent.contentOffset.y / rowHeight)
    const nearest = Math.min(options.length - 1, Math.max(0, row))
    rowInView.current = nearest
    if (nearest === index) isArriving.current = false
    setPassingRow(nearest)
    clearTimeout(settling.current)
    const pause = isArriving.current ? ARRIVED_AFTER_MS : SETTLED_AFTER_MS
    settling.current = setTimeout(() => settleAndFire(nearest), pause)
  }
  const settleAtPress = useEffectEvent(() => {
    if (isHeld.current || isArriving.current || passingRow === undefined) return
    snapTo(passingRow, true)
    settleAndFire(passingRow)
  })
  // "Save" can be pressed while the wheel still turns. Delayed, because a press on the wheel itself turns it further.
  useEffect(() => onPressStart(() => setTimeout(settleAtPress)), [])

  const keys = useOptionKeys({
    id,
    options: options.map(text => ({ label: text })),
    marked: index,
    onMark: settleAndFire,
  })

  // VoiceOver turns the wheel by swipes; TalkBack reads its rows.
  const voiceOver: ViewProps = {
    accessible: true,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    // A `role` would override it.
    role: undefined,
    accessibilityRole: 'adjustable',
    onAccessibilityAction: ({ nativeEvent }) => {
      const row = index + (nativeEvent.actionName === 'increment' ? 1 : -1)
      if (options[row] !== undefined) settleAndFire(row)
    },
  }

  const middle = passingRow ?? index
  // The first frame has only the rows in view, with the others' height as padding.
  const isWhole = useDeferredValue(true, false)
  const first = isWhole ? 0 : Math.max(0, index - visibleRows)
  const shown = options.slice(first, isWhole ? undefined : index + visibleRows)
  const margin = rowHeight * Math.floor(visibleRows / 2)

  return (
    <View
      aria-label={label}
      aria-valuetext={options[index]}
      onTouchCancel={() => (isHeld.current = false)}
      onTouchEnd={() => (isHeld.current = false)}
      onTouchStart={() => {
        isHeld.current = true
        isArriving.current = false
      }}
      role="spinbutton"
      style={[styles.wheel, { height: rowHeight * visibleRows }, style]}
      {...keys}
      {...(Platform.OS === 'ios' && voiceOver)}
    >
      <Animated.ScrollView
        contentContainerStyle={{
          paddingTop: margin + first * rowHeight,
          paddingBottom: margin + (options.length - first - shown.length) * rowHeight,
        }}
        decelerationRate="fast"
        focusable={false}
        nestedScrollEnabled
        onLayout={() => {
          snapTo(index, false)
          isPlaced.current = true
        }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: place } } }], {
          listener: follow,
          useNativeDriver: Platform.OS !== 'web',
        })}
        ref={scroller}
        role="group"
        scrollEnabled={options.length > 1}
        scrollEventThrottle={16}
        // Otherwise a press on an iPhone's status bar could choose the first row.
        scrollsToTop={false}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        style={styles.scroller}
      >
        {shown.map((text, position) => {
          const row = first + position
          return (
            <Pressable
              aria-selected={row === index}
              id={`${id}${row}`}
              key={text}
              onPress={() => handlePressRow(row)}
              role="option"
              style={[styles.row, { height: rowHeight }]}
              tabIndex={-1}
            >
              <Lens distance={hasLens ? Animated.subtract(row * rowHeight, place) : undefined} rowHeight={rowHeight}>
                <Text
                  numberOfLines={1}
                  style={[
                    styles.text,
                    !hasLens && Math.abs(row - middle) > 1 && styles.far,
                    textStyle,
                    row === middle && [styles.chosen, chosenStyle],
                  ]}
                >
                  {text}
                </Text>
              </Lens>
            </Pressable>
          )
        })}
      </Animated.ScrollView>
    </View>
  )
}

type LensProps = { distance?: Animated.AnimatedSubtraction<number>; rowHeight: number; children: ReactNode }

const Lens = ({ distance, rowHeight, children }: LensProps) => {
  if (!distance) return children
  const by = (outputRange: number[]) =>
    distance.interpolate({
      inputRange: [-2 * rowHeight, -rowHeight, 0, rowHeight, 2 * rowHeight],
      outputRange,
      extrapolate: 'clamp',
    })
  const scale = by([0.85, 0.95, 1.4, 0.95, 0.85])
  return (
    <Animated.View style={{ opacity: by([0.4, 0.7, 1, 0.7, 0.4]), transform: [{ scale }] }}>{children}</Animated.View>
  )
}

const styles = StyleSheet.create({
  wheel: { borderRadius: 10 },
  // Snapping in the browser, where snapToInterval has no effect.
  scroller: { scrollSnapType: 'y mandatory' },
  row: { justifyContent: 'center', scrollSnapAlign: 'center' },
  text: { color: colorPalette.black[500], fontSize: normalize(20), lineHeight: normalize(27), textAlign: 'center' },
  far: { opacity: 0.55 },
  chosen: { color: colorPalette.black[900], fontWeight: '700' },
})
