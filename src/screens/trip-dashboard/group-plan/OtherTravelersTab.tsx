/*
 * Lists the other people of a trip and, after a press, shows the bookings of one of them in place
 * of the list. A press stores a request and its traveller; the query runs on that request, and the
 * view changes once it has bookings or an error. Until then the list stays, with a spinner in the
 * pressed row. Going back clears the press, which also skips the query.
 */
import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { newId } from '@/platform/newId'
import { useRefresh } from '@/platform/useRefresh'
import { useGetTripPlannerQuery, useGetTripsBookingsQuery, useGetTripsTravellersQuery } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { TripPlannerProfile, TripTraveller } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { getImageCDNUrl } from '@/services/utils/urls'
import { LoadingSpinner, Text } from '@/ui'
import { AvatarWithSubHeader } from '@/ui/avatars/AvatarWithSubHeader'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { NoBookings } from '../shared/NoBookings'
import { NotLoadedNotice } from '../shared/NotLoadedNotice'
import { TripPlanCard } from '../shared/TripPlanCard'
import { fullNameOf } from '../shared/travelerEntries'
import { Waiting } from '../shared/Waiting'

/**
 * Just the profile is needed, so the planner, who has no traveller record, fits into the same
 * list.
 */
type Traveler = Pick<TripTraveller, 'profile'>

/**
 * An empty name falls back to the email address as well as a missing one.
 */
const nameOf = ({ profile }: Traveler) => fullNameOf(profile) || profile.email

/** The planner may have bookings but isn't in the list of travellers. */
const plannerOf = (
  userId: string | null | undefined,
  profile: TripPlannerProfile | undefined,
): Traveler | undefined => {
  // The id and the profile come from different sources, so either can be missing while the other
  // is there.
  if (!userId || !profile) return undefined
  const { profileName: name, profileLastName: lastName, profilePhoto: picture } = profile
  return { profile: { userId, name, lastName, picture, email: '' } }
}

type Props = { tripId: string; travelers?: TripTraveller[]; plannerProfileInfo?: TripPlannerProfile }

export const OtherTravelersTab = ({ tripId, travelers, plannerProfileInfo }: Props) => {
  const ownId = useAuthContext().auth.user?.userId
  const plannerId = useAppSelector(({ trips }) => trips.selectedTrip.planner?.plannerId)
  // Decides just whether the introduction above the list is shown.
  const { data: plan } = useGetTripPlannerQuery(tripId)
  // The travellers themselves come as a prop; this query gives the error state and the retry for
  // when they are missing.
  const { isError, refetch } = useGetTripsTravellersQuery(tripId)
  // The traveller is kept beside the request, so the head of the bookings view needs no search in
  // the list, which may change meanwhile.
  const [press, setPress] = useState<{
    request: { tripid: string; userid: string; pressId: string }
    traveler: Traveler
  }>()
  // Without a user id the service would return the signed-in user's own bookings.
  const request = press?.request.userid ? press.request : skipToken
  // Unlike data, currentData is undefined while a new argument loads, so the bookings of one
  // traveller don't appear under the name of the next.
  const { currentData, error, refetch: refetchBookings } = useGetTripsBookingsQuery(request)
  // A traveller without a user id gets an empty list at once, and the view opens with the note
  // that nothing is booked. Before any press the list is empty too, but then there is no traveller
  // to open.
  const bookings = request === skipToken ? [] : currentData
  // The view opens with the response, and a failed refresh keeps the bookings.
  const chosen = bookings || error ? press?.traveler : undefined

  // The new pressId makes each press a different query argument, even for the same traveller.
  const handleOtherTravelerPress = (tripid: string, userid: string, traveler: Traveler) =>
    setPress({ request: { tripid, userid, pressId: newId() }, traveler })
  // Refetching a skipped query throws in RTK Query, so the guard is needed: useRefresh can call
  // this while no traveller is open.
  const reload = () => request !== skipToken && void refetchBookings()
  useRefresh(reload)
  const leave = () => setPress(undefined)

  // Comes before the check of the travellers, so that open bookings stay on screen even if that
  // list is missing.
  if (chosen) {
    return (
      <View style={styles.view}>
        <View style={styles.head}>
          <Icon accessibilityLabel="Back to all travelers" name="ArrowLeft" onPress={leave} size={24} />
          <View style={styles.traveler}>
            <AvatarWithSubHeader
              boldHeader
              fullName={nameOf(chosen)}
              setSelectedContacts={leave}
              uri={getImageCDNUrl(chosen.profile.picture)}
              withoutCheckbox
            />
          </View>
        </View>
        {!bookings ? (
          <NotLoadedNotice onRetry={reload} text="The bookings couldn't be loaded" />
        ) : bookings.length > 0 ? (
          <View>
            {bookings.map(item => (
              <TripPlanCard key={item.BookingId} item={item} />
            ))}
          </View>
        ) : (
          <NoBookings text={`${chosen.profile.name || nameOf(chosen)} has not booked any items in your trip!`} />
        )}
      </View>
    )
  }

  // Undefined means still loading or failed. An empty list passes, since the planner may yet be
  // added to it.
  if (!travelers) {
    return isError ? <NotLoadedNotice onRetry={refetch} text="The travelers couldn't be loaded" /> : <Waiting />
  }

  const planner = plannerOf(plannerId, plannerProfileInfo)
  // The planner goes first, unless already among the travellers, and the signed-in user is removed
  // last. With planner P and travellers A and B, A sees P and B, while P sees A and B.
  const others: Traveler[] = [
    ...(planner && !travelers.some(({ profile }) => profile.userId === planner.profile.userId) ? [planner] : []),
    ...travelers,
  ].filter(({ profile }) => profile.userId !== ownId)

  return (
    <View style={styles.view}>
      {plan ? (
        <Text body_2 style={styles.text}>
          Want to join a friend on that museum tour they purchased. Never fear, you can purchase that same ticket here!
        </Text>
      ) : null}
      {others.map((traveler, index) => {
        // The id can be empty; the key of the row then falls back to its position.
        const { userId, picture } = traveler.profile
        const open = () => handleOtherTravelerPress(tripId, userId, traveler)
        return (
          <View key={userId || index} style={styles.row}>
            <View style={styles.traveler}>
              <AvatarWithSubHeader
                fullName={nameOf(traveler)}
                setSelectedContacts={open}
                uri={getImageCDNUrl(picture)}
                withoutCheckbox
              />
            </View>
            {userId === press?.request.userid ? (
              <LoadingSpinner color={colorPalette.cyan[900]} />
            ) : (
              // Hidden from keyboard and screen readers: the row has the same action.
              <Pressable aria-hidden hitSlop={12} onPress={open} tabIndex={-1}>
                <Icon name="ArrowRight" size={20} />
              </Pressable>
            )}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { gap: normalize(16) },
  text: { color: colorPalette.black[500] },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  traveler: { flex: 1 },
  head: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: normalize(12),
    paddingBottom: normalize(12),
  },
})
