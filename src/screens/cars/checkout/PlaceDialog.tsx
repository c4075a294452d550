import { StyleSheet, View } from 'react-native'

import { PlaceMap } from '@/platform/placeMap'
import type { CarLocation } from '@/services/records/cars'
import { Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'
import { SCREEN_HEIGHT } from '@/ui/theme'

import { positionOf } from '../carOffers'

type Props = { location: CarLocation | undefined; onClose: () => void }

const SPAN = 0.01

/** A branch on a map, over the page. */
export const PlaceDialog = ({ location, onClose }: Props) => {
  const position = positionOf(location)
  return (
    <CardModal closesBeside label={location?.Ad1 || 'Map'} onClose={onClose}>
      <View style={styles.map}>
        {position ? (
          <PlaceMap {...position} span={SPAN} title={location?.Ad1} />
        ) : (
          <Text h6_1>Nobody has told us where exactly this place is.</Text>
        )}
      </View>
    </CardModal>
  )
}

const styles = StyleSheet.create({
  map: {
    alignItems: 'center',
    borderRadius: 10,
    height: SCREEN_HEIGHT / 2 - 40,
    justifyContent: 'center',
    marginTop: 10,
    overflow: 'hidden',
    width: '100%',
  },
})
