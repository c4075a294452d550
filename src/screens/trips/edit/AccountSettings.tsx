import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { GroupTypeOption } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { HeaderStack, Text } from '@/ui'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { DeleteTrip } from './DeleteTrip'
import { GoingOption } from './GoingOption'
import { PlannerRows } from './PlannerRows'
import { TripDetailRow } from './TripDetailRow'
import { orNotSpecified, partyText, travelOptionsText } from './tripTexts'
import { useFollowedTrip } from './useFollowedTrip'
import { useIsPlanner } from './useIsPlanner'
import { useOwnAnswers } from './useOwnAnswers'

/** Callers pass `travelers`, but the screen loads its own. */
type Params = { travelers?: unknown }

/** Trip details: all rows for the planner, their own answers for a traveller. */
export const AccountSettings: ScreenOf<Params | undefined> = () => {
  const { bottom } = useSafeAreaInsets()
  const trip = useFollowedTrip()
  const isOwner = useIsPlanner()
  const answered = useAppSelector(({ trips }) => trips.userGoingStatus)
  const { travellers, traveler } = useOwnAnswers()
  const { currentData, error, isFetching, refetch } = travellers
  useRefresh(() => {
    if (!travellers.isUninitialized) refetch()
  })
  const isGroup = trip.setting?.GroupType !== GroupTypeOption.JustMyself

  const going = isGroup ? (
    <View>
      <Text h6_1 style={styles.question}>
        Tell your group if you're going or not going on this trip.
      </Text>
      <GoingOption
        isGoingStatus={isOwner ? trip.setting?.IsOwnerGoing : (traveler.IsGoing ?? answered)}
        isOwner={isOwner}
        refetch={isOwner ? undefined : refetch}
        traveler={traveler}
      />
    </View>
  ) : null

  return (
    <View style={styles.screen}>
      <HeaderStack
        backgroundColor={colorPalette.cyan[900]}
        headerName="Trip Details"
        leftIconColor={colorPalette.white}
        textColor={colorPalette.white}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(28) }]}>
        <CodeToCopy code={trip.code} copied="Trip ID copied" label="TRIP ID" placeholder="0" />
        {isOwner ? (
          <>
            {going}
            <PlannerRows trip={trip} />
            <View style={styles.deletion}>
              <DeleteTrip trip={trip} />
            </View>
          </>
        ) : currentData ? (
          <>
            {going}
            <TripDetailRow
              isMissing={!travelOptionsText(traveler)}
              label="Travel Options"
              onPress={() => openScreen('TripsStack', { screen: 'EditTravelDetails' })}
              value={orNotSpecified(travelOptionsText(traveler))}
            />
            <TripDetailRow
              label="Personal Group"
              onPress={() => openScreen('TripsStack', { screen: 'EditGroupDetails' })}
              value={partyText(traveler)}
            />
          </>
        ) : (
          <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="Your answers couldn't be loaded" />
        )}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { flexGrow: 1, padding: normalize(16) },
  question: { alignSelf: 'center', marginTop: normalize(20), maxWidth: normalize(270), textAlign: 'center' },
  deletion: { marginTop: normalize(24) },
})
