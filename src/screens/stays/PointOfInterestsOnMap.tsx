import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AreaMap, MapMarker } from '@/platform/areaMap'
import type { HotelDetail } from '@/services/records/hotels'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const SPANS = { latitudeDelta: 0.031, longitudeDelta: 0.0301 }

export const PointOfInterestsOnMap = ({ hotel }: { hotel: HotelDetail }) => {
  const [namedId, setNamedId] = useState(hotel.HotelId)
  const position = { latitude: hotel.Lat, longitude: hotel.Lng }
  const [region] = useState({ ...position, ...SPANS })

  const sights = hotel.PointOfInterests.map(({ id, name, coordinates }) => ({
    id,
    name,
    latitude: coordinates.centerLatitude,
    longitude: coordinates.centerLongitude,
  }))
  // The marker with the name is rendered last, above its neighbours.
  const places = [...sights, { id: hotel.HotelId, name: hotel.DisplayName, ...position }].sort(
    (a, b) => Number(a.id === namedId) - Number(b.id === namedId),
  )
  return (
    <AreaMap region={region}>
      {places.map(({ id, name, ...place }) => (
        <MapMarker key={id} {...place} look={String(id === namedId)} onPress={() => setNamedId(id)} title={name}>
          <View style={styles.marker}>
            {id === namedId ? (
              <Text body_2 numberOfLines={2} style={styles.name}>
                {name}
              </Text>
            ) : null}
            <View style={[styles.pin, id === hotel.HotelId && styles.hotel]} />
          </View>
        </MapMarker>
      ))}
    </AreaMap>
  )
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center', gap: 4 },
  name: {
    backgroundColor: colorPalette.white,
    borderRadius: 6,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    fontWeight: '600',
    maxWidth: normalize(180),
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(4),
    textAlign: 'center',
  },
  pin: {
    backgroundColor: colorPalette.cyan[900],
    borderColor: colorPalette.white,
    borderRadius: 20,
    borderWidth: 3,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
    height: 20,
    width: 20,
  },
  hotel: { backgroundColor: colorPalette.orange[900], height: 26, width: 26 },
})
