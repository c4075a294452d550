import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { FlightOption } from '@/services/records/flights'
import { getairlinesLogo } from '@/services/utils/urls'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightArrow } from './FlightArrow'
import { clockText, dayOffsetText } from './flightTexts'

type Props = Pick<FlightOption, 'summary'> & {
  /** The details page uses other colours and wording than the sheet. */
  isOnPage?: boolean
}

export const FlightTimes = ({ summary, isOnPage = false }: Props) => {
  const { firstFlight, lastFlight, numberofStops } = summary
  const days = lastFlight.dateAdujstment
  const offset = isOnPage || days > 0 ? dayOffsetText(days) : ''
  return (
    <View style={styles.times}>
      <View style={styles.row}>
        <View>
          <Text h5 style={styles.bold}>
            {clockText(firstFlight.departureTime)}
          </Text>
          <Text body_1 style={styles.gray}>
            {firstFlight.airport}
          </Text>
        </View>
        <View style={styles.way}>
          <FlightArrow hasStops={isOnPage || numberofStops !== 0} />
          <Text body_2 style={isOnPage ? (numberofStops > 0 ? styles.brand : styles.green) : styles.orange}>
            {numberofStops > 0 ? `${numberofStops} stop` : isOnPage ? 'Non-stop' : 'Nonstop'}
          </Text>
        </View>
        <View style={styles.arrival}>
          <Text h5 style={styles.bold}>
            {clockText(lastFlight.arrivalTime)}
            {offset ? (
              <Text body_1 style={styles.orange}>
                {isOnPage ? ` ${offset}` : ` (${offset})`}
              </Text>
            ) : null}
          </Text>
          <Text body_1 style={styles.gray}>
            {lastFlight.airport}
          </Text>
        </View>
      </View>
      <View style={styles.airline}>
        <Image source={getairlinesLogo(firstFlight.flightCarrierCode)} style={styles.logo} />
        <Text body_1 numberOfLines={1} style={styles.name}>
          {firstFlight.flightCarrierName}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  times: { gap: normalize(12) },
  row: { flexDirection: 'row', gap: normalize(10), justifyContent: 'space-between' },
  bold: { fontWeight: '700' },
  gray: { color: colorPalette.black[500] },
  orange: { color: colorPalette.orange[900] },
  brand: { color: colorPalette.cyan[900] },
  green: { color: colorPalette.success[900] },
  way: { alignItems: 'center', flex: 1, gap: 2, maxWidth: normalize(112), paddingTop: normalize(7) },
  arrival: { alignItems: 'flex-end' },
  airline: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  logo: { height: 24, width: 24 },
  name: { flex: 1 },
})
