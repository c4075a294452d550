import type { StyleProp, ViewStyle } from 'react-native'

import { AreaMap, MapMarker } from './areaMap'
import type { MapPoint } from './areaMapTypes'
import { screenHeight, screenWidth } from './window'

type Props = MapPoint & {
  title?: string
  /** How many degrees of latitude the map shows. */
  span?: number
  style?: StyleProp<ViewStyle>
}

/** A map with one place in its middle, on a page. Fills its parent unless `style` says otherwise. */
export const PlaceMap = ({ latitude, longitude, title, span = 0.0922, style }: Props) => (
  <AreaMap
    isInPage
    region={{ latitude, longitude, latitudeDelta: span, longitudeDelta: span * (screenWidth / screenHeight) }}
    style={style}
  >
    <MapMarker latitude={latitude} longitude={longitude} title={title} />
  </AreaMap>
)
