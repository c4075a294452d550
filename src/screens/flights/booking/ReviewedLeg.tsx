import leaf from '@assets/marks/leaf.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { FlightRevalidateResult } from '@/services/records/flights'
import { formatDate } from '@/services/utils/dates'
import { orEmpty } from '@/services/utils/texts'
import { getairlinesLogo } from '@/services/utils/urls'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { flightHours } from './bookedFlightTexts'

type Props = { leg: FlightRevalidateResult['flightsOptions']['legs'][number]; onShowDetails: () => void }

export const ReviewedLeg = ({ leg: { departureDatetime, selectedFlights }, onShowDetails }: Props) => {
  const summary = selectedFlights[0]?.summary
  if (!summary) return null
  const { firstFlight, lastFlight, elapsedTime, numberofStops } = summary
  return (
    <View style={[checkoutStyles.section, styles.card]}>
      <Text h5 role="heading" style={checkoutStyles.heading}>
        {orEmpty`${firstFlight.originCityName} to ${lastFlight.destinationCityName}`}
      </Text>
      <Text body_1>{orEmpty`${flightHours(summary)} (${elapsedTime}, ${numberofStops} stop)`}</Text>
      <View style={styles.row}>
        <Image source={getairlinesLogo(firstFlight.flightCarrierCode)} style={styles.logo} />
        <Text body_1 style={styles.text}>
          {orEmpty`${firstFlight.flightCarrierName} • ${formatDate(departureDatetime, 'EEE, MMM dd yyyy')}`}
        </Text>
      </View>
      <View style={styles.pill}>
        <Image source={leaf} style={styles.leaf} />
        <Text body_2 style={styles.pillText}>
          Below average CO2
        </Text>
      </View>
      <Pressable hitSlop={10} onPress={onShowDetails} role="button" style={styles.details}>
        <Text body_1 style={styles.link}>
          Show Details
        </Text>
        <Icon color={colorPalette.cyan[900]} name="ArrowDown" size={normalize(18)} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: normalize(8) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  logo: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
  pill: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.success['800.1'],
    borderRadius: 100,
    flexDirection: 'row',
    gap: normalize(6),
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(4),
  },
  leaf: { height: normalize(16), width: normalize(16) },
  pillText: { color: colorPalette.success[800] },
  details: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: normalize(4),
    marginTop: normalize(4),
  },
  link: { color: colorPalette.cyan[900], fontWeight: '700' },
})
