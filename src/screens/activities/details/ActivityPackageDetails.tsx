/*
 * Shows a package's HTML description and, where pickup is offered, the pickup address under its
 * own heading. Both parts are optional, and the page also opens without any route params, because
 * they default to an empty object. Without a description the page title is hidden too.
 */
import { StyleSheet } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { aboutHotelStyles, HotelInfoPage } from '@/screens/stays'
import { Text } from '@/ui'
import { Markup } from '@/ui/text/Markup'
import { normalize } from '@/ui/theme'

type Params = {
  /** HTML */
  data?: string
  /**
   * The address is shown only while pickupAvailable is true.
   */
  pickUp?: { pickupAvailable: boolean; pickUpAddress: string }
}

export const ActivityPackageDetails: ScreenOf<Params | undefined> = ({ route: { params: { data, pickUp } = {} } }) => (
  <HotelInfoPage hideTitle={!data} title="Package Details">
    {data ? <Markup html={data} style={styles.text} /> : null}
    {pickUp?.pickupAvailable ? (
      <>
        <Text role="heading" style={aboutHotelStyles.title}>
          Pickup Details
        </Text>
        <Text style={styles.text}>{pickUp.pickUpAddress}</Text>
      </>
    ) : null}
  </HotelInfoPage>
)

const styles = StyleSheet.create({ text: { fontSize: normalize(16), lineHeight: normalize(24) } })
