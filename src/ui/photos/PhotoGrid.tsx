/*
 * Lists photos in a three-column grid on a sliding panel and reports the one pressed. The panel
 * fills its parent and is pushed down by an animated offset: 0 when expanded, a distance derived
 * from the measured height when collapsed. Dragging the heading, or ending a touch high enough in
 * the grid, settles it in one of the two positions. The choice itself is held by the parent.
 */
import tickWhite from '@assets/marks/TickWhite.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { FlashList } from '@/platform/longList'
import type { Photo } from '@/platform/photos'
import { screenHeight, screenWidth } from '@/services/utils/device'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  photos: Photo[]
  chosenId?: string
  onChoose: (photo: Photo) => void
  /** Called by a press on the heading. */
  onOpenGallery: () => void
}

/** Height of the collapsed panel. */
export const LOW_HEIGHT = screenHeight * 0.4
/** A touch that ends more than this above the window's bottom expands the panel. */
const PULLED_UP = 450
/**
 * Vertical speed in units per millisecond above which the direction of a drag decides, not its
 * distance.
 */
const FLICK = 0.5

/** A panel with two positions: collapsed below the preview, or expanded over it. */
export const PhotoGrid = ({ photos, chosenId, onChoose, onOpenGallery }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const [height, setHeight] = useState(0)
  const [isHigh, setHigh] = useState(false)
  const [shift] = useState(() => new Animated.Value(0))
  // Offset of the collapsed panel: a height of 800 with 320 left visible gives 480. That part lies
  // below the visible area, so the list gets the same amount as extra bottom padding; without it,
  // the last rows couldn't be scrolled into view.
  const lowShift = Math.max(0, height - LOW_HEIGHT)

  const rest = (high: boolean) => {
    setHigh(high)
    Animated.spring(shift, { bounciness: 0, speed: 16, toValue: high ? 0 : lowShift, useNativeDriver: false }).start()
  }

  // Created on each render, so that the handlers see the current `isHigh` and `lowShift`.
  const drag = PanResponder.create({
    // Smaller movements stay with the heading, which can then still be pressed.
    onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 6,
    onPanResponderMove: (_, { dy }) => {
      shift.setValue(Math.min(lowShift, Math.max(0, (isHigh ? 0 : lowShift) + dy)))
    },
    onPanResponderRelease: (_, { dy, vy }) => {
      const isFlick = Math.abs(vy) > FLICK
      // A negative speed points upwards and expands. Otherwise the nearer position wins: with a
      // `lowShift` of 480, dragging the collapsed panel up by 250 leaves 230, which is below 240,
      // so it expands.
      rest(isFlick ? vy < 0 : (isHigh ? 0 : lowShift) + dy < lowShift / 2)
    },
    onPanResponderTerminate: () => rest(isHigh),
  })

  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => {
        setHeight(layout.height)
        // Uses the new layout directly, since the `height` state changes with the next render. An
        // expanded panel stays at 0 whatever its height.
        if (!isHigh) shift.setValue(Math.max(0, layout.height - LOW_HEIGHT))
      }}
      style={[styles.panel, { transform: [{ translateY: shift }] }]}
    >
      <View {...drag.panHandlers} style={styles.handle}>
        <Pressable onPress={onOpenGallery} role="button" style={styles.heading}>
          <Text style={styles.headingText}>Recent Photos</Text>
          <Icon color={colorPalette.cyan[900]} name="ArrowDown" size={normalize(24)} />
        </Pressable>
      </View>
      <View
        onTouchEnd={({ nativeEvent }) => {
          const [finger] = nativeEvent.changedTouches
          // On a screen 800 high, the finger has to leave above 350. Listening to the touch end
          // doesn't claim the gesture, so the list still scrolls and its cells can be pressed.
          if (!isHigh && finger && finger.pageY < screenHeight - PULLED_UP) rest(true)
        }}
        role="radiogroup"
        style={styles.grid}
      >
        <FlashList
          contentContainerStyle={{ paddingBottom: bottom + 20 + (isHigh ? 0 : lowShift), paddingLeft: MARGIN }}
          data={photos}
          extraData={chosenId}
          keyExtractor={({ uri }) => uri}
          numColumns={3}
          renderItem={({ item, index }) => {
            // The list receives `chosenId` as `extraData`, as a new choice leaves `photos`
            // unchanged and wouldn't update the cells otherwise.
            const isChosen = item.id === chosenId
            return (
              <Pressable
                aria-checked={isChosen}
                aria-label={`Photo ${index + 1}`}
                onPress={() => onChoose(item)}
                role="radio"
                style={styles.cell}
              >
                <Image recyclingKey={item.uri} source={{ uri: item.uri }} style={styles.photo} />
                {isChosen ? (
                  <View style={styles.chosen}>
                    <Image source={tickWhite} style={styles.tick} />
                  </View>
                ) : null}
              </Pressable>
            )
          }}
          showsVerticalScrollIndicator={false}
        />
      </View>
    </Animated.View>
  )
}

const GAP = normalize(12)
const MARGIN = normalize(16)
/**
 * Rounded down so that three cells, two gaps and both margins fit: a width of 375 with margins of
 * 16 and gaps of 12 gives 319 / 3, hence 106.
 */
const SIZE = Math.floor((screenWidth - 2 * MARGIN - 2 * GAP) / 3)

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: colorPalette.white },
  handle: { cursor: 'pointer', touchAction: 'none' },
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(6),
    height: normalize(54),
    paddingHorizontal: MARGIN,
  },
  headingText: { color: colorPalette.cyan[900], fontSize: normalize(16), fontWeight: '700' },
  grid: { flex: 1 },
  cell: { height: SIZE, marginBottom: GAP, width: SIZE },
  photo: { backgroundColor: colorPalette.black[200], borderRadius: 15, height: SIZE, width: SIZE },
  chosen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(1, 154, 167, 0.7)',
    borderRadius: 15,
    justifyContent: 'center',
  },
  tick: { height: normalize(32), width: normalize(32) },
})
