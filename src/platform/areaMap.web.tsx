import {
  createContext,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  use,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'

import type { AreaMapProps, AreaMapRef, MapMarkerProps } from './areaMapTypes'
import { MapPin } from './browser/mapPin'
import { TILE, tilePicture } from './browser/mapTile'
import { type Camera, cameraOn, placeOf, pulled, regionHolding, regionInView, zoomed } from './mapCamera'
import { usePanAndZoom } from './usePanAndZoom'

export type { AreaMapRef, MapPoint, MapRegion } from './areaMapTypes'

const SLOP = 5
/** The scale at which a tile has its natural size. */
const TILE_SCALE = 12_000

const CameraContext = createContext<Camera>({ latitude: 0, longitude: 0, scale: 1 })

/**
 * Interactive map with custom markers. Fills its parent by default. Google's maps need a key in the browser, so this map
 * has invented streets; positions and distances are correct.
 */
export const AreaMap = ({
  ref,
  region,
  outline = [],
  onPress,
  onMoved,
  isInPage = false,
  style,
  children,
}: AreaMapProps) => {
  const box = useRef<HTMLDivElement>(null)
  const layer = useRef<HTMLDivElement>(null)
  const pointers = useRef(new Map<number, { x: number; y: number }>())
  const drag = useRef({ x: 0, y: 0, isOn: false })
  const [camera, setCamera] = useState<Camera>()
  // Two pointers can move the map twice before a re-render.
  const latest = useRef<Camera>(undefined)
  const sizeOf = () => ({ width: box.current?.clientWidth || 1, height: box.current?.clientHeight || 1 })
  const moveCamera = (next: Camera) => {
    latest.current = next
    setCamera(next)
  }

  const moveByHand = (next: Camera) => {
    moveCamera(next)
    onMoved?.(regionInView(next, sizeOf()))
  }

  useImperativeHandle(
    ref,
    (): AreaMapRef => ({
      fit: (points, margins) => {
        if (points.length) moveCamera(cameraOn(regionHolding(points), sizeOf(), margins))
      },
    }),
  )
  const given = region && JSON.stringify(region)
  const showGiven = useEffectEvent(() => {
    if (region) moveCamera(cameraOn(region, sizeOf()))
  })
  useLayoutEffect(() => showGiven(), [given])

  /** `at` is the point that stays in place, in pixels from the map's centre. */
  const zoom = (factor: number, at = { x: 0, y: 0 }) => {
    if (latest.current) moveByHand(zoomed(latest.current, factor, at.x, at.y))
  }
  const moveBy = (right: number, down: number) => {
    if (latest.current) moveByHand(pulled(latest.current, right, down))
  }

  usePanAndZoom(box, { step: 60, factor: 1.5, move: moveBy, zoom, isInPage })

  const press = ({ pointerId, clientX: x, clientY: y }: PointerEvent) => {
    pointers.current.set(pointerId, { x, y })
    if (pointers.current.size === 1) drag.current = { x, y, isOn: false }
  }
  const follow = (event: PointerEvent) => {
    const { pointerId, clientX: x, clientY: y } = event
    const before = pointers.current.get(pointerId)
    if (!before) return
    const [other] = [...pointers.current].filter(([id]) => id !== pointerId)
    pointers.current.set(pointerId, { x, y })
    if (other) {
      const [, { x: otherX, y: otherY }] = other
      const apart = Math.hypot(before.x - otherX, before.y - otherY) || 1
      drag.current.isOn = true
      const { left, top, width, height } = box.current!.getBoundingClientRect()
      const at = { x: (x + otherX - width) / 2 - left, y: (y + otherY - height) / 2 - top }
      zoom(Math.hypot(x - otherX, y - otherY) / apart, at)
      drag.current = { x, y, isOn: true }
      return
    }
    const [right, down] = [x - drag.current.x, y - drag.current.y]
    if (!drag.current.isOn && Math.hypot(right, down) < SLOP) return
    // Captured only once dragging: an earlier capture would redirect a marker's click to the map.
    if (!drag.current.isOn) box.current?.setPointerCapture(pointerId)
    drag.current.isOn = true
    // While dragging, one transform moves all markers; they are positioned on release.
    if (layer.current) layer.current.style.transform = `translate(${right}px, ${down}px)`
  }
  const release = ({ pointerId, clientX, clientY }: PointerEvent) => {
    if (!pointers.current.delete(pointerId) || !drag.current.isOn) return
    if (layer.current) layer.current.style.transform = ''
    const [right, down] = [clientX - drag.current.x, clientY - drag.current.y]
    const [left] = pointers.current.values()
    if (left) drag.current = { ...left, isOn: true }
    if (right || down) moveBy(right, down)
  }
  // Tiles return to their natural size each time the scale doubles.
  const level = camera ? Math.log2(camera.scale / TILE_SCALE) : 0
  const size = TILE * 2 ** (level - Math.round(level))
  const origin = camera && placeOf(camera, { latitude: 0, longitude: 0 })
  return (
    <View style={[styles.map, style ?? StyleSheet.absoluteFill]}>
      <div
        aria-label="Map"
        onClick={() => {
          if (!drag.current.isOn) onPress?.()
        }}
        onPointerCancel={release}
        onPointerDown={press}
        onPointerMove={follow}
        onPointerUp={release}
        ref={box}
        role="region"
        style={{ position: 'absolute', inset: 0, touchAction: isInPage ? 'pan-y' : 'none', userSelect: 'none' }}
        tabIndex={0}
      >
        <div ref={layer} style={{ position: 'absolute', left: '50%', top: '50%', zIndex: 0 }}>
          <div
            style={{
              position: 'absolute',
              zIndex: -2,
              // Wide enough to be dragged across the map.
              inset: -2000,
              backgroundImage: tilePicture,
              backgroundPosition: `${((origin?.x ?? 0) + 2000) % size}px ${((origin?.y ?? 0) + 2000) % size}px`,
              backgroundSize: size,
            }}
          />
          {camera ? (
            <>
              {outline.length ? (
                <svg aria-hidden height="1" style={{ position: 'absolute', overflow: 'visible', zIndex: -2 }} width="1">
                  <polygon
                    fill="rgba(0, 0, 0, 0.1)"
                    points={outline.map(point => Object.values(placeOf(camera, point)).join()).join(' ')}
                    stroke="rgba(0, 0, 0, 0.5)"
                  />
                </svg>
              ) : null}
              <CameraContext value={camera}>{children}</CameraContext>
            </>
          ) : null}
        </div>
      </div>
    </View>
  )
}

export const MapMarker = ({ latitude, longitude, title, onPress, children }: MapMarkerProps) => {
  const { x, y } = placeOf(use(CameraContext), { latitude, longitude })
  const press = (event: MouseEvent | KeyboardEvent) => {
    event.stopPropagation()
    onPress?.()
  }
  return (
    // Positioned without a transform, whose stacking context would put a marker's wide touch area above its neighbours.
    <div
      style={{
        position: 'absolute',
        left: x,
        top: y,
        display: 'flex',
        alignItems: 'flex-end',
        justifyContent: 'center',
        width: 0,
        height: 0,
      }}
    >
      <div
        aria-label={title}
        onClick={press}
        onKeyDown={event => {
          if (event.key !== 'Enter' && event.key !== ' ') return
          event.preventDefault()
          press(event)
        }}
        role={onPress ? 'button' : title ? 'img' : undefined}
        style={{ position: 'relative', cursor: onPress && 'pointer', flexShrink: 0, width: 'max-content' }}
        tabIndex={onPress && 0}
      >
        {children ?? <MapPin title={title} />}
      </div>
    </div>
  )
}

const styles = StyleSheet.create({ map: { backgroundColor: '#f3f1ec', overflow: 'hidden' } })
