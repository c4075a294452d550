import type { StyleProp, ViewStyle } from 'react-native'

export type PlaceMapProps = {
  latitude: number
  longitude: number
  /** Name of the place, on its marker. */
  title?: string
  /** How many degrees of latitude the map shows. */
  span?: number
  style?: StyleProp<ViewStyle>
}

export const USUAL_SPAN = 0.0922
