import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type MapPoint = { latitude: number; longitude: number }

/** A centre and the spans around it, in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number }

export type AreaMapRef = {
  /** Moves until all points are in view, with so much room at the edges. Does nothing without a point. */
  fit: (points: MapPoint[], margins: { top: number; right: number; bottom: number; left: number }) => void
}

export type AreaMapProps = {
  ref?: Ref<AreaMapRef>
  /** The map moves there whenever it changes. */
  region?: MapRegion
  /** Corners of an area that is marked on the map. */
  outline?: MapPoint[]
  /** A press beside the markers. */
  onPress?: () => void
  /** The person has moved the map; the app's own moves don't count. */
  onMoved?: (region: MapRegion) => void
  /** A page that scrolls holds it: in a browser, the wheel and a finger that moves up or down go on scrolling. */
  isInPage?: boolean
  style?: StyleProp<ViewStyle>
  /** `MapMarker`s. */
  children?: ReactNode
}

export type MapMarkerProps = MapPoint & {
  /** What a screen reader calls it. */
  title?: string
  onPress?: () => void
  /** A new value has a phone draw the marker again; it keeps a picture of each. */
  look?: string
  /** Stands with the middle of its lower edge on the point. Without it a pin does, which bears the title. */
  children?: ReactNode
}
