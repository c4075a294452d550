import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type MapPoint = { latitude: number; longitude: number }

/** Centre and spans in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number }

export type AreaMapRef = {
  /** Fits the camera to the points, with margins in pixels. Ignores an empty list. */
  fit: (points: MapPoint[], margins: { top: number; right: number; bottom: number; left: number }) => void
}

export type AreaMapProps = {
  ref?: Ref<AreaMapRef>
  /** The map moves there on every change. */
  region?: MapRegion
  /** Corners of a highlighted area. */
  outline?: MapPoint[]
  /** A press outside the markers. */
  onPress?: () => void
  /** Called after moves by the user, not by the app. */
  onMoved?: (region: MapRegion) => void
  /** The map is inside a scrolling page: in a browser, wheel and vertical swipes scroll that page. */
  isInPage?: boolean
  style?: StyleProp<ViewStyle>
  /** `MapMarker`s. */
  children?: ReactNode
}

export type MapMarkerProps = MapPoint & {
  /** Name for screen readers. */
  title?: string
  onPress?: () => void
  /** Phones cache a marker as an image; a new value redraws it. */
  look?: string
  /** Placed with the middle of its lower edge on the point. A pin with the title by default. */
  children?: ReactNode
}
