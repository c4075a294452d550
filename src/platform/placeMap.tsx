import type { StyleProp, ViewStyle } from 'react-native'

import { AreaMap, MapMarker } from './areaMap'
import type { MapPoint } from './areaMapTypes'
import { screenHeight, screenWidth } from './window'

type Props = MapPoint & {
  title?: string
  /** Visible degrees of latitude. */
  span?: number
  style?: StyleProp<ViewStyle>
}

/** A static map with one marker. Fills its parent unless `style` says otherwise. */
export const PlaceMap = ({ latitude, longitude, title, span = 0.0922, style }: Props) => (
  <AreaMap
    isInPage
    region={{ latitude, longitude, latitudeDelta: span, longitudeDelta: span * (screenWidth / screenHeight) }}
    style={style}
  >
    <MapMarker latitude={latitude} longitude={longitude} title={title} />
  </AreaMap>
)
