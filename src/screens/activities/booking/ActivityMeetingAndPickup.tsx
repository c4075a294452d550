import { StyleSheet, View } from 'react-native'

import { PlaceMap } from '@/platform/placeMap'
import type { ActivityLogistics, ActivityQuestionAnswer } from '@/services/records/activities'
import { screenWidth } from '@/services/utils/device'
import { getDirection } from '@/services/utils/urls'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { meetingPlaceOf } from './bookedActivity'
import { Section } from './Section'

type Props = { bookingQuestions?: ActivityQuestionAnswer[]; logistics?: ActivityLogistics }

export const ActivityMeetingAndPickup = ({ bookingQuestions, logistics }: Props) => {
  const { fullAddress, name, center } = meetingPlaceOf(bookingQuestions, logistics) ?? {}
  return (
    <Section title="Meeting and pickup details">
      <Text h6_1>{fullAddress}</Text>
      {center ? (
        <View style={styles.map}>
          {/* The button would cover a title. */}
          <PlaceMap latitude={center.lat} longitude={center.lng} span={0.031} />
          <Button
            onPress={() => getDirection(center.lat, center.lng, name)}
            small
            style={styles.button}
            text="View in a map"
            type="tertiary"
          />
        </View>
      ) : null}
    </Section>
  )
}

const styles = StyleSheet.create({
  map: {
    borderRadius: 12,
    height: (screenWidth - normalize(30)) / 1.9,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  button: { alignSelf: 'center', backgroundColor: colorPalette.white },
})
