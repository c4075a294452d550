import { StyleSheet, View } from 'react-native'

import { openScreen, pushScreen } from '@/platform/navigation'
import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { GroupTypeOption, type SelectedTrip } from '@/services/records/trips'
import { normalize } from '@/ui/theme'

import { TripDetailRow } from './TripDetailRow'
import {
  budgetText,
  datesText,
  groupSizeText,
  orNotSpecified,
  partyText,
  paymentText,
  themeText,
  travelOptionsText,
} from './tripTexts'

export const PlannerRows = ({ trip }: { trip: SelectedTrip }) => {
  const { data: themes } = useGetTripsThemesQuery(undefined, { skip: !trip.themeId })
  const { setting = {}, location, themeId } = trip
  const travelOptions = travelOptionsText(setting)
  const address = location?.formatted_address ?? ''
  const dates = datesText(trip)

  return (
    <View style={styles.rows}>
      <TripDetailRow
        label="Trip Name"
        onPress={() => openScreen('TripsStack', { screen: 'EditTripName' })}
        value={trip.name ?? ''}
      />
      <TripDetailRow
        isMissing={!trip.image}
        label="Cover Photo"
        onPress={() => openScreen('TripsStack', { screen: 'EditTripCoverPhoto' })}
        value={Boolean(trip.image)}
      />
      <TripDetailRow
        label="Theme"
        onPress={() => pushScreen('ExploreStack', { screen: 'ThemesPage', params: { themeId } })}
        value={themeText(themeId, themes)}
      />
      <TripDetailRow
        label="Group Size"
        onPress={() => openScreen('TripsStack', { screen: 'EditTravelersSize' })}
        value={groupSizeText(setting)}
      />
      {setting.GroupType === GroupTypeOption.JustMyself ? null : (
        <TripDetailRow
          label="Payment Type"
          onPress={() => openScreen('TripsStack', { screen: 'EditPaymentSelector' })}
          value={paymentText(setting)}
        />
      )}
      <TripDetailRow
        label="Personal Group"
        onPress={() => openScreen('TripsStack', { screen: 'EditGroupDetails' })}
        value={partyText(setting)}
      />
      <TripDetailRow
        isMissing={!travelOptions}
        label="Travel Options"
        onPress={() => openScreen('TripsStack', { screen: 'EditTravelDetails' })}
        value={orNotSpecified(travelOptions)}
      />
      <TripDetailRow
        isMissing={!address}
        label="Where are you going?"
        onPress={() => openScreen('TripsStack', { screen: 'EditTripLocation' })}
        value={address}
      />
      <TripDetailRow
        isMissing={!dates}
        label="When are you going?"
        onPress={() => openScreen('TripsStack', { screen: 'EditTripDates' })}
        value={dates}
      />
      <TripDetailRow
        isMissing={!setting.BudgetType}
        label="Estimated Budget"
        onPress={() => openScreen('TripsStack', { screen: 'EditTripBudget' })}
        value={budgetText(setting)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ rows: { marginTop: normalize(8) } })
