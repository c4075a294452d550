/*
 * Shows the Wishlist of a trip: the top choice, then the cards still to vote on, then the voted
 * ones. Lists, votes and the current stay come from the parent; this component groups them,
 * decides how many cards to draw, and opens its sheets through refs. Pressing a card's votes or
 * vote button stores that stay as the current one, from which both the vote sheet and the voters
 * sheet take their content. Without a list it shows a retry notice or a waiting state instead.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { useLazyGetVotesQuery, useResetVotesMutation } from '@/services/api/tripsApi'
import { type PlanTab, ProductTab } from '@/services/records/routes'
import type { UserVote, WishlistItem } from '@/services/records/trips'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { NudgeTypes } from '@/services/utils/constants'
import { showNotSaved } from '@/services/utils/failure'
import { counted } from '@/services/utils/texts'
import { Button, Divider, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { LearnMore } from '../shared/LearnMore'
import { NotLoadedNotice } from '../shared/NotLoadedNotice'
import { NudgeButton } from '../shared/NudgeButton'
import type { HandleNudge } from '../shared/useNudge'
import { useTripSearch } from '../shared/useTripSearch'
import { Waiting } from '../shared/Waiting'
import { EmptyWishlist } from './EmptyWishlist'
import { TopChoice } from './TopChoice'
import { TripsOverviewCard } from './TripsOverviewCard'
import { useIncrementalCount } from './useIncrementalCount'
import type { PendingVotes } from './useSaveVote'
import { WishlistExplainer } from './WishlistExplainer'
import { WishlistGuidelineSheet } from './WishlistGuidelineSheet'
import { WishlistVotersSheet } from './WishlistVotersSheet'
import { WishlistVoteSheet } from './WishlistVoteSheet'
import { byVote, stayDates, topChoiceOf } from './wishlist'

/**
 * saveVote and sentVote come from PendingVotes. The parent owns them, so this tab just passes them
 * on and reads which votes are under way.
 */
type WishlistTabProps = PendingVotes & {
  tripId: string
  IsOwner: boolean
  /** Undefined while loading. */
  userTripList?: WishlistItem[]
  /**
   * Read just when there is no list to show, so a failed refetch doesn't replace stays that are
   * already on screen.
   */
  tripListFail: boolean
  userVotes?: UserVote[]
  userVotesError: boolean
  refetchWishlist: () => void
  refetchUserVotes: () => void
  handleNudge: HandleNudge
  canExplain: boolean
  /**
   * Undefined when no stay is selected or the selected one is gone. Both sheets then render empty
   * and are closed by an effect below.
   */
  currentTripItem?: WishlistItem
  setCurrentTripItem: (item: WishlistItem | undefined) => void
  setSelectedTripPlanTabId: (tab: PlanTab) => void
}

/**
 * How long the loader of the reset button stays on after the service has answered.
 */
const LOADER_MS = 1000

