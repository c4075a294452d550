import NoTrips from '@assets/marks/NoTrips.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** Number of trips on all tabs. */
  tripsCount?: number
  activeTabName: string
}

export const NoTripsView = ({ tripsCount = 0, activeTabName }: Props) => (
  <View style={styles.view}>
    <Image source={NoTrips} style={styles.picture} />
    <Text h4 role="heading" style={styles.title}>
      {tripsCount > 0 ? `No ${activeTabName} Trips` : 'Start your first Trip!'}
    </Text>
    {tripsCount > 0 ? null : (
      <Text h6_1 style={styles.text}>
        Plan a trip for yourself, or link it to a Circle of friends and family.
      </Text>
    )}
    <Button
      fullWidth
      onPress={() => openScreen('TripsStack', { screen: 'TravelersSize', params: { onlyCreateScreen: true } })}
      style={styles.button}
      text="Plan a new trip"
    />
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  picture: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(20), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  button: { marginTop: normalize(24) },
})
