/*
 * The signed-in user's own profile, with facts, active trips and owned circles in three sections.
 * Each section has its own source and its own error message with a retry, so one failure doesn't
 * hide the rest. Only the profile itself holds back the whole screen while it loads. Trips are
 * fetched by a query hook, whereas circles live in a shared context and have to be requested once
 * the screen is mounted.
 */
import edit from '@assets/marks/Edit-icon.png'
import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { openScreen, pushScreen } from '@/platform/navigation'
import { useGetTripsQuery } from '@/services/api/tripsApi'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { openCircle, openTrip } from '@/services/utils/openers'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleView } from './CircleView'
import { MyTripView } from './MyTripView'
import { ProfileFacts } from './ProfileFacts'
import { ProfileFrame } from './ProfileFrame'
import { ProfileLoader } from './ProfileLoader'
import { ProfileSection } from './ProfileSection'
import { activeTrips, birthdayText, fullName, homeText, joinText, ownedCircles } from './profileTexts'
import { useOwnProfile } from './useOwnProfile'

export const ProfileScreen = () => {
  const { userId, profile, isLoading, error, reload } = useOwnProfile()
  const { circles, ensureCircles } = useCircleContext()
  // Missing currentData covers both loading and failure, and NotLoaded gets isFetching and error
  // to tell them apart. The plan-a-trip prompt therefore appears only for a list that did arrive
  // and is empty.
  const trips = useGetTripsQuery()
  // Only the failure is kept here, because the circles themselves arrive through the context.
  // While there are neither circles nor an error, the section counts as fetching.
  const [circlesError, setCirclesError] = useState<unknown>()
  // An empty list stands in until the circles arrive. That can't be mistaken for owning none, as
  // the section checks circles itself before it looks at the length.
  const owned = ownedCircles(circles?.Records ?? [], userId)

  // Used for the first load and for the retry button.
  const loadUserCircles = () => {
    // Clearing the old error first switches the section back to its fetching state during a retry.
    setCirclesError(undefined)
    // A successful result needs no handling here, since the context provides the circles. The
    // catch keeps a rejection from going unhandled and stores it for display.
    ensureCircles().catch(setCirclesError)
  }
  // Lets the mount effect call the function without listing it as a dependency; it is a new
  // function in each render and would start the effect again and again. Effect events may only be
  // called from effects, so the retry button uses loadUserCircles directly.
  const loadFirst = useEffectEvent(loadUserCircles)
  // The empty list ties the request to mounting. Later attempts start from the retry button.
  useEffect(() => loadFirst(), [])

  // Stays after the last hook, so that each render calls the same hooks. The handlers below are
  // plain functions and may follow it.
  if (isLoading) return <ProfileLoader />

  // Shared by the photo placeholder and the edit badge. The loaded profile travels along as a
  // route parameter.
  const handleEditProfile = () => openScreen('MenuStack', { screen: 'EditProfileScreen', params: { profile } })
  const handlePlanTrip = () => pushScreen('TripsStack', { screen: 'TravelersSize' })
  const handleStartCircle = () => openScreen('CirclesStack', { screen: 'CreateCircleNameScreen' })

  return (
    <ProfileFrame
      lines={[profile.email, profile.phoneNumber]}
      name={fullName(profile)}
      photo={
        <View>
          {profile.avatarUrl ? (
            <Avatar size={normalize(140)} uri={getImageCDNUrl(profile.avatarUrl)} />
          ) : (
            <Pressable aria-label="Add a photo" onPress={handleEditProfile} role="button" style={styles.noPhoto}>
              <Icon color={colorPalette.cyan[900]} name="Camera" size={normalize(50)} />
            </Pressable>
          )}
          <Pressable
            aria-label="Edit profile"
            hitSlop={8}
            onPress={handleEditProfile}
            role="button"
            style={styles.edit}
          >
            <Image source={edit} style={styles.editPicture} />
          </Pressable>
        </View>
      }
      title=" Your Profile "
    >
      <ProfileSection title="About">
        {error ? (
          <NotLoaded error={error} isFetching={false} onRetry={reload} title="Your profile couldn't be loaded" />
        ) : (
          <ProfileFacts
            birthday={birthdayText(profile)}
            home={homeText(profile.address)}
            joined={joinText(profile.joinedAt)}
          />
        )}
      </ProfileSection>

      <ProfileSection
        link={{
          text: 'GO TO TRIPS',
          // Opens the Trips tab itself, not a screen on top of it, and passes the inner tab to
          // select.
          onPress: () => openScreen('TabNavigator', { screen: 'Trips', params: { activeTabId: 2 } }),
        }}
        title="Active Trips"
      >
        {!trips.currentData ? (
          <NotLoaded
            error={trips.error}
            isFetching={trips.isFetching}
            onRetry={trips.refetch}
            title="Your trips couldn't be loaded"
          />
        ) : trips.currentData.length > 0 ? (
          activeTrips(trips.currentData, userId).map(trip => (
            <MyTripView details={trip} handlePress={() => openTrip(trip.id)} key={trip.id} />
          ))
        ) : (
          <EmptySection button="Plan A Trip" onPress={handlePlanTrip} text="Plan your next adventure!" />
        )}
      </ProfileSection>

      <ProfileSection
        link={{
          text: 'GO TO MY CIRCLES',
          // The inner tab is chosen by name here, whereas the Trips tab takes a number.
          onPress: () => openScreen('TabNavigator', { screen: 'Circles', params: { activeTabName: 'MANAGE' } }),
        }}
        title="My Circles"
      >
        {!circles ? (
          <NotLoaded
            error={circlesError}
            isFetching={!circlesError}
            onRetry={loadUserCircles}
            title="Your Circles couldn't be loaded"
          />
        ) : owned.length > 0 ? (
          owned.map(({ Id, Name, ImageUrl }) => (
            <CircleView
              details={{ id: Id, title: Name, cover: ImageUrl }}
              handlePress={() => openCircle(Id)}
              key={Id}
            />
          ))
        ) : (
          <EmptySection
            button="Start A Circle"
            onPress={handleStartCircle}
            text={'Collaborate on trip planning with\ndifferent groups of people.'}
          />
        )}
      </ProfileSection>
    </ProfileFrame>
  )
}

