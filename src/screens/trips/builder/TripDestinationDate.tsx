import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import type { PickedPlace } from '@/services/records/places'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEditTrip } from '@/services/store/tripsSlice'
import { dayText } from '@/services/utils/dates'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { ChoiceRow } from '../answers/ChoiceRow'
import { type TripDates, TripDatesField } from '../answers/TripDatesField'
import { TripPlaceField } from '../answers/TripPlaceField'
import { TripBuilderFrame } from './TripBuilderFrame'

const UNKNOWN = "I don't know yet"

export const TripDestinationDate: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const { editTrip: draft, pushToTripBuilderTrip: resumed, tripsSearchParams } = useAppSelector(({ trips }) => trips)

  // The flags come before the place and the dates, whose starting values depend on them. Otherwise
  // a return to this page would bring back a resumed trip's place that had been marked as unknown.
  const [isPlaceUnknown, setPlaceUnknown] = useState(draft.isLocationDisabled ?? false)
  const [areDatesUnknown, setDatesUnknown] = useState(draft.isDatesDisabled ?? false)
  // A resumed trip starts with its stored values.
  const [place, setPlace] = useState<PickedPlace | null>(draft.location ?? (isPlaceUnknown ? null : resumed.location))
  const [dates, setDates] = useState<TripDates>(() => {
    // Both dates are taken from one source, so that a start date isn't combined with the other
    // source's end date. The draft is used if it has a start date or its dates are marked as
    // unknown.
    const { startDate, endDate } = draft.startDate || areDatesUnknown ? draft : resumed
    // Empty text becomes null, which is how this page stores a missing date.
    return { startDate: dayText(startDate) || null, endDate: dayText(endDate) || null }
  })

  const next = () => {
    dispatch(
      setEditTrip({
        ...draft,
        ...dates,
        location: place,
        isLocationDisabled: isPlaceUnknown,
        isDatesDisabled: areDatesUnknown,
      }),
    )
  }

  return (
    <TripBuilderFrame
      isComplete={Boolean(place || isPlaceUnknown) && Boolean(dates.startDate || dates.endDate || areDatesUnknown)}
      onNext={next}
      question="Where are you going?"
    >
      <View style={styles.answers}>
        <TripPlaceField
          address={place?.formatted_address}
          onPick={picked => {
            setPlace(picked)
            setPlaceUnknown(false)
          }}
          place={place}
          themeId={tripsSearchParams.themeId}
        />
        <ChoiceRow
          isChosen={isPlaceUnknown}
          label={UNKNOWN}
          onPress={() => {
            // A second press takes the flag off again but leaves the place empty, so the page is
            // incomplete until one of the two is chosen.
            setPlaceUnknown(!isPlaceUnknown)
            setPlace(null)
          }}
        />
      </View>

      <Text h4 role="heading" style={styles.question}>
        When are you going?
      </Text>
      <View style={styles.answers}>
        <TripDatesField
          dates={dates}
          onPick={picked => {
            setDates(picked)
            setDatesUnknown(false)
          }}
        />
        <ChoiceRow
          isChosen={areDatesUnknown}
          label={UNKNOWN}
          onPress={() => {
            setDatesUnknown(!areDatesUnknown)
            // Both are cleared, since a remaining date would be stored next to the flag.
            setDates({ startDate: null, endDate: null })
          }}
        />
      </View>
    </TripBuilderFrame>
  )
}

const styles = StyleSheet.create({
  answers: { gap: normalize(14) },
  question: { fontWeight: '700', marginTop: normalize(12) },
})
