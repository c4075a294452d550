/*
 * Shows a photo full screen behind a fixed frame and lets the user drag, pinch or press icons
 * until the frame holds the wanted part. Opening the photo yields its size, from which the
 * starting view is computed. Gestures then pass through one state update that relies on the
 * `cropView` functions, which keep the frame covered. The image on screen and the final cut both
 * derive from that same view, so they agree.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type GestureResponderEvent, Image, Modal, Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { cutPhoto, type OpenPhoto, openPhoto } from '@/platform/photoFile'
import { usePanAndZoom } from '@/platform/usePanAndZoom'
import { Button } from '@/ui/button/Button'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Icon } from '@/ui/icon/Icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui/theme'

import type { RunningCrop } from './cropPhoto'
import { type CropView, cutOfView, fillingScale, moveView, startingView, zoomView } from './cropView'
import { type Fingers, fingersOf } from './fingers'

/** Enough for devices with a higher pixel density than this one. */
const PIXELS_PER_UNIT = 3
/**
 * Zooming out uses the inverse, 1 / 1.25 = 0.8, so one press on each icon restores the scale
 * unless a limit was hit.
 */
const ZOOM_STEP = 1.25
const DIM = 'rgba(0, 0, 0, 0.6)'
/** Android 8 renders no box shadows. */
const hasShadows = Platform.OS !== 'android' || Platform.Version >= 28

type Opening = { width: number; height: number; borderRadius: number }

/** A border as wide as the screen is high, which begins at the opening's edge. */
const rimAround = ({ width, height, borderRadius }: Opening) => ({
  width: width + 2 * SCREEN_HEIGHT,
  height: height + 2 * SCREEN_HEIGHT,
  borderRadius: borderRadius + SCREEN_HEIGHT,
})

/**
 * Doesn't close itself: after an error it stays up with the failure text until the owner removes
 * it in answer to `finish` or `cancel`.
 */
