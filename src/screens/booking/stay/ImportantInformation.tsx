import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { BookingDocument } from '@/services/records/bookings'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { Remarks } from './Remarks'
import { cancelPolicyOf, remarksOf } from './stayTexts'

type Props = { Booking: { bookingDocuments?: BookingDocument[]; BookingEntityInfo?: { DisplayName?: string } } }

export const ImportantInformation = ({ Booking }: Props) => {
  const [isNoteShown, setNoteShown] = useState(false)
  return (
    <View style={checkoutStyles.section}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Important information
      </Text>
      <Remarks sentences={remarksOf(cancelPolicyOf(Booking.bookingDocuments))} />
      {isNoteShown ? (
        <Text h6_1 style={styles.note}>
          {`Please inform ${Booking.BookingEntityInfo?.DisplayName ?? ''} of your expected arrival time in advance. You can use the Special Requests box when booking, or contact the property directly using the contact details in your confirmation.`}
        </Text>
      ) : null}
      <Text h6 onPress={() => setNoteShown(!isNoteShown)} style={styles.toggle}>
        {isNoteShown ? 'View less' : 'View more'}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  note: { marginBottom: normalize(12), marginTop: normalize(4) },
  toggle: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700', marginTop: normalize(4) },
})
