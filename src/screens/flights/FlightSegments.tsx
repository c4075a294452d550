import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { FlightSegment } from '@/services/records/flights'
import { orEmpty } from '@/services/utils/texts'
import { getairlinesLogo } from '@/services/utils/urls'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type End = FlightSegment['originDetails'] | FlightSegment['destinationDetails']

type Props = {
  segments: FlightSegment[]
  /** Lines for a departure or arrival, the first in bold. */
  endTexts: (end: End) => string[]
  durationText: (duration: string) => string
  /** Free checked bags of a flight. */
  bagsOf: (segment: FlightSegment) => number
  /** Adds the carrier and flight number between departure and arrival. */
  withCarrier?: boolean
}

export const FlightSegments = ({ segments, endTexts, durationText, bagsOf, withCarrier = false }: Props) =>
  segments.map((segment, index) => {
    const { originDetails: from, destinationDetails: to, durationDetails, classOfService } = segment
    const bags = bagsOf(segment)
    return (
      <View key={index}>
        {index > 0 ? (
          <>
            <View style={styles.separator} />
            {from.layoverDescription ? (
              <View style={styles.layover}>
                <Text body_1>{orEmpty`Layover Time ${from.layoverDescription} at ${from.airportName}`}</Text>
              </View>
            ) : null}
          </>
        ) : null}
        <View style={styles.air}>
          <View style={styles.line} />
          <FlightEnd texts={endTexts(from)} />
          <View style={styles.duration}>
            <Icon color={colorPalette.cyan[900]} name="Plane" size={normalize(18)} />
            {withCarrier ? (
              <>
                <Image source={getairlinesLogo(from.flightCarrierCode)} style={styles.logo} />
                <View style={styles.flex}>
                  <Text body_1 style={styles.bold}>
                    {from.flightCarrierName}
                  </Text>
                  <Text body_1>{orEmpty`Flight ${from.flightNumber}`}</Text>
                  <Text
                    body_1
                    style={styles.gray}
                  >{`Flight Time ${durationText(durationDetails.formattedDuration)}`}</Text>
                </View>
              </>
            ) : (
              <Text body_1 style={[styles.gray, styles.flex]}>
                {`Flight Time: ${durationText(durationDetails.formattedDuration)}`}
              </Text>
            )}
          </View>
        </View>
        <FlightEnd texts={endTexts(to)} />
        <Text body_2 style={styles.carrier}>
          {orEmpty`${to.flightCarrierName} • Flight #${to.flightNumber} • ${bags > 0 ? bags : 'No free'} checked-in baggages • ${classOfService} Class`}
        </Text>
      </View>
    )
  })

const FlightEnd = ({ texts: [first, ...others] }: { texts: string[] }) => (
  <View style={styles.end}>
    <View style={styles.dot} />
    <Text h6 style={styles.bold}>
      {first}
    </Text>
    {others.map(text => (
      <Text body_1 key={text}>
        {text}
      </Text>
    ))}
  </View>
)

const DOT = 10
const INDENT = normalize(24)
// Centres the dot on the first line.
const TOP = normalize(21.68) / 2 - DOT / 2

const styles = StyleSheet.create({
  separator: { backgroundColor: colorPalette.black[300], height: 1, marginVertical: normalize(16) },
  layover: {
    alignSelf: 'flex-start',
    backgroundColor: colorPalette.yellow[200],
    borderColor: colorPalette.yellow[400],
    borderRadius: 10,
    borderWidth: 1,
    marginBottom: normalize(16),
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(8),
  },
  air: { gap: normalize(14), paddingBottom: normalize(14) },
  // Runs between the centres of both dots.
  line: {
    backgroundColor: colorPalette.cyan[900],
    bottom: -TOP - DOT / 2,
    left: DOT / 2 - 1,
    position: 'absolute',
    top: TOP + DOT / 2,
    width: 2,
  },
  end: { paddingLeft: INDENT },
  dot: {
    backgroundColor: colorPalette.cyan[900],
    borderRadius: DOT / 2,
    height: DOT,
    left: 0,
    position: 'absolute',
    top: TOP,
    width: DOT,
  },
  bold: { fontWeight: '600' },
  gray: { color: colorPalette.black[500] },
  flex: { flex: 1 },
  logo: { height: normalize(50), width: normalize(50) },
  duration: { alignItems: 'center', flexDirection: 'row', gap: normalize(8), paddingLeft: INDENT },
  carrier: { color: colorPalette.black[500], marginTop: normalize(12), paddingLeft: INDENT },
})
