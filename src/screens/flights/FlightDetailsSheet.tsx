import { type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetScrollView } from '@/platform/sheet'
import type { FlightOption, FlightSearchResult, TripType } from '@/services/records/flights'
import { useAppSelector } from '@/services/store/hooks'
import { getLocationCityForFlight } from '@/services/utils/addresses'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'
import { orEmpty } from '@/services/utils/texts'
import { BottomSheetModal, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightSegments } from './FlightSegments'
import { FlightTimes } from './FlightTimes'
import { fareText, formatShortDuration } from './flightTexts'
import { TravelerCount } from './TravelerCount'
import { useFlightChoice } from './useFlightChoice'

type Props = FlightOption & {
  ref: Ref<SheetRef>
  legDetails: FlightSearchResult['legDetails']
  /** Dates, travellers and cabin, joined by " • ". */
  description?: string
  /** Leg number, from 1. */
  nextFlight: number
  setShowLoader: (isLoading: boolean) => void
  onClose: () => void
}

const perPerson: Record<TripType, string> = {
  RoundTrip: 'Round trip per person',
  OneWay: 'One way per person',
  MultiCity: 'Multi stop per person',
}

export const FlightDetailsSheet = ({ ref, description, nextFlight, setShowLoader, onClose, ...option }: Props) => {
  const choice = useFlightChoice({ option, leg: nextFlight, description, setShowLoader, closeSheet: onClose })
  return (
    <BottomSheetModal
      accessibilityLabel="Flight details"
      onDismissAction={choice.cancel}
      ref={ref}
      snapPoints={['92%']}
    >
      <Content choice={choice} nextFlight={nextFlight} onClose={onClose} option={option} />
    </BottomSheetModal>
  )
}

type ContentProps = Pick<Props, 'nextFlight' | 'onClose'> & {
  option: FlightOption
  choice: ReturnType<typeof useFlightChoice>
}

const Content = ({ option, nextFlight, choice, onClose }: ContentProps) => {
  const { bottom } = useSafeAreaInsets()
  const tripType = useAppSelector(({ flights }) => flights.tripType)
  const { legs, baggages, summary } = option
  const { firstFlight, lastFlight, numberofStops, elapsedTime, pricingInfo } = summary
  const { isLastLeg, isRunning, choose } = choice
  const date = formatCalendarDate(legs[0]?.originDetails.date, 'dd MMM yyyy')
  const fare = fareText(pricingInfo.farePerPerson)
  const stops = numberofStops > 0 ? `${numberofStops} stop(s)` : 'Nonstop'

  return (
    <View style={styles.sheet}>
      <View style={[styles.close, isLastLeg ? styles.left : styles.right]}>
        <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(isLastLeg ? 24 : 20)} />
      </View>
      <View style={styles.head}>
        <Text body_1 style={[styles.gray, isLastLeg && styles.besideClose]}>
          {nextFlight === 1 ? 'Departure Flight Details' : 'Return Flight Details'}
        </Text>
        <Text h4 numberOfLines={2} role="heading" style={styles.bold}>
          {`${getLocationCityForFlight(firstFlight.originCityName)} - ${getLocationCityForFlight(lastFlight.destinationCityName)}`}
        </Text>
        <View style={styles.subtitle}>
          <Text body_1>{`${date} - ${stops} - ${formatShortDuration(elapsedTime)} •`}</Text>
          <TravelerCount />
        </View>
      </View>
      <SheetScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false} style={styles.scroll}>
        <FlightTimes summary={summary} />
        <View style={styles.separator} />
        <FlightSegments
          bagsOf={() => baggages.checkedInBaggages}
          durationText={formatShortDuration}
          endTexts={({ date: day, time, airportName, cityName }) => [
            `${formatCalendarDate(day, 'MMM d yyyy')}, ${convertTimeStringTo12HourFormat(time)}`,
            orEmpty`${airportName}, ${getLocationCityForFlight(cityName)}`,
          ]}
          segments={legs}
        />
      </SheetScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + normalize(10) }]}>
        <View style={styles.order}>
          <View style={styles.price}>
            <Text h4 style={styles.bold}>
              {fare}
            </Text>
            {fare ? (
              <Text body_2 style={styles.gray}>
                {perPerson[tripType]}
              </Text>
            ) : null}
          </View>
          <Button
            loader={isRunning}
            onPress={() => void choose()}
            style={styles.button}
            text={isLastLeg ? 'Review' : 'Continue'}
          />
        </View>
        {isLastLeg ? (
          <Text body_2 style={styles.note}>
            On the next screen you can review and proceed to checkout or save this flight selection to your Group Plan.
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  close: { position: 'absolute', top: 0, zIndex: 1 },
  left: { left: normalize(12) },
  right: { right: normalize(16) },
  head: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(4),
    paddingBottom: normalize(14),
    paddingHorizontal: normalize(16),
  },
  gray: { color: colorPalette.black[500] },
  // Room for the close icon.
  besideClose: { paddingLeft: normalize(30) },
  bold: { fontWeight: '700' },
  subtitle: { alignItems: 'center', columnGap: normalize(6), flexDirection: 'row', flexWrap: 'wrap' },
  scroll: { flex: 1 },
  body: { padding: normalize(16) },
  separator: { backgroundColor: colorPalette.black[300], height: 1, marginVertical: normalize(16) },
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
  order: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  price: { flexShrink: 1 },
  button: { minWidth: normalize(140) },
  note: { color: colorPalette.black[500], marginTop: normalize(4) },
})
