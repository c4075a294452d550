/*
 * Draws one flight option as a pressable card: tag, airline, departure and arrival, stops, seats
 * left and fare. Next to it the card mounts its own `FlightDetailsSheet`, and the two are linked
 * by a ref: a press presents the sheet, and the sheet's `onClose` closes it. What the card doesn't
 * need itself, it passes on to the sheet unchanged.
 */
import { Image } from 'expo-image'
import { useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import type { FlightOption, FlightSearchResult, TripType } from '@/services/records/flights'
import { getformattedDuration, orEmpty } from '@/services/utils/texts'
import { getairlinesLogo } from '@/services/utils/urls'
import { StatusTag, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightArrow } from './FlightArrow'
import { FlightDetailsSheet } from './FlightDetailsSheet'
import { flightPanel } from './flightPanel'
import type { FlightTag } from './flightResults'
import { clockText, dayOffsetText, fareText } from './flightTexts'

type Props = Pick<FlightOption, 'legs' | 'summary' | 'baggages'> & {
  /** The option's `itineraryId`. */
  id: string
  /** Without it a press opens nothing. */
  legDetails?: FlightSearchResult['legDetails']
  /**
   * An empty string stands for no tag.
   */
  tag: FlightTag
  /**
   * Selects the caption under the fare and nothing else on the card.
   */
  tripType: TripType
  /** Dates, travellers and cabin, joined by " • ". */
  description: string
  /** Leg number, from 1. */
  nextFlight: number
  /**
   * Not called by the card, just handed to the sheet. On the results screen it covers the list
   * with placeholders.
   */
  setShowLoader: (isLoading: boolean) => void
}

/**
 * The elements take no props from a card, so they are built once here and shared by all cards.
 */
const tags = {
  CHEAPEST: <StatusTag label="Cheapest" success />,
  FASTEST: <StatusTag label="Fastest" lightBlue />,
  NONSTOP: <StatusTag gray label="Nonstop" />,
  '': null,
}

/**
 * The `Record` type makes the compiler demand a caption for every trip type, so a new type can't
 * be left without one.
 */
const perPerson: Record<TripType, string> = {
  RoundTrip: 'Round trip per person',
  MultiCity: 'Multi Stop per person',
  OneWay: 'One way per person',
}

/**
 * `sheetProps` gathers the props not named here: `description`, `nextFlight` and `setShowLoader`.
 * A prop added to `Props` reaches the sheet by itself unless it is also named in this list.
 */
export const FlightCard = ({ id, legs, summary, baggages, legDetails, tag, tripType, ...sheetProps }: Props) => {
  // Stays null when there is no `legDetails`, as the sheet isn't mounted then. The optional call
  // in `onPress` turns such a press into nothing.
  const sheet = useRef<SheetRef>(null)
  // Departure side, airline name and logo come from the first flight, the arrival side from the
  // last, so a connection run by a second airline shows the first one's logo. The carrier code is
  // also the image's recycling key: when the list reuses a card for another option, the old logo
  // is cleared instead of staying until the new one has loaded.
  const { firstFlight, lastFlight, numberofStops, elapsedTime, pricingInfo } = summary
  // An empty text drops the whole price block, caption included, so "per person" never stands
  // there without an amount.
  const fare = fareText(pricingInfo.farePerPerson)
  return (
    <>
      <Pressable
        onPress={() => sheet.current?.present()}
        role="button"
        style={({ pressed }) => [flightPanel, styles.card, pressed && styles.pressed]}
      >
        {tags[tag]}
        <View style={styles.airline}>
          <Image
            recyclingKey={firstFlight.flightCarrierCode}
            source={getairlinesLogo(firstFlight.flightCarrierCode)}
            style={styles.logo}
          />
          <View style={styles.airlineTexts}>
            <Text h6 numberOfLines={1} style={styles.bold}>
              {firstFlight.flightCarrierName}
            </Text>
            <Text body_2 style={styles.gray}>
              {getformattedDuration(elapsedTime)}
            </Text>
          </View>
        </View>
        <View style={styles.way}>
          <View style={styles.end}>
            <Text h6 style={styles.bold}>
              {clockText(firstFlight.departureTime)}
            </Text>
            <Text body_2 style={styles.gray}>
              {firstFlight.airport}
            </Text>
          </View>
          <View style={styles.middle}>
            <FlightArrow hasStops={numberofStops !== 0} />
            <Text body_2 style={styles.stops}>
              {numberofStops > 0 ? `${numberofStops} stop` : 'Nonstop'}
            </Text>
          </View>
          <View style={[styles.end, styles.arrival]}>
            <View>
              <Text h6 style={styles.bold}>
                {clockText(lastFlight.arrivalTime)}
              </Text>
              <Text body_3 style={styles.offset}>
                {dayOffsetText(lastFlight.dateAdujstment)}
              </Text>
            </View>
            <Text body_2 style={styles.gray}>
              {lastFlight.airport}
            </Text>
          </View>
        </View>
        <View style={styles.foot}>
          <Text body_2 style={styles.seats}>{orEmpty`${pricingInfo.segment.seatsAvailable} seat(s) left`}</Text>
          {fare ? (
            <View style={styles.price}>
              <Text h5 style={styles.bold}>
                {fare}
              </Text>
              <Text body_2 style={styles.gray}>
                {perPerson[tripType]}
              </Text>
            </View>
          ) : null}
        </View>
      </Pressable>
      {legDetails ? (
        <FlightDetailsSheet
          {...sheetProps}
          baggages={baggages}
          itineraryId={id}
          legDetails={legDetails}
          legs={legs}
          onClose={() => sheet.current?.close()}
          ref={sheet}
          summary={summary}
        />
      ) : null}
    </>
  )
}

/**
 * The day offset is positioned absolutely at the right edge of the arrival time, so a "+1" takes
 * no space and the time stays aligned with the airport code below. `middle` needs its fixed share
 * of the row because `FlightArrow` is drawn at 100% of its parent's width.
 */
const styles = StyleSheet.create({
  card: { gap: normalize(10) },
  pressed: { opacity: 0.75 },
  bold: { fontWeight: '700' },
  gray: { color: colorPalette.black[500] },
  airline: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  logo: { height: 30, width: 30 },
  airlineTexts: { flex: 1 },
  // Room for the day offset beside the arrival time.
  way: { alignItems: 'flex-start', flexDirection: 'row', justifyContent: 'space-between', paddingRight: normalize(13) },
  end: { gap: 2 },
  arrival: { alignItems: 'flex-end' },
  middle: { alignItems: 'center', gap: 2, paddingTop: normalize(5), width: '35%' },
  stops: { color: colorPalette.orange[900] },
  offset: {
    color: colorPalette.orange[900],
    fontWeight: '700',
    left: '100%',
    marginLeft: 1,
    position: 'absolute',
    top: -4,
  },
  foot: { gap: normalize(2) },
  seats: { color: colorPalette.error[900] },
  price: { alignItems: 'baseline', columnGap: normalize(6), flexDirection: 'row', flexWrap: 'wrap' },
})
