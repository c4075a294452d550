import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { ActivityLogistics } from '@/services/records/activities'
import type { ActivityBookingRequest } from '@/services/records/bookings'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { DirectionsLink } from '../DirectionsLink'
import { readAnswer } from './bookedActivity'
import { Section } from './Section'

type Props = { bookingRequest: ActivityBookingRequest; logistics?: ActivityLogistics }

export const ActivityTransferDetails = ({ bookingRequest, logistics }: Props) => (
  <Section title="Meeting Point Details">
    {bookingRequest.perBookingQuestions?.map(answer => {
      const { label, text, center } = readAnswer(answer, logistics)
      return (
        <View key={answer.question} style={styles.answer}>
          <Text body_1 style={[checkoutStyles.bold, checkoutStyles.quiet]}>{`${label}:`}</Text>
          <Text h6_1>{text}</Text>
          {center ? <DirectionsLink center={center} /> : null}
        </View>
      )
    })}
  </Section>
)

const styles = StyleSheet.create({ answer: { gap: normalize(2) } })
