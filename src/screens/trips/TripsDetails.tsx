import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useAppSelector } from '@/services/store/hooks'
import { Button, HeaderStack } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'


/** Stands where the trip's dashboard is still to come, and leads to the trip's details. */
type Params = { selectedTripTabId?: number; selectedTripPlanTabId?: number; initalOpen?: boolean; inviteCompleted?: boolean }

export const TripsDetails: ScreenOf<Params | undefined> = () => {
  const name = useAppSelector(({ trips }) => trips.selectedTrip.name)
  return (
    <View style={styles.screen}>
      <HeaderStack headerName={name ?? 'Trip'} />
      <View style={styles.content}>
        <Button fullWidth onPress={() => openScreen('TripsStack', { screen: 'AccountSettings' })} text="Trip details" type="secondary" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { padding: normalize(18) },
})
