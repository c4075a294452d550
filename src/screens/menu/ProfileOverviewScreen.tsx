/*
 * Shows the profile of the traveller whose id is in the route, together with the trips and circles
 * shared with the user. The profile, the shared trips and the circles come from separate sources,
 * so a failed profile replaces only the About section while the others still depend on their own
 * data. From here the user can change the privacy level granted to this person, or open a sheet
 * that explains the levels.
 */
import { Image } from 'expo-image'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { settings } from '@/platform/settings'
import { useRefresh } from '@/platform/useRefresh'
import { useGetSharedTripsQuery } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { hasLargeHeight, hasNotch } from '@/services/utils/device'
import { openCircle, openTrip } from '@/services/utils/openers'
import { counted, initialsOf } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, BottomSheetModal } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleView } from './CircleView'
import { levelStyles } from './levelStyles'
import { ProfileFacts } from './ProfileFacts'
import { ProfileFrame } from './ProfileFrame'
import { ProfileLoader } from './ProfileLoader'
import { ProfileSection } from './ProfileSection'
import { fullName, joinText, mutualCircles } from './profileTexts'
import { RelationshipPrivacy } from './RelationshipPrivacy'
import { SelectRelationshipPrivacy } from './SelectRelationshipPrivacy'
import { TripView } from './TripView'
import { useTravellerProfile } from './useTravellerProfile'

/**
 * Limit for the shared trips and the mutual circles alike, while the section titles count all of
 * them. Five shared trips give a title with 5, three rows and the SEE ALL link; exactly three give
 * no link.
 */
const MAX_ROWS = 3

/** Another traveller's profile, as far as the service discloses it. */
export const ProfileOverviewScreen: ScreenOf<{ profileId: string }> = ({ route }) => {
  const { profileId } = route.params
  // Undefined without a signed-in user, in which case a profile with an id isn't treated as the
  // user's own.
  const ownId = useAuthContext().auth.user?.userId
  const { profile, level, isLoading, isFetching, error, reload } = useTravellerProfile(profileId)
  // currentData belongs to the id asked for now, so trips of a previously shown profile don't
  // appear while the next ones load. The empty default keeps the section hidden until then.
  const { currentData: sharedTrips = [], refetch } = useGetSharedTripsQuery(profileId, { skip: !profileId })
  useRefresh(() => {
    // With an empty id the query above is skipped, so there is no request that could be repeated.
    if (profileId) refetch()
  })
  const { circles } = useCircleContext()

  const levels = useRef<SheetRef>(null)

  // Has to stay below the hooks: returning earlier would change the number of hooks between
  // renders, which React doesn't allow.
  if (isLoading) return <ProfileLoader />

  // Hides the privacy card further down, since users don't grant themselves a level.
  const isOwn = profileId === ownId
  // The user's own profile gets the 'high' style whatever level says. For others without a level
  // this is undefined, which leaves a grey ring and no badge.
  const levelStyle = isOwn ? levelStyles.high : level && levelStyles[level]
  // The circles may not be there yet, so an empty list stands in for them.
  const mutual = mutualCircles(circles?.Records ?? [], ownId, profileId)
  // profile is undefined after a failed load, and the empty object lets the fields be read as
  // undefined. informationLevel comes with the profile and decides whether About is shown; it is
  // separate from level, which drives the ring and the privacy card.
  const { address, birthdate, joinedAt, informationLevel } = profile ?? {}
  const name = profile ? fullName(profile) : ''
  // Hands over the list already loaded, all trips included and not just the rows visible here.
  const goToSharedTrips = () => openScreen('MenuStack', { screen: 'SharedTrips', params: { sharedTrips } })
  // City "Austin" with state "TX" gives "Lives in Austin, TX"; without a state the filter drops
  // the gap and gives "Lives in Austin". Without a city the result is empty, even if a state is
  // known, and ProfileFacts leaves the row out.
  const home = address?.city ? `Lives in ${[address.city, address.state].filter(Boolean).join(', ')}` : ''

  return (
    <ProfileFrame
      lines={[profile?.email, profile?.phoneNumber]}
      name={name}
      photo={
        <View style={[styles.ring, { borderColor: levelStyle?.color ?? colorPalette.black[300] }]}>
          <Avatar
            imgAlt={initialsOf(name)}
            size={normalize(140)}
            uri={getImageCDNUrl(profile?.avatarUrl) || settings.defaultAvatar}
          />
          {levelStyle ? <Image source={levelStyle.badge} style={styles.badge} /> : null}
        </View>
      }
      title={name || 'Profile'}
    >
      {error ? (
        <NotLoaded error={error} isFetching={isFetching} onRetry={reload} title="This profile couldn't be loaded" />
      ) : informationLevel === 'high' ? null : (
        <ProfileSection title="About">
          <ProfileFacts
            birthday={birthdate || undefined}
            home={home}
            joined={joinedAt ? joinText(joinedAt) : undefined}
          />
        </ProfileSection>
      )}
      {!isOwn && level ? (
        <RelationshipPrivacy
          goToPrivacyLevelsScreen={() =>
            openScreen('MenuStack', { screen: 'PrivacySetting', params: { profileId, currentLevel: level } })
          }
          handlePressInfo={() => levels.current?.present()}
          level={level}
        />
      ) : null}
      {sharedTrips.length > 0 ? (
        <ProfileSection
          link={sharedTrips.length > MAX_ROWS ? { text: 'SEE ALL', onPress: goToSharedTrips } : undefined}
          title={counted(sharedTrips.length, 'Shared Trip')}
        >
          {sharedTrips.slice(0, MAX_ROWS).map((trip, index) => (
            <TripView {...trip} handlePress={() => openTrip(trip.Id)} key={trip.Id || index} />
          ))}
        </ProfileSection>
      ) : null}
      {mutual.length > 0 ? (
        <ProfileSection title={counted(mutual.length, 'Mutual Circle')}>
          {mutual.slice(0, MAX_ROWS).map(({ Id, Name, ImageUrl }) => (
            <CircleView
              details={{ id: Id, title: Name, cover: ImageUrl }}
              handlePress={() => openCircle(Id)}
              key={Id}
            />
          ))}
        </ProfileSection>
      ) : null}
      <BottomSheetModal
        accessibilityLabel="Relationship Privacy Settings"
        ref={levels}
        snapPoints={[hasNotch || hasLargeHeight ? '90%' : '95%']}
      >
        <SelectRelationshipPrivacy onClose={() => levels.current?.close()} />
      </BottomSheetModal>
    </ProfileFrame>
  )
}

/**
 * Side of the square badge picture, which is laid over the lower left corner of the ring.
 */
const BADGE = normalize(36)

/**
 * The radius must be at least half the ring's outer size to give a circle. If normalize leaves
 * numbers unchanged, that size is 140 + 2 * 3 + 2 * 3 = 152, half of it is 76, and 80 is enough.
 */
const styles = StyleSheet.create({
  ring: { backgroundColor: colorPalette.white, borderRadius: normalize(80), borderWidth: 3, padding: 3 },
  badge: { bottom: 0, height: BADGE, left: 0, position: 'absolute', width: BADGE },
})
