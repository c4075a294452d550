import plan from '@assets/marks/document-like-filled.png'
import tick from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { getEntityId } from '@/screens/trip-plan'
import type { FlightRevalidateRequest, FlightRevalidateResult } from '@/services/records/flights'
import { useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { formatFromAndToDateInShort, globalDateFomatting } from '@/services/utils/dates'
import { counted } from '@/services/utils/texts'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** The itinerary is in a group plan. */
  checked: boolean
  flight: FlightRevalidateResult
  request: Partial<FlightRevalidateRequest>
  hasFare: boolean
}

/** "Mar 5 - Mar 12 • 2 travelers" */
const describe = (request: Partial<FlightRevalidateRequest>) => {
  const days = request.legs?.map(({ departureDatetime }) => departureDatetime) ?? []
  const dates = days.length > 1 ? formatFromAndToDateInShort(days[0], days.at(-1)) : globalDateFomatting(days[0])
  const travelers = getTotalTravellersForFlights(request)
  return `${dates} • ${counted(travelers, 'traveler')}`
}

export const AddFlightTripPlan = ({ checked, flight, request, hasFare }: Props) => {
  const { dispatch, getState } = useAppStore()

  const save = () => {
    const entityId = getEntityId(flight, 'flight') ?? null
    const { trips, flights, bulkBooking } = getState()
    // The plan checkout offers the fares again, so the itinerary is saved without the chosen one.
    if (!hasFare || getEntityId(trips.entity, 'flight') !== entityId) {
      const searchRequest = { ...request, selectedBrandCode: null, selectedBrandSegment: null }
      dispatch(setEntity({ ...flight, searchRequest: searchRequest as FlightRevalidateRequest }))
    }
    const searched = bulkBooking.isBulkBookingActive ? undefined : flights.descriptionSplit
    openScreen('ExploreStack', {
      screen: 'AddToTripPlan',
      params: {
        entityId,
        entityType: 'flight',
        description: searched ?? describe(request),
        notificationPosition: 'top',
      },
    })
  }

  return (
    <View style={styles.card}>
      <Image source={plan} style={styles.plan} />
      <Text h6 style={styles.text}>
        Add to Group Plan
      </Text>
      <Pressable
        aria-label={checked ? 'Added to a group plan. Change' : 'Add to Group Plan'}
        hitSlop={12}
        onPress={save}
        role="button"
        style={({ pressed }) => [styles.control, !checked && styles.circle, pressed && styles.pressed]}
      >
        {checked ? (
          <Image source={tick} style={styles.tick} />
        ) : (
          <Icon color={colorPalette.black[500]} name="HeartDefault" size={normalize(20)} />
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(12),
    marginBottom: normalize(8),
    marginHorizontal: normalize(16),
    marginTop: normalize(16),
    padding: normalize(12),
  },
  plan: { height: normalize(32), width: normalize(32) },
  text: { flex: 1, fontWeight: '700' },
  control: { alignItems: 'center', height: normalize(34), justifyContent: 'center', width: normalize(34) },
  pressed: { opacity: 0.75 },
  circle: { backgroundColor: colorPalette.black[200], borderRadius: 100 },
  tick: { height: normalize(28), width: normalize(28) },
})
