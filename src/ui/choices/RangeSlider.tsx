import { useRef, useState } from 'react'
import { type GestureResponderEvent, Platform, Pressable, StyleSheet, View } from 'react-native'

import { DragArea } from '@/platform/drag'
import { colorPalette } from '@/ui/theme/colorPalette'

import { nearestStop, type SliderScale, stopAfter } from './sliderStops'

type RangeSliderProps = SliderScale & {
  /** One or two thumbs. */
  values: number[]
  /** Names of the thumbs for screen readers. */
  labels: string[]
  /** A value's text for screen readers. */
  textOf?: (value: number) => string
  /** Heights in percent of the histogram above the track. */
  bars?: number[]
  /** Called at each stop during a drag. */
  onChange: (values: number[]) => void
  /** The caller disables scrolling from here until the end of the drag. */
  onDragStart?: () => void
  onDragEnd?: () => void
}

const TOUCH = 44
const DISC = 20

export const RangeSlider = ({
  values,
  labels,
  textOf = String,
  bars = [],
  onChange,
  onDragStart,
  onDragEnd,
  ...scale
}: RangeSliderProps) => {
  const { minimum, maximum } = scale
  const [own, setOwn] = useState(values)
  const [given, setGiven] = useState(values)
  const [active, setActive] = useState<number>()
  const [width, setWidth] = useState(0)
  const start = useRef(0)

  // A late update of `values` must not move a thumb that is being dragged.
  if (active === undefined && given.join() !== values.join()) {
    setGiven(values)
    setOwn(values)
  }

  const span = maximum - minimum || 1
  const shareOf = (value: number) => Math.min(1, Math.max(0, (value - minimum) / span))
  const low = own.length > 1 ? shareOf(own[0] ?? minimum) : 0
  const high = shareOf(own.at(-1) ?? maximum)

  const moveTo = (index: number, wanted: number) => {
    const stop = nearestStop(wanted, scale, own[index - 1], own[index + 1])
    if (stop === undefined || stop === own[index]) return
    const next = own.with(index, stop)
    setOwn(next)
    onChange(next)
  }
  const moveBy = (index: number, steps: number) => moveTo(index, stopAfter(own[index] ?? minimum, steps, scale))

  const pressTrack = ({ nativeEvent }: GestureResponderEvent) => {
    // Browsers report the position as `offsetX`.
    const { locationX, offsetX = locationX } = nativeEvent
    const wanted = minimum + ((offsetX - DISC / 2) / (width || 1)) * span
    const [first = minimum, last = first] = own
    moveTo(own.length > 1 && Math.abs(last - wanted) <= Math.abs(first - wanted) ? 1 : 0, wanted)
  }

  return (
    <View style={styles.slider}>
      {bars.length ? (
        <View aria-hidden style={styles.bars}>
          {bars.map((height, index) => (
            <View key={index} style={[styles.bar, { height: `${height}%` }]} />
          ))}
        </View>
      ) : null}
      <View style={styles.field}>
        <View style={styles.track} />
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.lane}>
          <View
            style={[
              styles.track,
              styles.chosen,
              { left: own.length > 1 ? `${low * 100}%` : -DISC / 2, right: `${(1 - high) * 100}%` },
            ]}
          />
          <Pressable accessible={false} aria-hidden onPress={pressTrack} style={styles.press} tabIndex={-1} />
          {own.map((value, index) => (
            <DragArea
              key={index}
              accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
              // On iOS `role="slider"` isn't adjustable.
              accessibilityRole="adjustable"
              accessible
              aria-label={labels[index]}
              // Phones only accept integers; the text gives the exact value.
              aria-valuemax={Math.round(maximum)}
              aria-valuemin={Math.round(minimum)}
              aria-valuenow={Math.round(value)}
              aria-valuetext={textOf(value)}
              onAccessibilityAction={({ nativeEvent }) =>
                moveBy(index, nativeEvent.actionName === 'increment' ? 1 : -1)
              }
              onEnd={() => {
                setActive(undefined)
                onDragEnd?.()
              }}
              onMove={way => moveTo(index, start.current + (way / (width || 1)) * span)}
              onStart={() => {
                start.current = value
                setActive(index)
                onDragStart?.()
              }}
              style={[
                styles.thumb,
                { left: `${shareOf(value) * 100}%` },
                // When both thumbs are at the right end, only the lower one can move, so it is on top.
                index === 0 && low > 0.5 && styles.above,
              ]}
              {...keysOf(steps => {
                if (Math.abs(steps) === Infinity) moveTo(index, steps > 0 ? maximum : minimum)
                else moveBy(index, steps)
              })}
            >
              <View style={[styles.disc, active === index && styles.held]} />
            </DragArea>
          ))}
        </View>
      </View>
    </View>
  )
}

const stepsOf: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 5,
  PageDown: -5,
  Home: -Infinity,
  End: Infinity,
}

const keysOf = (move: (steps: number) => void) =>
  Platform.OS === 'web' && {
    tabIndex: 0 as const,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const steps = stepsOf[event.key]
      if (!steps) return
      event.preventDefault()
      move(steps)
    },
  }

const TRACK = 4

const styles = StyleSheet.create({
  // Android's back gesture takes touches within 30 of the screen's edge; the page's own margin is about half of that.
  slider: { marginHorizontal: Platform.OS === 'android' ? 18 : 0 },
  bars: { alignItems: 'flex-end', flexDirection: 'row', gap: 2, height: 70, marginBottom: -TOUCH / 2 },
  bar: { backgroundColor: colorPalette.black[300], borderTopLeftRadius: 2, borderTopRightRadius: 2, flex: 1 },
  field: { height: TOUCH },
  // The range of the thumbs' centres, so that the discs align with both ends of the track.
  lane: { bottom: 0, left: DISC / 2, position: 'absolute', right: DISC / 2, top: 0 },
  press: { bottom: 0, left: -DISC / 2, position: 'absolute', right: -DISC / 2, top: 0 },
  track: {
    backgroundColor: colorPalette.black[300],
    borderRadius: TRACK / 2,
    height: TRACK,
    left: 0,
    position: 'absolute',
    right: 0,
    top: (TOUCH - TRACK) / 2,
  },
  chosen: { backgroundColor: colorPalette.cyan[900] },
  thumb: {
    alignItems: 'center',
    // Shapes the focus ring.
    borderRadius: TOUCH / 2,
    height: TOUCH,
    justifyContent: 'center',
    marginLeft: -TOUCH / 2,
    position: 'absolute',
    width: TOUCH,
  },
  above: { zIndex: 1 },
  disc: { backgroundColor: colorPalette.cyan[900], borderRadius: 14, height: DISC, width: DISC },
  held: { boxShadow: '0 0 0 8px rgba(1, 154, 167, 0.25)', height: 28, width: 28 },
})
