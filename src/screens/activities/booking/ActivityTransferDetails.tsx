import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { ActivityLogistics, ActivityQuestionAnswer } from '@/services/records/activities'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { DirectionsLink } from '../DirectionsLink'
import { readAnswer } from './bookedActivity'

type Props = { answers: ActivityQuestionAnswer[]; logistics?: ActivityLogistics }

/** What the group has told its supplier. */
export const ActivityTransferDetails = ({ answers, logistics }: Props) => (
  <View style={[checkoutStyles.section, styles.section]}>
    <Text h5 role="heading" style={checkoutStyles.heading}>
      Meeting Point Details
    </Text>
    {answers.map(answer => {
      const { label, text, center } = readAnswer(answer, logistics)
      return (
        <View key={answer.question} style={styles.answer}>
          <Text body_1 style={[checkoutStyles.bold, checkoutStyles.quiet]}>{`${label}:`}</Text>
          <Text h6_1>{text}</Text>
          {center ? <DirectionsLink center={center} /> : null}
        </View>
      )
    })}
  </View>
)

const styles = StyleSheet.create({ section: { gap: normalize(14) }, answer: { gap: normalize(2) } })
