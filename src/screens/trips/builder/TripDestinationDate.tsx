import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PlaceMap } from '@/platform/map'
import type { SheetRef } from '@/platform/sheet'
import { DateRangeCalendarSheet, PlacesSearchSheet, PlaceType } from '@/screens/explore'
import type { PickedPlace } from '@/services/records/places'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'
import { dayText, formatCalendarDate } from '@/services/utils/dates'
import { Input, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { ChoiceRow } from '../answers/ChoiceRow'
import type { TripsStackParams } from '../routes'
import { ThemeDestinationSheet } from './ThemeDestinationSheet'
import { TripBuilderFrame } from './TripBuilderFrame'

const UNKNOWN = "I don't know yet"
const writtenDay = (day: string) => formatCalendarDate(day, 'EEE, MMM d')

export const TripDestinationDate = ({ navigation }: NativeStackScreenProps<TripsStackParams, 'TripDestinationDate'>) => {
  const dispatch = useAppDispatch()
  const { editTrip: draft, pushToTripBuilderTrip: resumed, tripsSearchParams } = useAppSelector(({ trips }) => trips)
  const { themeId } = tripsSearchParams
  const placeSheet = useRef<SheetRef>(null)
  const dateSheet = useRef<SheetRef>(null)

  const [isPlaceUnknown, setPlaceUnknown] = useState(draft.isLocationDisabled ?? false)
  const [areDatesUnknown, setDatesUnknown] = useState(draft.isDatesDisabled ?? false)
  // An existing trip starts with what it has, until this run says otherwise.
  const [place, setPlace] = useState<PickedPlace | null>(
    draft.location ?? (isPlaceUnknown ? null : resumed.location),
  )
  const [{ startDate, endDate }, setDates] = useState(() => {
    const { startDate, endDate } = draft.startDate || areDatesUnknown ? draft : resumed
    return { startDate: dayText(startDate), endDate: dayText(endDate) }
  })

  const pickPlace = (picked: PickedPlace) => {
    setPlace(picked)
    setPlaceUnknown(false)
    placeSheet.current?.dismiss()
  }

  const next = () => {
    dispatch(
      setEditTrip({
        ...draft,
        location: place,
        startDate: startDate || null,
        endDate: endDate || null,
        isLocationDisabled: isPlaceUnknown,
        isDatesDisabled: areDatesUnknown,
      }),
    )
    navigation.navigate('TripBudget')
  }

  const position = place?.geometry?.location
  return (
    <>
      <TripBuilderFrame
        cancelTo="trips"
        isComplete={Boolean(place || isPlaceUnknown) && Boolean(startDate || endDate || areDatesUnknown)}
        onNext={next}
        progress={60}
        question="Where are you going?"
      >
        <View style={styles.answers}>
          <Input
            editable={false}
            icon="Explore"
            onInputPress={() => placeSheet.current?.present()}
            placeholder="Enter destination or event address"
            value={place?.formatted_address ?? place?.description ?? place?.name}
          />
          {position ? (
            <PlaceMap latitude={position.lat} longitude={position.lng} style={styles.map} title={place?.name} />
          ) : null}
          <ChoiceRow
            isChosen={isPlaceUnknown}
            label={UNKNOWN}
            onPress={() => {
              setPlaceUnknown(!isPlaceUnknown)
              setPlace(null)
            }}
          />
        </View>

        <Text h4 role="heading" style={styles.question}>
          When are you going?
        </Text>
        <View style={styles.answers}>
          <Input
            editable={false}
            icon="Calendar"
            onInputPress={() => dateSheet.current?.present()}
            placeholder="Select dates"
            value={startDate && endDate && `${writtenDay(startDate)} - ${writtenDay(endDate)}`}
          />
          <ChoiceRow
            isChosen={areDatesUnknown}
            label={UNKNOWN}
            onPress={() => {
              setDatesUnknown(!areDatesUnknown)
              setDates({ startDate: '', endDate: '' })
            }}
          />
        </View>
      </TripBuilderFrame>

      {themeId ? (
        <ThemeDestinationSheet onPick={pickPlace} ref={placeSheet} snapPoints={['94%']} themeId={themeId} />
      ) : (
        <PlacesSearchSheet
          ref={placeSheet}
          setDestinationValue={pickPlace}
          snapPoints={['94%']}
          type={PlaceType.TRIPS}
        />
      )}
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={{ startDate, endDate }}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => dateSheet.current?.dismiss()}
        onDateSelection={(start, end) => {
          setDates({ startDate: dayText(start), endDate: dayText(end) })
          setDatesUnknown(false)
        }}
        ref={dateSheet}
        snapPoints={['90%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
    </>
  )
}

const styles = StyleSheet.create({
  answers: { gap: normalize(14) },
  map: { borderRadius: normalize(15), height: normalize(150), overflow: 'hidden' },
  question: { fontWeight: '700', marginTop: normalize(12) },
})
