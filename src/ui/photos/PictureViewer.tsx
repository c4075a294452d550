/*
 * Shows one picture at a time on a black screen, with zooming, panning, page turns and a downward
 * swipe to close. A touch is recorded on press, given one meaning once it has moved far enough,
 * and acted on at release; a touch without a meaning counts as a tap. Paging moves a strip shared
 * by the mounted pictures, while zoom and pan apply to the current one. Positions live in animated
 * values and refs, so following a finger needs no render.
 */
import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import {
  Animated,
  type GestureResponderEvent,
  Modal,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { usePanAndZoom } from '@/platform/usePanAndZoom'
import { Icon } from '@/ui/icon/Icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

import { type Fingers, fingersOf } from './fingers'

type PictureViewerProps = {
  pictures: string[]
  /** Index of the first picture. */
  start?: number
  onClose: () => void
}

type Look = { x: number; y: number; scale: number }
/**
 * `from` and `time` belong to the press, `last` to the latest event. `way` stays empty until the
 * finger passes `SLOP` or a second one joins, which is how `release` recognises a tap.
 */
type Touch = { from: Fingers; last: Fingers; time: number; way?: 'turn' | 'close' | 'move' }

const WHOLE: Look = { x: 0, y: 0, scale: 1 }
const LARGEST = 5
const DOUBLE_TAP_SCALE = 2.5
const DOUBLE_TAP_MS = 300
const FLICK_MS = 250
const SLOP = 8
const useNativeDriver = Platform.OS !== 'web'

const clamp = (value: number, reach: number) => Math.min(reach, Math.max(-reach, value))
const clampScale = (scale: number) => Math.min(LARGEST, Math.max(1, scale))

/** Full-screen pictures with paging and zoom; a swipe down closes them. */
export const PictureViewer = ({ pictures, start = 0, onClose }: PictureViewerProps) => {
  const { width, height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const [index, setIndex] = useState(start)
  const [strip] = useState(() => new Animated.Value(0))
  const [look] = useState(() => ({
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    scale: new Animated.Value(1),
  }))
  // The plain numbers behind `look`, readable at once for the next calculation. Dragging to close
  // changes `look.y` alone; that happens at scale 1, where the offset here is 0, so gliding back
  // to 0 brings both together again.
  const view = useRef(WHOLE)
  const touch = useRef<Touch>(undefined)
  const lastTap = useRef(0)
  const area = useRef<View>(null)
  // Touches are relative to the window, while wide windows show the app in a frame.
  const corner = useRef({ x: 0, y: 0 })

  const closeTopOverlay = useClosedByBack(onClose)

  const show = ({ x, y, scale }: Look) => {
    const size = clampScale(scale)
    // The offset may reach half of what the enlarged area exceeds the screen by: at a width of 400
    // and scale 2, 200 either way. At scale 1 the reach is 0, which centres the picture.
    view.current = { x: clamp(x, (width * (size - 1)) / 2), y: clamp(y, (height * (size - 1)) / 2), scale: size }
    look.x.setValue(view.current.x)
    look.y.setValue(view.current.y)
    look.scale.setValue(size)
  }
  /** Keeps the point `at` in place, relative to the centre. */
  const zoom = (factor: number, at = { x: 0, y: 0 }) => {
    const { x, y, scale } = view.current
    const next = clampScale(scale * factor)
    // Taken from the clamped scale, so at a limit it is 1 and the picture doesn't drift. Doubling
    // around a point 60 right of the centre gives x = 60 - 60 * 2 = -60: the point would land at
    // 120 and is brought back to 60.
    const change = next / scale
    show({ scale: next, x: at.x - (at.x - x) * change, y: at.y - (at.y - y) * change })
  }
  const fromMiddle = ({ x, y }: Fingers) => ({
    x: x - corner.current.x - width / 2,
    y: y - corner.current.y - height / 2,
  })
  const move = (right: number, down: number) =>
    show({ ...view.current, x: view.current.x + right, y: view.current.y + down })

  // An interrupted animation skips `then`, so a page turn stopped halfway doesn't change the
  // index.
  const glide = (value: Animated.Value, toValue: number, then?: () => void) =>
    Animated.timing(value, { toValue, duration: 200, useNativeDriver }).start(({ finished }) => finished && then?.())
  const turn = (by: number) => {
    // Without a neighbour on that side, or with 0, the strip slides back.
    if (!by || !pictures[index + by]) return glide(strip, 0)
    // Once the neighbour fills the screen, it becomes the current page and the strip returns to 0,
    // which puts it in the same place. The zoom is reset because `look` now applies to the new
    // picture.
    glide(strip, -by * width, () => {
      setIndex(index + by)
      strip.setValue(0)
      show(WHOLE)
    })
  }

  usePanAndZoom(area, {
    step: 12,
    factor: 1.1,
    isGlobal: true,
    zoom,
    // At scale 1 there is nothing to pan, so sideways input turns the page: moving right brings
    // the previous picture.
    move: (right, down) => {
      if (view.current.scale > 1) move(right, down)
      else if (right) turn(-Math.sign(right))
    },
  })

  const press = (event: GestureResponderEvent) => {
    const fingers = fingersOf(event)
    touch.current = { from: fingers, last: fingers, time: event.nativeEvent.timestamp }
  }
  const follow = (event: GestureResponderEvent) => {
    const { current } = touch
    if (!current) return
    const fingers = fingersOf(event)
    // Taken out before `last` is overwritten, as the steps below need the previous position.
    const { from, last } = current
    current.last = fingers
    // A changed number of fingers moves their centre, not the picture.
    if (last.count !== fingers.count) return
    const [right, down] = [fingers.x - from.x, fingers.y - from.y]
    if (fingers.count > 1) {
      // Also keeps a pinch from counting as a tap at release.
      current.way = 'move'
      zoom(fingers.apart / last.apart, fromMiddle(fingers))
    } else if (!current.way && Math.hypot(right, down) > SLOP) {
      // Decided once per touch, so a swipe that bends later doesn't switch between turning and
      // closing.
      if (view.current.scale > 1) current.way = 'move'
      else current.way = Math.abs(right) > Math.abs(down) ? 'turn' : 'close'
    }
    // Panning adds the step since the last event, whereas turning and closing set the whole
    // distance since the press.
    if (current.way === 'move') move(fingers.x - last.x, fingers.y - last.y)
    if (current.way === 'turn') strip.setValue(right)
    if (current.way === 'close') look.y.setValue(Math.max(0, down))
  }
  const release = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => {
    const { current } = touch
    touch.current = undefined
    if (!current) return
    const { from, last, way, time } = current
    const [right, down] = [last.x - from.x, last.y - from.y]
    const isFlick = timestamp - time < FLICK_MS
    // A quick swipe needs 30 units, a slow one a third of the width, or 130 on a screen of 390.
    // Swiping left gives a negative distance and thus the next picture.
    if (way === 'turn') turn(Math.abs(right) > (isFlick ? 30 : width / 3) ? -Math.sign(right) : 0)
    if (way === 'close') {
      if (down > (isFlick ? 50 : height / 5)) onClose()
      else glide(look.y, 0)
    }
    if (way) return
    const isSecond = timestamp - lastTap.current < DOUBLE_TAP_MS
    // Reset after a double tap, so a third tap starts a new pair.
    lastTap.current = isSecond ? 0 : timestamp
    // Dividing by the largest scale returns to 1 from any zoom, since the result is clamped: 2.5 /
    // 5 = 0.5 becomes 1.
    if (isSecond) zoom(view.current.scale > 1 ? 1 / LARGEST : DOUBLE_TAP_SCALE, fromMiddle(from))
  }

  return (
    <Modal
      animationType="fade"
      aria-label="Pictures"
      onRequestClose={closeTopOverlay}
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      transparent
    >
      <LightStatusBar />
      <View style={styles.screen}>
        <View
          onLayout={() =>
            area.current?.measureInWindow((x, y) => {
              corner.current = { x, y }
            })
          }
          onMoveShouldSetResponder={() => true}
          onResponderGrant={press}
          onResponderMove={follow}
          onResponderRelease={release}
          onResponderTerminationRequest={() => false}
          onStartShouldSetResponder={() => true}
          ref={area}
          style={styles.area}
        >
          {/* The adjacent pictures are mounted to preload them. */}
          {[index - 1, index, index + 1].map(position => {
            const picture = pictures[position]
            if (!picture) return null
            const isShown = position === index
            // Neighbours sit one screen width to either side and follow the strip, but not the
            // zoom.
            const place = { translateX: Animated.add(strip, (position - index) * width) }
            const own = isShown ? [{ translateX: look.x }, { translateY: look.y }, { scale: look.scale }] : []
            return (
              <Animated.View
                aria-hidden={!isShown}
                key={position}
                // Keeps browsers from dragging the picture.
                pointerEvents="none"
                style={[StyleSheet.absoluteFill, { transform: [place, ...own] }]}
              >
                <Image
                  accessibilityLabel={`Picture ${position + 1}`}
                  contentFit="contain"
                  source={{ uri: picture }}
                  style={styles.picture}
                />
              </Animated.View>
            )
          })}
        </View>
        <View pointerEvents="box-none" style={[styles.foot, { bottom: insets.bottom + 24 }]}>
          <Icon
            accessibilityLabel="Previous picture"
            color={colorPalette.white}
            name="ArrowLeft"
            onPress={() => turn(-1)}
            style={index === 0 && styles.atEnd}
          />
          <Text aria-live="polite" style={styles.count}>{`${index + 1}/${pictures.length}`}</Text>
          <Icon
            accessibilityLabel="Next picture"
            color={colorPalette.white}
            name="ArrowRight"
            onPress={() => turn(1)}
            style={index === pictures.length - 1 && styles.atEnd}
          />
        </View>
        <View style={[styles.close, { top: insets.top + 16 }]}>
          <Icon accessibilityLabel="Close" color={colorPalette.white} name="Close" onPress={onClose} size={30} />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  // Keeps browsers from zooming the page.
  screen: { backgroundColor: 'black', flex: 1, touchAction: 'none', userSelect: 'none' },
  area: { flex: 1, overflow: 'hidden' },
  picture: { height: '100%', width: '100%' },
  foot: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 24,
    position: 'absolute',
    right: 24,
  },
  count: { color: colorPalette.white, fontWeight: '700' },
  atEnd: { opacity: 0.3 },
  close: { position: 'absolute', right: 16 },
})
