import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { useDeleteTripTravellerMutation } from '@/services/api/tripsApi'
import type { Circle } from '@/services/records/social'
import type { TripPlannerProfile, TripTraveller } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setShowLinkedCircleNotification } from '@/services/store/tripsSlice'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'
import { Button, Tabs, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'
import { SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'
import { TickCircle } from '@/ui/toasts/TickCircle'
import { ToastNotification } from '@/ui/toasts/ToastNotification'

import { travelerCounts, travelerEntries } from '../shared/travelerEntries'
import { Waiting } from '../shared/Waiting'
import { InviteStart } from './InviteStart'
import { LinkedCircle } from './LinkedCircle'
import { OtherTravelers } from './OtherTravelers'
import { TravelerRow } from './TravelerRow'

type Props = {
  /** Undefined while loading. */
  travelers?: TripTraveller[]
  /** A list failed to load. */
  isIncomplete: boolean
  circleDetail?: Circle
  IsOwner: boolean
  /** Invitations were sent and their toast is due. */
  inviteCompleted: boolean
  onInvitesReported: () => void
  plannerProfileInfo?: TripPlannerProfile
}

enum TravelerGroup {
  Going = 1,
  NotGoing,
  Invited,
}

const TOAST_OFFSET = 50

const answers = { [TravelerGroup.Going]: true, [TravelerGroup.NotGoing]: false, [TravelerGroup.Invited]: null }

const Mark = ({ name }: { name: 'Trash' | 'AlertCircle' }) => (
  <Icon color={colorPalette.error[900]} name={name} size={normalize(16)} />
)

export const TravelersTab = ({
  travelers,
  isIncomplete,
  circleDetail,
  IsOwner,
  inviteCompleted,
  onInvitesReported,
  plannerProfileInfo,
}: Props) => {
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const trip = useOptimisticTrip()
  const isJustLinked = useAppSelector(({ trips }) => trips.showLinkedCircleNotifciation)
  const [group, setGroup] = useState<TravelerGroup>(TravelerGroup.Going)
  /** `TripInviteId`s to remove; undefined outside edit mode. */
  const [tickedIds, setSelection] = useState<string[]>()
  const question = useRef<SheetRef>(null)
  const [deleteTripTraveller] = useDeleteTripTravellerMutation()
  const { save, isSaving } = useSave()

  const [handledInvite, setHandledInvite] = useState(false)
  /** Delays the toast about the linked circle. */
  const [isInviteToastShown, setInviteToastShown] = useState(false)
  if (inviteCompleted !== handledInvite) {
    setHandledInvite(inviteCompleted)
    if (inviteCompleted) {
      setGroup(TravelerGroup.Invited)
      setInviteToastShown(true)
    }
  }
  const showInviteToast = useEffectEvent(() => {
    showDone({
      bottomOffset: TOAST_OFFSET,
      onHide: () => setInviteToastShown(false),
      props: { leftIcon: TickCircle },
      text1: 'Successfully invited travelers',
    })
    onInvitesReported()
  })
  useEffect(() => {
    if (inviteCompleted) showInviteToast()
  }, [inviteCompleted])

  const planner = trip.planner && { ...trip.planner, profileInfo: plannerProfileInfo }
  const entries = travelerEntries({ ...trip, planner }, travelers, circleDetail)
  const { going, notGoing, invited } = travelerCounts(entries)
  const shown = entries.filter(({ isGoing }) => isGoing === answers[group])
  // Selected travellers may have been removed on another device meanwhile.
  const selection = tickedIds?.filter(id => entries.some(({ inviteId }) => inviteId === id))
  const isEditing = selection !== undefined

  const endEditing = () => {
    question.current?.close()
    setSelection(undefined)
  }

  const remove = () => {
    if (isSaving) return
    if (!selection?.length) return endEditing()
    void save(() => deleteTripTraveller({ tripId: trip.id ?? '', ids: selection }).unwrap(), {
      onDone: () => {
        endEditing()
        showToast({
          bottomOffset: TOAST_OFFSET,
          props: { leftIcon: () => <Mark name="Trash" /> },
          text1: 'Travelers have been removed from the trip',
          visibilityTime: 3000,
        })
      },
      log: 'Error removing travelers:',
      // The sheet and the selection stay for another try.
      onFailure: () =>
        showToast({
          bottomOffset: TOAST_OFFSET,
          props: { backgroundColor: colorPalette.error[300], leftIcon: () => <Mark name="AlertCircle" /> },
          text1: 'Failed to remove travelers. Please try again.',
          visibilityTime: 3000,
        }),
    })
  }

  const invite = () =>
    trip.circleId
      ? openScreen('TripsStack', { screen: 'SavedContacts', params: { duringCircleCreation: true } })
      : openScreen('TripsStack', { screen: 'LinkCircle' })

  const head = (
    <View>
      <Text h3 role="heading" style={styles.title}>
        Travelers
      </Text>
      {trip.circleId ? (
        <Text body_2 style={styles.description}>
          Connect a Circle, and manage who's going on your trip.
        </Text>
      ) : null}
    </View>
  )
  const page = [styles.page, { paddingBottom: bottom + normalize(24) }]

  if (!travelers) {
    return (
      <View style={page}>
        {head}
        {isIncomplete ? null : <Waiting />}
      </View>
    )
  }
  if (IsOwner && !trip.circleId && travelers.length === 0) {
    return (
      <View style={page}>
        {head}
        {entries[0] ? <TravelerRow entry={entries[0]} /> : null}
        <InviteStart onInvite={invite} />
      </View>
    )
  }

  return (
    <View style={page}>
      {head}
      <Tabs
        activeTabId={group}
        inlineTab
        onTabItemPress={setGroup}
        style={styles.tabs}
        tabs={[
          { id: TravelerGroup.Going, label: `Going (${going})` },
          { id: TravelerGroup.NotGoing, label: `Not Going (${notGoing})` },
          { id: TravelerGroup.Invited, label: `Invited (${invited})` },
        ]}
      />
      {trip.circleId ? <LinkedCircle circle={circleDetail} trip={trip} /> : null}
      {shown
        .filter(({ isPlanner, isFromCircle }) => isPlanner || isFromCircle)
        .map(entry => (
          <TravelerRow entry={entry} key={entry.key} />
        ))}
      <OtherTravelers
        isClosed={isSaving}
        entries={shown.filter(({ isPlanner, isFromCircle }) => !isPlanner && !isFromCircle)}
        onRemove={() => question.current?.present()}
        selection={selection}
        setSelection={IsOwner ? setSelection : undefined}
      />
      {shown.length === 0 ? (
        <Text body_1 style={styles.empty}>
          Nobody yet
        </Text>
      ) : null}
      {IsOwner && !isEditing ? (
        <Button
          fullWidth
          icon={<Icon color={colorPalette.white} name="Send" size={normalize(24)} />}
          onPress={invite}
          style={{ marginTop: (bottom || normalize(16)) - GAP }}
          text="Invite Travelers"
        />
      ) : null}
      {isJustLinked && isFocused && !isInviteToastShown ? (
        <ToastNotification
          backgroundColor={SUCCESS_BACKGROUND}
          left={<Icon color={colorPalette.success[800]} name="RadioChecked" size={16} />}
          handleClose={() => void dispatch(setShowLinkedCircleNotification(false))}
          showToast
          text="Circle has been linked to trip!"
        />
      ) : null}
      <BottomSheetModal accessibilityLabel="Remove travelers" ref={question}>
        <View style={[styles.question, { paddingBottom: bottom + normalize(12) }]}>
          <Text h6>This action will permanently remove selected Travelers from the Trip.</Text>
          <View>
            <Button fullWidth loader={isSaving} onPress={remove} text="Remove" type="error" />
            <Button disabled={isSaving} fullWidth onPress={endEditing} text="Cancel" type="secondary" />
          </View>
        </View>
      </BottomSheetModal>
    </View>
  )
}

const GAP = normalize(14)

const styles = StyleSheet.create({
  page: {
    backgroundColor: colorPalette.white,
    flexGrow: 1,
    gap: GAP,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(18),
  },
  title: { fontWeight: '700' },
  description: { color: colorPalette.black[500], marginTop: normalize(4) },
  tabs: { flexGrow: 0 },
  // 30 % of the screen, or more where the texts need it.
  question: {
    gap: normalize(12),
    justifyContent: 'space-between',
    minHeight: SCREEN_HEIGHT * 0.3 - normalize(25),
    paddingHorizontal: normalize(16),
  },
  empty: { color: colorPalette.black[500], paddingVertical: normalize(20), textAlign: 'center' },
})
