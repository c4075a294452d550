/*
 * Draws the branches of a rental on a map centred on the pick-up, with a second marker only for a
 * different drop-off. Until both positions are known it shows a text in place of the map.
 */
import { StyleSheet, View } from 'react-native'

import { AreaMap, MapMarker } from '@/platform/areaMap'
import type { CarLocation } from '@/services/records/cars'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

import { positionOf } from '../carOffers'

type Props = {
  pickupLocation: CarLocation | undefined
  dropoffLocation: CarLocation | undefined
  /** Also marks the drop-off branch. */
  isDifferentDropOff?: boolean
  /**
   * Only rounds the corners of the map.
   */
  isHotelDetailsMap?: boolean
}

/**
 * Fixed zoom: the region takes its centre from the pick-up and does not widen to fit a distant
 * drop-off.
 */
const SPANS = { latitudeDelta: 0.031, longitudeDelta: 2.999991 }

export const CarMap = ({ pickupLocation, dropoffLocation, isDifferentDropOff, isHotelDetailsMap }: Props) => {
  // Both positions are required below, even when the drop-off gets no marker. Array.map also
  // passes the index, so a second parameter added to positionOf would receive 0 or 1 here.
  const [pickUp, dropOff] = [pickupLocation, dropoffLocation].map(positionOf)
  return (
    <View style={[styles.map, isHotelDetailsMap && styles.round]}>
      {pickUp && dropOff ? (
        <AreaMap isInPage region={{ ...pickUp, ...SPANS }}>
          <MapMarker {...pickUp} title="Pick-up">
            <Icon color={colorPalette.orange[900]} name="Explore" size={24} />
          </MapMarker>
          {isDifferentDropOff ? (
            <MapMarker {...dropOff} title="Drop-off">
              <Icon color={colorPalette.orange[900]} name="Explore" size={24} />
            </MapMarker>
          ) : null}
        </AreaMap>
      ) : (
        <Text body_1>Loading map</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  map: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  round: { borderRadius: 15 },
})