export const WishlistTab = ({
  tripId,
  IsOwner,
  userTripList,
  tripListFail,
  userVotes,
  userVotesError,
  saveVote,
  sentVote,
  refetchWishlist,
  refetchUserVotes,
  handleNudge,
  canExplain,
  currentTripItem,
  setCurrentTripItem,
  setSelectedTripPlanTabId,
}: WishlistTabProps) => {
  const guideline = useRef<SheetRef>(null)
  const explainer = useRef<SheetRef>(null)
  const voteSheet = useRef<SheetRef>(null)
  const votersSheet = useRef<SheetRef>(null)
  const search = useTripSearch()
  const { isResetting, resetVoting } = useResetVoting(tripId)

  // Other members vote meanwhile.
  const refetchLists = useEffectEvent(() => {
    // As an effect event, this calls the latest callbacks without being a dependency of the
    // effect, so new function identities from the parent don't start another fetch.
    refetchWishlist()
    refetchUserVotes()
  })
  useEffect(() => {
    // The dashboard's queries start in its own effects, which run after this one; they can't be refetched before.
    const timer = setTimeout(() => refetchLists())
    // Cancels the refetch if the tab unmounts or the trip changes before the timer fires.
    return () => clearTimeout(timer)
  }, [tripId])

  // The planner may remove the stay while one of its sheets is open.
  const hasItem = currentTripItem !== undefined
  // Depends on whether there is an item, not on which one, so changing from one stay to another
  // leaves the sheets alone.
  useEffect(() => {
    if (hasItem) return
    voteSheet.current?.close()
    votersSheet.current?.close()
  }, [hasItem])

  // No key is passed until canExplain is true, so the guide isn't tied to a first visit before
  // then.
  useFirstVisit(canExplain ? 'WhishListGuidelineSeen' : undefined, () => guideline.current?.present(), { mark: 'True' })

  // Without the user's votes, every stay would show "Vote".
  const list = userVotes || userVotesError ? userTripList : undefined
  // Limits the cards of both groups together, with open ones first. With 8 open stays and a limit
  // of 10, all 8 are drawn plus 2 voted ones. With a limit of 5, the voted share would be -3, and
  // slice(0, -3) would draw voted cards too early; Math.max turns it into 0.
  const rendered = useIncrementalCount(list?.length ?? 0)

  const wishes = list ?? []
  // Grouped with the votes as received, for the notice and the mark on the top choice. The groups
  // for the cards use an empty list after a failure, so the two results can differ.
  const toVote = byVote(wishes, userVotes).open
  // After a failed request for the user's votes, every stay shows "Vote".
  const { open, done } = byVote(wishes, userVotesError ? [] : userVotes)
  // Also decides the layout: the full view appears only when there is a top choice, and a loaded
  // list without one counts as empty.
  const top = topChoiceOf(wishes)

  // The item is set along with opening the sheet, because the sheet gets nothing but
  // currentTripItem to know which stay it is about.
  const showVote = (item: WishlistItem) => {
    setCurrentTripItem(item)
    voteSheet.current?.present()
  }
  const showVoters = (item: WishlistItem) => {
    setCurrentTripItem(item)
    votersSheet.current?.present()
  }

  // A plain function rather than a component, so that the cards of both groups become keyed
  // siblings in one array. The check with done.includes compares by reference, so byVote has to
  // return the same objects it was given; copies would make every stay look unvoted.
  const card = (item: WishlistItem) => (
    <TripsOverviewCard
      key={item.TripListId}
      displayDate={stayDates(item)}
      entityId={item.EntityId}
      hotel={item.EntityInfo}
      IsOwner={IsOwner}
      isVoting={sentVote(item.TripListId) !== undefined}
      onReactionsPress={() => showVoters(item)}
      onVotePress={() => showVote(item)}
      showAddToPlanner={!item.AddedToPlanner}
      tripListId={item.TripListId}
      userVoted={done.includes(item)}
      voteCounts={item.VoteCounts}
    />
  )

  // The sheets are outside the condition, so they stay mounted, and their refs stay usable, when
  // the content changes between waiting, empty and full.
  return (
    <View style={styles.tab}>
      {top ? (
        <>
          <LearnMore onPress={() => explainer.current?.present()} text="Learn more about how Wishlists work." />
          {IsOwner ? (
            <View>
              <Button
                fullWidth
                leftIcon={<Icon color={colorPalette.white} name="Search" size={20} />}
                onPress={() => search(ProductTab.Stays)}
                text="Find More Stays"
              />
              <NudgeButton
                handleNudge={handleNudge}
                nudgeType={NudgeTypes.VOTE}
                style={styles.white}
                text="Nudge Your Circle To Vote!"
                type="secondary"
              />
              <Button
                fullWidth
                loader={isResetting}
                onPress={() => void resetVoting()}
                style={styles.plain}
                text="Reset Voting"
                type="tertiary"
              />
            </View>
          ) : null}
          <TopChoice isVoted={!toVote.includes(top)} item={top} />
          <Text h6 style={styles.bold}>{`Total: ${wishes.length}`}</Text>
          {toVote.length > 0 ? <ToVote count={toVote.length} /> : null}
          {/* One list with keys, so that a card keeps its state and focus when it moves to the voted group. */}
          <View style={styles.cards}>
            {[
              ...open.slice(0, rendered).map(card),
              open.length > 0 && done.length > 0 && (
                <View key="divider" style={styles.divider}>
                  <Divider />
                </View>
              ),
              ...done.slice(0, Math.max(0, rendered - open.length)).map(card),
            ]}
          </View>
        </>
      ) : list ? (
        <EmptyWishlist handleNudge={handleNudge} isPlanner={IsOwner} />
      ) : tripListFail ? (
        <NotLoadedNotice onRetry={refetchWishlist} text="The Wishlist couldn't be loaded" />
      ) : (
        <Waiting />
      )}
      <WishlistGuidelineSheet ref={guideline} />
      <WishlistExplainer ref={explainer} />
      <WishlistVoteSheet
        item={currentTripItem}
        saveVote={saveVote}
        sentVote={sentVote(currentTripItem?.TripListId)}
        sheet={voteSheet}
        userVotes={userVotes}
      />
      <WishlistVotersSheet
        IsOwner={IsOwner}
        item={currentTripItem}
        refetchWishlist={refetchWishlist}
        setSelectedTripPlanTabId={setSelectedTripPlanTabId}
        sheet={votersSheet}
      />
    </View>
  )
}

/**
 * Resets the votes of a trip and fetches them again. It holds its own loading flag, because the
 * loader has to outlast the request that useSave follows.
 */
const useResetVoting = (tripId: string) => {
  const [resetVotes] = useResetVotesMutation()
  const [getVotes] = useLazyGetVotesQuery()
  const { save } = useSave()
  const [isResetting, setResetting] = useState(false)

  const resetVoting = async () => {
    setResetting(true)
    await save(() => resetVotes(tripId).unwrap(), {
      onDone: () => showDone({ text1: 'Your votes have been reset!' }),
      onFailure: showNotSaved,
    })
    // Runs after success and failure alike, since a failure is reported through onFailure and
    // doesn't end this function. Nothing waits for the answer.
    void getVotes(tripId)
    // If the reset takes 300 ms, the loader ends after about 1300 ms, whether or not the votes
    // have arrived by then.
    setTimeout(() => setResetting(false), LOADER_MS)
  }

  return { isResetting, resetVoting }
}

/**
 * Rendered for counts above zero only. The quoted strings keep the spaces next to the bold part,
 * which JSX would drop at the line breaks.
 */
const ToVote = ({ count }: { count: number }) => (
  <View style={styles.toVote}>
    <Icon color={colorPalette.error[900]} name="HeartFilled" size={20} />
    <Text body_1 style={styles.toVoteText}>
      {'You have '}
      <Text style={styles.bold}>{counted(count, 'new item')}</Text>
      {' to vote on!'}
    </Text>
  </View>
)

/**
 * The notice's text takes the width left beside the icon, so a long translation or large font
 * wraps inside the border.
 */
const styles = StyleSheet.create({
  tab: { gap: normalize(18) },
  // A secondary button has the same grey as the page.
  white: { backgroundColor: colorPalette.white },
  plain: { backgroundColor: 'transparent' },
  bold: { fontWeight: '700' },
  toVote: {
    alignItems: 'center',
    borderColor: colorPalette.error[900],
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  toVoteText: { flex: 1 },
  cards: { gap: normalize(18) },
  // With the gap: 30 above and below.
  divider: { marginVertical: normalize(12) },
})
