import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { FlightEntity } from '@/services/records/trips'
import { globalDateFomatting } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { getformattedDuration } from '@/services/utils/texts'
import { getairlinesLogo } from '@/services/utils/urls'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { Purchased } from '@/ui/tiles/Purchased'

import { getTripTypeText } from '../shared/bookingTexts'
import { PlanCardHead } from './PlanCardHead'
import { flightTime, stopsText } from './planItemTexts'

type Leg = FlightEntity['flightsOptions']['legs'][number]

type Props = {
  tripType: string | undefined
  legs: Leg[]
  pricingPerPerson: number
  displayDate: string
  isOwner: boolean
  onPlusPress: () => void
  purchaseFlights: () => void
  purchased?: boolean
}

export const TripPlanFlightCard = ({
  tripType,
  legs,
  pricingPerPerson,
  displayDate,
  isOwner,
  onPlusPress,
  purchaseFlights,
  purchased = false,
}: Props) => {
  const type = getTripTypeText(tripType)
  return (
    <View style={styles.card}>
      <PlanCardHead
        displayDate={displayDate}
        moreLabel="More for this flight"
        onMore={isOwner ? onPlusPress : undefined}
        text={type}
      />
      <Pressable
        onPress={purchaseFlights}
        role="button"
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View>
          {legs.map((leg, index) => (
            <FlightLeg key={index} isLast={index === legs.length - 1} isOnly={legs.length === 1} leg={leg} />
          ))}
        </View>
        <View style={styles.price}>
          <Text style={styles.amount}>{formatToDollar(pricingPerPerson)}</Text>
          <Text h6 style={styles.perPerson}>
            {`${type} per person`.trim()}
          </Text>
        </View>
        {purchased ? (
          <View style={styles.indented}>
            <Purchased />
          </View>
        ) : null}
      </Pressable>
    </View>
  )
}

const FlightLeg = ({ leg, isOnly, isLast }: { leg: Leg; isOnly: boolean; isLast: boolean }) => {
  const summary = leg.selectedFlights[0]?.summary
  const { firstFlight, lastFlight, elapsedTime, numberofStops } = summary ?? {}
  const logo = getairlinesLogo(firstFlight?.flightCarrierCode)
  return (
    <View style={styles.leg}>
      {isOnly || !isLast ? <View style={[styles.line, isOnly ? styles.short : styles.long]} /> : null}
      <View style={styles.dot} />
      {isOnly ? <View style={[styles.dot, styles.end]} /> : null}
      <Text h6 numberOfLines={1} style={styles.bold}>
        {`${firstFlight?.originCityName ?? ''} to ${lastFlight?.destinationCityName ?? ''}`}
      </Text>
      <Text body_2 numberOfLines={1} style={styles.gray}>
        {`${flightTime(firstFlight?.departureTime)} - ${flightTime(lastFlight?.arrivalTime)} (${getformattedDuration(elapsedTime)} `}
        <Text style={numberofStops ? styles.stops : styles.nonstop}>{stopsText(numberofStops)}</Text>)
      </Text>
      <View style={styles.carrier}>
        {logo ? <Image source={logo} style={styles.logo} /> : null}
        <Text body_2 numberOfLines={1} style={styles.carrierText}>
          {`${firstFlight?.flightCarrierName ?? ''} • ${globalDateFomatting(leg.departureDatetime)}`}
        </Text>
      </View>
    </View>
  )
}

const INDENT = normalize(26)
const DOT = 10

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    gap: normalize(14),
    padding: normalize(14),
  },
  body: { gap: normalize(24) },
  pressed: { opacity: 0.75 },
  leg: { gap: normalize(4), height: normalize(84), paddingLeft: INDENT },
  dot: {
    backgroundColor: colorPalette.cyan[900],
    borderRadius: DOT / 2,
    height: DOT,
    left: 0,
    position: 'absolute',
    top: 6,
    width: DOT,
  },
  end: { top: '88%' },
  line: { backgroundColor: colorPalette.cyan[500], left: DOT / 2 - 1, position: 'absolute', top: 8, width: 2 },
  short: { height: '88%' },
  long: { height: '100%' },
  bold: { fontWeight: '700' },
  gray: { color: colorPalette.black[500] },
  nonstop: { color: colorPalette.success[900] },
  stops: { color: colorPalette.error[900] },
  carrier: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  logo: { height: 24, width: 24 },
  carrierText: { flex: 1 },
  price: {
    alignItems: 'baseline',
    columnGap: normalize(8),
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingLeft: INDENT,
  },
  amount: { fontSize: normalize(23), fontWeight: '700', lineHeight: normalize(29) },
  perPerson: { fontWeight: '500' },
  indented: { marginTop: normalize(-14), paddingLeft: INDENT },
})
