import cabinBag from '@assets/marks/cabin-bag.png'
import checkedBag from '@assets/marks/checked-bag.png'
import traveler from '@assets/marks/traveler.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { SheetScrollView } from '@/platform/sheet'
import { checkoutStyles } from '@/screens/booking'
import type { BookingDocument } from '@/services/records/bookings'
import type { FlightTraveler, RevalidatedFlight } from '@/services/records/flights'
import { counted } from '@/services/utils/texts'
import { BottomSheetModal, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { travelerTypeOf } from './bookedFlightTexts'

type Details = Extract<BookingDocument, { BookingDocumenType: 'FlightBookingDetails' }>['BookingDocumentData']

type Props = Required<Pick<RevalidatedFlight, 'baggages' | 'summary'>> & {
  details: Partial<Details> | undefined
  /** Absent for other members of the trip. */
  passengers?: FlightTraveler[]
}

const heights = ['52%', '75%', '90%'] as const

/** Limits are unknown until the booking is confirmed. */
const upTo = (limit: number | undefined, unit: string) => (limit ? `Up to ${limit} ${unit} each` : '')

export const BookedLuggage = ({ baggages, summary, details, passengers }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const [offer] = details?.fareOffers ?? []
  const { carryOnInBaggages: carryOn = 0, checkedInBaggages: checked = 0 } = baggages ?? {}
  const size = upTo(offer?.cabinBaggageAllowance?.baggagePieces[0]?.maximumSizeInInches, 'inches')
  const weight = checked > 0 ? upTo(offer?.checkedBaggageAllowance?.baggagePieces[0]?.maximumWeightInPounds, 'lbs') : ''
  const airline = summary.firstFlight.flightCarrierName || 'airline'

  const bags = (carryOnName: string, checkedName: string) => (
    <>
      <Bag limit={size} mark={cabinBag} text={counted(carryOn, carryOnName)} />
      <Bag limit={weight} mark={checkedBag} text={counted(checked, checkedName)} />
    </>
  )

  return (
    <View style={[checkoutStyles.section, styles.rows]}>
      <View style={styles.texts}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Luggage
        </Text>
        <Text body_1 style={checkoutStyles.quiet}>
          Baggage allowance for each flight
        </Text>
      </View>
      {bags('carry-on bag', 'checked bag')}
      {passengers ? (
        <Text body_1 onPress={() => sheet.current?.present()} style={styles.link}>
          View baggage per traveler
        </Text>
      ) : null}
      <Text body_2 style={checkoutStyles.quiet}>
        For more detailed baggage info and options, check airline baggage policies:{' '}
        <Text
          body_2
          onPress={() =>
            openAddress(`https://www.google.com/search?q=${encodeURIComponent(`${airline} baggage policy`)}`)
          }
          role="link"
          style={checkoutStyles.link}
        >
          {airline}
        </Text>
      </Text>
      {passengers ? (
        <BottomSheetModal
          accessibilityLabel="Baggage Per Traveler"
          ref={sheet}
          snapPoints={[heights[Math.min(passengers.length, heights.length) - 1] ?? heights[0]]}
          withCloseButton
        >
          <Text h4 role="heading" style={styles.title}>
            Baggage Per Traveler
          </Text>
          <SheetScrollView contentContainerStyle={styles.sheet}>
            {passengers.map((passenger, index) => (
              <View key={index} style={styles.card}>
                <View style={styles.row}>
                  <Image source={traveler} style={styles.mark} />
                  <View style={styles.texts}>
                    <Text h6 style={checkoutStyles.bold}>{`${passenger.GivenName} ${passenger.Surname}`}</Text>
                    <Text body_1 style={checkoutStyles.quiet}>
                      {[travelerTypeOf(passenger), passenger.Gender].filter(Boolean).join(' • ')}
                    </Text>
                  </View>
                </View>
                {bags('Carry-on bag', 'Checked bag')}
              </View>
            ))}
            <Text body_1 style={styles.note}>
              <Text style={checkoutStyles.bold}>Note:</Text> Baggage allowances may vary by airline and fare class.
              Additional bags can be purchased directly through the airline after booking.
            </Text>
          </SheetScrollView>
        </BottomSheetModal>
      ) : null}
    </View>
  )
}

const Bag = ({ mark, text, limit }: { mark: number; text: string; limit: string }) => (
  <View style={styles.row}>
    <Image source={mark} style={styles.mark} />
    <View style={styles.texts}>
      <Text body_1>{text}</Text>
      {limit ? (
        <Text body_2 style={checkoutStyles.quiet}>
          {limit}
        </Text>
      ) : null}
    </View>
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: normalize(14) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  mark: { height: normalize(28), width: normalize(28) },
  texts: { flex: 1, gap: normalize(2) },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700' },
  title: {
    fontWeight: '700',
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
    paddingRight: normalize(48),
  },
  sheet: { gap: normalize(12), paddingBottom: normalize(32), paddingHorizontal: normalize(16) },
  card: {
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    gap: normalize(12),
    padding: normalize(14),
  },
  note: { backgroundColor: colorPalette.yellow[200], borderRadius: 10, overflow: 'hidden', padding: normalize(14) },
})
