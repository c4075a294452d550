import addCircle from '@assets/marks/add-circle.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { areTravelersComplete, passengersOf, TravelersAndCabin, TripTypeTabs } from '@/screens/explore'
import { useRevalidateFlightsMutation } from '@/services/api/wenlowApi'
import { useProfile } from '@/services/contexts/useProfile'
import type { RevalidatedFlight } from '@/services/records/flights'
import type { PlanStep as Step } from '@/services/records/routes'
import type { FlightEntity } from '@/services/records/trips'
import { updateFlightPassengerCabinType } from '@/services/store/bulkBookingSlice'
import { setDefaultTravelerNames } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { globalDateFomatting } from '@/services/utils/dates'
import { cabinClasses } from '@/services/utils/options'
import { getOnlyFirstName } from '@/services/utils/texts'
import { Button, Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { PlanStep } from './PlanStep'
import { usePlanEntity } from './usePlanEntity'

export const TripPlanFlightsSearch: ScreenOf<Step | undefined> = ({ route: { params } }) => {
  const position = params?.currentActiveBookingItem ?? 1
  const flight = usePlanEntity(position, 'flight')
  return flight ? <FlightStep flight={flight} position={position} /> : null
}

const FlightStep = ({ flight, position }: { flight: FlightEntity; position: number }) => {
  const dispatch = useAppDispatch()
  const { userProfile } = useProfile()
  const passengerInfo = useAppSelector(({ flights }) => flights.passengerInfo)
  const [revalidate] = useRevalidateFlightsMutation({ fixedCacheKey: 'revalidated' })
  const { searchRequest } = flight

  const onSaveAndApply = () => {
    dispatch(
      setDefaultTravelerNames({ firsName: getOnlyFirstName(userProfile.firstName), lastName: userProfile.lastName }),
    )
    const request = { ...searchRequest, passengersInfo: passengersOf(passengerInfo) }
    pushScreen('ExploreStack', {
      screen: 'FlightReview',
      params: { searchRequest: request, currentActiveBookingItem: position },
    })
    // The review reads the state of this request by its cache key.
    void revalidate(request)
  }

  return (
    <PlanStep
      canSave={areTravelersComplete(passengerInfo)}
      onSaveAndApply={onSaveAndApply}
      position={position}
      title="Confirm Flight Travel Details"
    >
      <TripTypeTabs tripType={searchRequest.tripType} />
      <Route flight={flight} />
      <TravelersAndCabin
        cabinHeight="50%"
        cabinClass={cabinClasses.find(({ value }) => value === searchRequest.cabinType)?.id}
        mostOfEach={6}
        onCabinChange={id => {
          const chosen = cabinClasses.find(one => one.id === id)
          if (chosen) dispatch(updateFlightPassengerCabinType({ value: chosen.value }))
        }}
        seatingTitle="Infant seat preference"
        withoutWarning
      />
    </PlanStep>
  )
}

const firstDay = (flight: RevalidatedFlight | undefined) => globalDateFomatting(flight?.legs[0]?.originDetails.date)

const Route = ({ flight: { searchRequest, flightsOptions } }: { flight: FlightEntity }) => {
  const flights = flightsOptions.legs.map(({ selectedFlights }) => selectedFlights[0])

  if (searchRequest.tripType === 'RoundTrip') {
    const days = searchRequest.legs.slice(0, 2).map(({ departureDatetime }) => globalDateFomatting(departureDatetime))
    return (
      <>
        <Leg date={days.filter(Boolean).join(' - ')} dateLabel="Select Dates" flight={flights[0]} />
        <DatesNote />
      </>
    )
  }
  if (searchRequest.tripType === 'OneWay') {
    return (
      <>
        <Leg date={firstDay(flights[0])} dateLabel="When?" flight={flights[0]} />
        <DatesNote />
      </>
    )
  }
  return multiCityTab(flights)
}

const multiCityTab = (flights: (RevalidatedFlight | undefined)[]) => (
  <>
    <DatesNote />
    {flights.map((flight, index) => (
      <View key={index} style={styles.leg}>
        <Leg date={firstDay(flight)} dateLabel="When?" flight={flight} />
      </View>
    ))}
    <Button
      icon={<Image source={addCircle} style={styles.plus} />}
      style={styles.add}
      text="Add a flight"
      type="secondary"
    />
  </>
)

type LegProps = { flight?: RevalidatedFlight; date: string; dateLabel: string }

const Leg = ({ flight, date, dateLabel }: LegProps) => (
  <>
    <Input
      disabled
      editable={false}
      icon="Explore"
      placeholder="Where from?"
      value={flight?.summary.firstFlight.airportName}
    />
    <Input
      disabled
      editable={false}
      icon="Explore"
      placeholder="Where to?"
      value={flight?.summary.lastFlight.airportName}
    />
    <Input disabled editable={false} icon="Calendar" placeholder={dateLabel} value={date} />
  </>
)

const DatesNote = () => (
  <Text body_2 style={styles.note}>
    To change flight dates, please start a new search.
  </Text>
)

const styles = StyleSheet.create({
  note: { color: colorPalette.black[500], textAlign: 'center' },
  leg: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(12),
    paddingBottom: normalize(12),
  },
  plus: { height: normalize(20), width: normalize(20) },
  add: { alignSelf: 'center', width: normalize(235) },
})
