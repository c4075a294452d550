import { StyleSheet } from 'react-native'
import MapView, { Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps'

import { type PlaceMapProps, USUAL_SPAN } from './placeMapTypes'
import { settings } from './settings'
import { screenHeight, screenWidth } from './window'

/** A map with one place in its middle. Give it a height. */
export const PlaceMap = ({ latitude, longitude, title, span = USUAL_SPAN, style }: PlaceMapProps) => {
  const place = { latitude, longitude }
  return (
    <MapView
      // An iPhone build without a key holds Apple's maps only.
      provider={settings.mapsKey ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      region={{ ...place, latitudeDelta: span, longitudeDelta: span * (screenWidth / screenHeight) }}
      style={[styles.map, style]}
    >
      <Marker coordinate={place} title={title} />
    </MapView>
  )
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
})
