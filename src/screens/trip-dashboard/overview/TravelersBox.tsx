import EmptyImage from '@assets/marks/EmptyImage.png'
import family from '@assets/marks/overview-travelers.png'
import { Pressable, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Strip } from '@/platform/strip'
import type { SelectedTrip } from '@/services/records/trips'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, AvatarWithName, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { fullNameOf, type TravelerEntry } from '../shared/travelerEntries'
import { OverviewBox } from './OverviewBox'
import { overviewStyles } from './overviewStyles'
import { answersText, inOrder, overviewCounts } from './progress'

type Props = {
  trip: SelectedTrip
  isOwner: boolean
  entries: TravelerEntry[]
  hasTravelers: boolean
  isCircleLoaded: boolean
  onView: () => void
}

const badges = { true: 'Checked', false: 'Removable', null: 'Pending' }

export const TravelersBox = ({ trip, isOwner, entries, hasTravelers, isCircleLoaded, onView }: Props) => {
  const { circleId, circleName, circlePhoto, inviteSentToCircleAt } = trip
  const counts = overviewCounts(trip, entries)
  const planner = entries.find(({ isPlanner }) => isPlanner)
  const isAlone = isOwner && !circleId && Number(trip.numberOfTravellersGoing ?? 0) <= 1
  const isCircleWaiting = isOwner && Boolean(circleId) && !inviteSentToCircleAt && isCircleLoaded

  return (
    <OverviewBox mark={family} title={`Travelers (${counts.going + counts.notGoing + counts.invited})`}>
      {circleId && circleName && inviteSentToCircleAt ? (
        <Pressable
          aria-label={`${circleName}, ${answersText(counts)}`}
          onPress={() => openScreen('TabNavigator', { screen: 'Circles', params: { circleId } })}
          role="button"
          style={({ pressed }) => [overviewStyles.row, pressed && styles.pressed]}
        >
          <Avatar localImg={EmptyImage} size={30} uri={getImageCDNUrl(circlePhoto)} />
          <Text body_1 style={[overviewStyles.text, overviewStyles.bold]}>
            {answersText(counts)}
          </Text>
        </Pressable>
      ) : null}
      <Strip contentContainerStyle={styles.avatars} style={styles.strip}>
        <AvatarWithName
          name={planner?.name}
          role="Planner"
          status={inviteSentToCircleAt ? 'Checked' : undefined}
          subName={isOwner ? 'You' : planner?.name}
          uri={getImageCDNUrl(planner?.picture)}
        />
        {hasTravelers
          ? inOrder(entries).map(entry => (
              <AvatarWithName
                key={entry.key}
                name={fullNameOf(entry)}
                status={badges[`${entry.isGoing}`]}
                uri={getImageCDNUrl(entry.picture)}
              />
            ))
          : null}
      </Strip>
      {isAlone ? (
        <View style={styles.invite}>
          <Button
            fullWidth
            icon={<Icon color={colorPalette.white} name="Send" size={normalize(24)} />}
            onPress={() => openScreen('TripsStack', { screen: 'LinkCircle' })}
            text="Invite Travelers"
          />
          <Text body_2 style={styles.hint}>
            We created a Circle for you, all you have to do is invite your group!
          </Text>
        </View>
      ) : isCircleWaiting ? null : (
        <>
          {isOwner && hasTravelers && counts.going <= 1 ? (
            <Text body_2 style={styles.hint}>
              {"Are you still the only one going? Don't forget you can "}
              <Text style={overviewStyles.bold}>nudge</Text>
              {" your travelers to confirm they're going."}
            </Text>
          ) : null}
          <Button onPress={onView} style={styles.view} text="View" type="secondary" />
        </>
      )}
    </OverviewBox>
  )
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  // The strip scrolls to the edges of its box.
  strip: { marginHorizontal: -normalize(16) },
  avatars: { paddingHorizontal: normalize(6) },
  invite: { backgroundColor: colorPalette.cyan[300], borderRadius: 12, padding: normalize(12) },
  hint: { color: colorPalette.black[500], textAlign: 'center' },
  view: { alignSelf: 'center', paddingHorizontal: normalize(40) },
})
