import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import MapView, { Marker, Polygon, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps'

import type { AreaMapProps, MapMarkerProps } from './areaMapTypes'
import { settings } from './settings'

export type { AreaMapRef, MapPoint, MapRegion } from './areaMapTypes'

/** Interactive map with custom markers. Fills its parent by default. */
export const AreaMap = ({ ref, region, outline = [], onPress, onMoved, style, children }: AreaMapProps) => {
  const map = useRef<MapView>(null)
  // Apple's maps never report `isGesture`: a touch since the last programmatic move stands in for it.
  const isTouched = useRef(false)
  const isReady = useRef(false)
  const fitWhenReady = useRef<() => void>(undefined)
  useImperativeHandle(ref, () => ({
    fit: (points, edgePadding) => {
      const fit = () => {
        isTouched.current = false
        if (points.length) map.current?.fitToCoordinates(points, { animated: true, edgePadding })
      }
      // Android ignores a fit before the map is ready.
      if (isReady.current) fit()
      else fitWhenReady.current = fit
    },
  }))
  // An equal region doesn't move the map.
  const given = region && JSON.stringify(region)
  useEffect(() => {
    isTouched.current = false
  }, [given])

  return (
    <MapView
      moveOnMarkerPress={false}
      // Android also calls it when the map comes back into view, where the user's position must stay.
      onMapReady={() => {
        if (isReady.current) return
        isReady.current = true
        fitWhenReady.current?.()
      }}
      onPress={onPress}
      onRegionChangeComplete={(moved, { isGesture }) => {
        if (isGesture || (isTouched.current && !settings.mapsKey)) onMoved?.(moved)
      }}
      onTouchStart={() => {
        isTouched.current = true
      }}
      // Without a key, the iOS build only contains Apple's maps.
      provider={settings.mapsKey ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      ref={map}
      region={region}
      style={style ?? StyleSheet.absoluteFill}
    >
      {outline.length ? (
        <Polygon
          coordinates={outline}
          fillColor="rgba(0, 0, 0, 0.1)"
          strokeColor="rgba(0, 0, 0, 0.5)"
          strokeWidth={1}
        />
      ) : null}
      {children}
    </MapView>
  )
}

export const MapMarker = ({ latitude, longitude, title, onPress, look = '', children }: MapMarkerProps) => {
  const [drawn, setDrawn] = useState<{ look: string; height: number }>()
  if (!children) return <Marker coordinate={{ latitude, longitude }} onPress={onPress} title={title} />
  return (
    <Marker
      accessibilityLabel={title}
      // Apple's maps centre a marker on its point and never shrink it; Google's maps ignore the offset.
      centerOffset={{ x: 0, y: -(drawn?.height ?? 0) / 2 }}
      coordinate={{ latitude, longitude }}
      // On iOS, Google's maps lose markers that move among their siblings (react-native-maps #5956). The selected one
      // moves to the top: as a new marker, it leaves the others in place.
      key={Platform.OS === 'ios' ? look : undefined}
      onPress={onPress}
      stopPropagation
      // Markers that are redrawn on every frame slow the map down.
      tracksViewChanges={drawn?.look !== look}
    >
      <View
        collapsable={false}
        key={look}
        onLayout={({ nativeEvent }) => {
          const { height } = nativeEvent.layout
          requestAnimationFrame(() => setDrawn({ look, height }))
        }}
      >
        {children}
      </View>
    </Marker>
  )
}
