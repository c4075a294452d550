import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { PlaceMap } from '@/platform/placeMap'
import type { HotelDetail } from '@/services/records/hotels'
import { Button, Text } from '@/ui'
import { colorPalette, SCREEN_WIDTH } from '@/ui/theme'

import { nearestFirst } from './distances'
import { HotelInfoCard } from './HotelInfoCard'
import { HotelMapDialog } from './HotelMapDialog'
import { ThingsToDoList } from './ThingsToDoList'

const SHOWN_POINTS = 4

export const ThingsToDoCard = ({ hotel }: { hotel: HotelDetail }) => {
  const [isMapOpen, setMapOpen] = useState(false)
  const { Lat, Lng, Address, ZipCode, CountryCode, PointOfInterests: points = [] } = hotel
  const hasPosition = Boolean(Lat && Lng)
  const coordinates = { lat: Lat || 0, lng: Lng || 0 }
  const hasMore = points.length > SHOWN_POINTS
  const sorted = hasMore ? nearestFirst(points, coordinates) : points

  return (
    <HotelInfoCard
      linkText={hasMore ? 'See everything in this area' : undefined}
      onLinkPress={() => openScreen('ExploreStack', { screen: 'ThingsToDo', params: { data: sorted, coordinates } })}
      title="Things to do in this area"
    >
      <View style={styles.map}>
        {hasPosition ? <PlaceMap latitude={Lat} longitude={Lng} span={0.031} /> : null}
        <Button
          disabled={!hasPosition}
          onPress={() => setMapOpen(true)}
          style={styles.button}
          text="View in a map"
          type="tertiary"
        />
      </View>
      <Text body_1>{[Address, ZipCode, CountryCode].filter(Boolean).join(', ')}</Text>
      <View>
        <ThingsToDoList coordinates={coordinates} data={sorted.slice(0, SHOWN_POINTS)} />
      </View>
      {isMapOpen ? <HotelMapDialog hotel={hotel} onClose={() => setMapOpen(false)} /> : null}
    </HotelInfoCard>
  )
}

const styles = StyleSheet.create({
  map: {
    backgroundColor: colorPalette.black[300],
    borderRadius: 12,
    height: (SCREEN_WIDTH - 30) / 1.9,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  button: { alignSelf: 'center', backgroundColor: colorPalette.white },
})