export const PhotoCropper = ({ uri, width, height, circular, finish, cancel }: RunningCrop) => {
  const { top, bottom } = useSafeAreaInsets()
  const [photo, setPhoto] = useState<OpenPhoto>()
  const [view, setView] = useState<CropView>()
  const [hasFailed, setFailed] = useState(false)
  const [isCutting, setCutting] = useState(false)
  const frameArea = useRef<View>(null)
  const fingers = useRef<Fingers>(undefined)

  // Shrinks the requested size to the screen width and 70 % of its height, but doesn't enlarge it.
  // A request of 800 by 400 on a screen of 400 by 800 gets min(1, 0.5, 1.4) = 0.5 and becomes 400
  // by 200.
  const fit = Math.min(1, SCREEN_WIDTH / width, (SCREEN_HEIGHT * 0.7) / height)
  const frame = { width: width * fit, height: height * fit }
  const round = Math.min(frame.width, frame.height)
  // A circle changes what is drawn, not what is cut: `choose` still cuts the whole rectangular
  // frame.
  const opening = circular ? { width: round, height: round, borderRadius: round / 2 } : { ...frame, borderRadius: 0 }

  // An effect event sees the frame of the latest render, so the effect can depend on the address
  // alone and a changed frame doesn't open the photo again.
  const load = useEffectEvent((opened: OpenPhoto) => {
    setPhoto(opened)
    setView(startingView(opened, frame))
  })
  useEffect(() => {
    // Cleared on a new address or unmount, so a late result can't replace the state of a newer
    // photo.
    let isCurrent = true
    openPhoto(uri).then(
      opened => isCurrent && load(opened),
      (error: unknown) => {
        console.warn('A photo could not be opened:', error)
        if (isCurrent) setFailed(true)
      },
    )
    return () => {
      isCurrent = false
    }
  }, [uri])

  const closeTopOverlay = useClosedByBack(cancel)

  const change = (next: (view: CropView, photo: OpenPhoto) => CropView) => {
    // The updater form lets a drag and a pinch from one touch event build on each other; starting
    // from the rendered `view`, the second would discard the first. Input is ignored during the
    // cut, so the screen keeps showing the chosen part.
    if (photo && !isCutting) setView(before => before && next(before, photo))
  }
  const move = (right: number, down: number) => change((before, of) => moveView(before, right, down, of, frame))
  const zoom = (factor: number, at = { x: 0, y: 0 }) => change((before, of) => zoomView(before, factor, at, of, frame))
  usePanAndZoom(frameArea, { step: 12, factor: 1.1, move, zoom, isGlobal: true })

  const follow = (event: GestureResponderEvent) => {
    const now = fingersOf(event)
    const before = fingers.current
    fingers.current = now
    // A changed number of fingers moves their centre, not the photo.
    if (!before || before.count !== now.count) return
    move(now.x - before.x, now.y - before.y)
    // The ratio since the last event: fingers going from 100 to 110 units apart zoom by 1.1,
    // around the frame's centre as no point is passed.
    if (now.count > 1) zoom(now.apart / before.apart)
  }

  const choose = async () => {
    if (!photo || !view) return
    setCutting(true)
    try {
      // The output width follows the requested width, not the frame shrunk by `fit`: 345 units
      // give 345 * 3 = 1035 pixels.
      finish(await cutPhoto(photo, cutOfView(view, photo, frame), width * PIXELS_PER_UNIT))
    } catch (error) {
      console.warn('A photo could not be cropped:', error)
      setCutting(false)
      setFailed(true)
    }
  }

  // The image is laid out at this scale and then transformed by `view.scale / filling`, which is 1
  // at the start. The offsets place the photo's centre: with a width of 4000, `view.x` at 1500 and
  // a scale of 0.1, it lies (2000 - 1500) * 0.1 = 50 units right of the frame's centre.
  const filling = photo && fillingScale(photo, frame)
  return (
    <Modal
      animationType="fade"
      aria-label="Crop photo"
      onRequestClose={closeTopOverlay}
      statusBarTranslucent
      transparent
    >
      <LightStatusBar />
      <View style={styles.screen}>
        <Text h6_1 role="heading" style={[styles.title, { marginTop: top }]}>
          Move and scale
        </Text>
        <View
          onMoveShouldSetResponder={() => true}
          onResponderGrant={event => {
            fingers.current = fingersOf(event)
          }}
          onResponderMove={follow}
          onResponderRelease={() => {
            fingers.current = undefined
          }}
          onResponderTerminationRequest={() => false}
          onStartShouldSetResponder={() => true}
          style={styles.area}
        >
          {photo && view && filling ? (
            <Image
              accessibilityLabel="Photo to crop"
              role="img"
              source={{ uri: photo.uri }}
              style={{
                position: 'absolute',
                width: photo.width * filling,
                height: photo.height * filling,
                transform: [
                  { translateX: (photo.width / 2 - view.x) * view.scale },
                  { translateY: (photo.height / 2 - view.y) * view.scale },
                  { scale: view.scale / filling },
                ],
              }}
            />
          ) : null}
          <View pointerEvents="none" ref={frameArea} style={[styles.frame, frame]}>
            {photo && !hasFailed ? (
              <>
                {hasShadows ? null : <View style={[styles.rim, rimAround(opening)]} />}
                <View style={[styles.window, opening]} />
              </>
            ) : null}
          </View>
          {hasFailed ? (
            <Text body_1 role="alert" style={styles.failure}>
              This photo can't be cropped. Please choose another one.
            </Text>
          ) : photo ? null : (
            <LoadingSpinner color={colorPalette.white} />
          )}
        </View>
        <View style={[styles.foot, { paddingBottom: bottom + normalize(12) }]}>
          <Button onPress={cancel} style={styles.plain} text="Cancel" textStyle={styles.white} type="tertiary" />
          <View style={styles.zoom}>
            <Icon
              accessibilityLabel="Zoom out"
              color={colorPalette.white}
              name="MinusSquare"
              onPress={() => zoom(1 / ZOOM_STEP)}
              size={normalize(28)}
            />
            <Icon
              accessibilityLabel="Zoom in"
              color={colorPalette.white}
              name="AddSquare"
              onPress={() => zoom(ZOOM_STEP)}
              size={normalize(28)}
            />
          </View>
          <Button
            disabled={!photo || hasFailed}
            loader={isCutting}
            onPress={() => void choose()}
            text="Choose"
            type="primary"
          />
        </View>
      </View>
    </Modal>
  )
}

/**
 * The border of `rim` must equal what `rimAround` adds on each side, since borders lie inside the
 * box: at a screen height of 800, an opening of 300 gives a box of 1900, and two borders leave 300
 * clear.
 */
const styles = StyleSheet.create({
  // Keeps browsers from zooming the page.
  screen: { backgroundColor: 'black', flex: 1, touchAction: 'none' },
  title: { color: colorPalette.white, fontWeight: '600', paddingVertical: normalize(16), textAlign: 'center' },
  area: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  frame: { alignItems: 'center', justifyContent: 'center', position: 'absolute' },
  window: {
    borderColor: colorPalette.white,
    borderWidth: 1.5,
    // Dims everything outside the frame.
    boxShadow: `0 0 0 2000px ${DIM}`,
  },
  rim: { borderColor: DIM, borderWidth: SCREEN_HEIGHT, position: 'absolute' },
  failure: { color: colorPalette.white, maxWidth: normalize(260), textAlign: 'center' },
  foot: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    paddingTop: normalize(12),
  },
  plain: { backgroundColor: 'transparent' },
  white: { color: colorPalette.white },
  zoom: { flexDirection: 'row', gap: normalize(24) },
})
