import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { FlashList } from '@/platform/longList'
import type { ScreenOf } from '@/platform/screenOf'
import type { SharedTripItem } from '@/services/records/trips'
import { openTrip } from '@/services/utils/openers'
import { HeaderStack } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { TripView } from './TripView'

export const SharedTrips: ScreenOf<{ sharedTrips: SharedTripItem[] }> = ({ route }) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Shared Trips" />
      <FlashList
        contentContainerStyle={{ paddingBottom: bottom + normalize(24), paddingHorizontal: normalize(16) }}
        data={route.params.sharedTrips}
        keyExtractor={({ Id }, index) => Id || String(index)}
        renderItem={({ item }) => (
          <View style={styles.trip}>
            <TripView {...item} handlePress={() => openTrip(item.Id)} />
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  trip: { paddingVertical: normalize(8) },
})
