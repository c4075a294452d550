/*
 * Tells that there are no trips to show and offers to plan one for the given circle. It is shared
 * by the overview and the trips tab, which decide themselves when the list counts as empty. The
 * circle's id is needed for nothing but the button, which hands it to openTripBuilder.
 */
import AllAboard from '@assets/marks/NoTrips.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { openTripBuilder } from '@/services/utils/openers'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * OverviewTab sets withHeading; TripsTab leaves it out, since it already has a "Trips" heading
 * above its tabs.
 */
type Props = { circleId: string; withHeading?: boolean }

export const NoTripsView = ({ circleId, withHeading = false }: Props) => (
  <View style={styles.view}>
    {withHeading ? (
      <Text h4 role="heading" style={styles.heading}>
        Trips
      </Text>
    ) : null}
    <View style={styles.middle}>
      <Image source={AllAboard} style={styles.picture} />
      <Text h5 role="heading" style={styles.title}>
        All Aboard!
      </Text>
      <Text h6_1 style={styles.text}>
        No trips are currently planned for your circle.
      </Text>
    </View>
    <Button fullWidth onPress={() => openTripBuilder(circleId)} text="Plan a new trip" />
  </View>
)

const styles = StyleSheet.create({
  view: { gap: normalize(12), paddingHorizontal: normalize(16) },
  heading: { fontWeight: '700' },
  middle: { alignItems: 'center', alignSelf: 'center', width: normalize(235) },
  picture: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(14), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(6), textAlign: 'center' },
})