/**
 * Replaces the rows of a section whose list has loaded but is empty, and offers the step that
 * would fill it. A line break inside text is kept, which the circles message relies on.
 */
const EmptySection = ({ text, button, onPress }: { text: string; button: string; onPress: () => void }) => (
  <View style={styles.empty}>
    <Text h6_1 style={styles.emptyText}>
      {text}
    </Text>
    <Button onPress={onPress} style={styles.button} text={button} type="secondary" />
  </View>
)

/**
 * Diameter of the placeholder shown without a photo; half of it is the radius, so 150 gives 75 and
 * a full circle.
 */
const DISC = normalize(150)
/**
 * Side of the edit picture and the basis of its offsets, so that the badge stays centred on the
 * photo's edge when its size changes.
 */
const BADGE = normalize(40)

/**
 * For the edit button, top: '50%' puts its upper edge at the middle of the photo, and the negative
 * margin lifts it by half its height. With a badge of 40, it moves up by 20 and sticks out by 20
 * on the right.
 */
const styles = StyleSheet.create({
  noPhoto: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  edit: { marginTop: -BADGE / 2, position: 'absolute', right: -BADGE / 2, top: '50%' },
  editPicture: { height: BADGE, width: BADGE },
  empty: { alignItems: 'center', gap: normalize(16), paddingVertical: normalize(8) },
  emptyText: { color: colorPalette.black[500], textAlign: 'center' },
  button: { alignSelf: 'center', width: normalize(235) },
})
