/*
 * Draws one wishlisted stay as a card: a strip with the vote counts, a picture with its dates, the
 * stay's texts, and a vote button laid over the picture. Voting and showing reactions are handed
 * to the parent through callbacks, while opening the details, moving the stay to the plan and
 * removing it are handled here. The last two take the same path: close the menu, send the mutation
 * through useSave, and after success update the local marks and show a toast. The button that
 * opens the menu is drawn for the owner alone.
 */
import MoreButton from '@assets/marks/MoreButton.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { StayRatings } from '@/screens/stays'
import { useMoveTriplistToTripPlanMutation, useSoftDeleteTriplistMutation } from '@/services/api/tripsApi'
import type { WishlistItem } from '@/services/records/trips'
import { addItemToLocalGroupPlan, removeItemFromLocalWishlist } from '@/services/store/localMarks'
import { showNotSaved } from '@/services/utils/failure'
import { getReviewTextforhotels } from '@/services/utils/hotelTexts'
import { getHotelCostPerDay } from '@/services/utils/prices'
import { Button, LoadingSpinner, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'
import { showDone } from '@/ui/toasts/showDone'

import { Thumb } from '../shared/Thumb'
import { useOpenOffer } from '../shared/useOpenOffer'

type Props = {
  hotel: WishlistItem['EntityInfo']
  /** Identifies the stay in the saved marks of search results. */
  entityId: string
  /**
   * Both mutations are sent with this id, while the local marks are keyed by entityId, so the two
   * must not be swapped.
   */
  tripListId: string
  /**
   * Either count may be missing; the spoken label then says 0.
   */
  voteCounts?: Partial<WishlistItem['VoteCounts']>
  displayDate: string
  IsOwner: boolean
  /**
   * Hides the save button in the menu; removal stays available either way.
   */
  showAddToPlanner?: boolean
  userVoted?: boolean
  /**
   * Swaps the heart icon for a spinner. The button can still be pressed meanwhile, so a pending
   * vote can be looked at or changed.
   */
  isVoting?: boolean
  onVotePress: () => void
  onReactionsPress: () => void
}

export const TripsOverviewCard = ({
  hotel,
  entityId,
  tripListId,
  voteCounts = {},
  displayDate,
  IsOwner,
  showAddToPlanner = true,
  userVoted = false,
  isVoting = false,
  onVotePress,
  onReactionsPress,
}: Props) => {
  // Added below the menu's buttons, so that the system's bar at the bottom of the screen doesn't
  // cover them.
  const { bottom } = useSafeAreaInsets()
  const menu = useRef<SheetRef>(null)
  const { openStay } = useOpenOffer()
  const [moveToPlan] = useMoveTriplistToTripPlanMutation()
  const [removeFromWishlist] = useSoftDeleteTriplistMutation()
  // Two separate savers, so that each action has its own isSaving: this one drives the loader of
  // the menu button, the other fades the whole card.
  const moving = useSave()
  const removal = useSave()
  const { DisplayName, CityName, PropertyCategory, TripAdvisor } = hotel
  // Falsy without a rating, in which case no review text is looked up and the filter in the label
  // below drops this part.
  const verdict = TripAdvisor?.Rating && getReviewTextforhotels(TripAdvisor.Rating)
  const { totalLikes, totalDislikes } = voteCounts
  // A falsy price leaves out both the price line and its part of the spoken label.
  const price = getHotelCostPerDay(hotel.LowestPackagePrice, hotel.searchRequest)

  // Shared by the text, the spinner and the icon of the vote button, whose background turns white
  // once the user has voted; white content would vanish on it.
  const voteColor = userVoted ? colorPalette.black[400] : colorPalette.white

  const open = () => openStay(hotel, { showOnlyDetails: true })

  // Saves the stay to the plan. The unwrap call turns an error result into a rejection; without it
  // the mutation would resolve even after a failure, and the code below would treat the stay as
  // saved.
  const move = async () => {
    menu.current?.close()
    if (!(await moving.save(() => moveToPlan(tripListId).unwrap(), { onFailure: showNotSaved }))) return
    // Reached after a successful save alone, so that search results don't mark a stay which the
    // service refused.
    addItemToLocalGroupPlan(entityId)
    showDone({ text1: 'Added to Plan!' })
  }

  // Works like move, but shows its progress on the card, as this menu button has no loader. The
  // card doesn't hide itself after success: it stays until the parent stops rendering it.
  const remove = async () => {
    menu.current?.close()
    if (!(await removal.save(() => removeFromWishlist(tripListId).unwrap(), { onFailure: showNotSaved }))) return
    removeItemFromLocalWishlist(entityId)
    showDone({ text1: 'Removed from Wishlist!', props: { leftIcon: TrashMark } })
  }

  // The strip's buttons, the picture, the texts and the vote button are separate press areas, so
  // voting or opening the menu doesn't open the details as well.
  return (
    <View style={[styles.card, removal.isSaving && styles.leaving]}>
      <View style={styles.strip}>
        <Pressable
          aria-label={`Votes on ${DisplayName}: ${totalLikes ?? 0} for it, ${totalDislikes ?? 0} against it`}
          hitSlop={10}
          onPress={onReactionsPress}
          role="button"
          style={({ pressed }) => [styles.counts, pressed && styles.pressed]}
        >
          <Thumb color="yellow" size={normalize(18)} />
          <Text body_2 style={styles.bold}>
            {totalLikes}
          </Text>
          <Thumb color="yellow" isDown size={normalize(18)} />
          <Text body_2 style={styles.bold}>
            {totalDislikes}
          </Text>
        </Pressable>
        {IsOwner ? (
          <Pressable
            aria-label={`More for ${DisplayName}`}
            hitSlop={10}
            onPress={() => menu.current?.present()}
            role="button"
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Image source={MoreButton} style={styles.more} />
          </Pressable>
        ) : null}
      </View>
      {/* Hidden from keyboard and screen readers: the texts below have the same action. */}
      <Pressable aria-hidden onPress={open} style={({ pressed }) => pressed && styles.pressed} tabIndex={-1}>
        <Image contentFit="cover" source={hotel.DefaultImage?.FullSize} style={styles.picture} />
        <DateChip isOnPicture text={displayDate} />
      </Pressable>
      <Pressable
        aria-label={[DisplayName, CityName, verdict, displayDate, price && `${price} per night`]
          .filter(Boolean)
          .join(', ')}
        onPress={open}
        role="button"
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <Text h6 numberOfLines={2} style={styles.bold}>
          {DisplayName}
        </Text>
        <Text body_2 style={styles.gray}>
          {CityName}
        </Text>
        <StayRatings hotel={hotel} />
        {PropertyCategory ? (
          <Text body_2 style={styles.gray}>
            {PropertyCategory}
          </Text>
        ) : null}
        {price ? <Text h5 style={styles.bold}>{`${price} per night`}</Text> : null}
      </Pressable>
      <Pressable
        aria-label={userVoted ? `You voted on ${DisplayName}. Change your vote` : `Vote on ${DisplayName}`}
        hitSlop={8}
        onPress={onVotePress}
        role="button"
        style={({ pressed }) => [styles.vote, userVoted && styles.voted, pressed && styles.pressed]}
      >
        <Text body_1 style={[styles.voteText, { color: voteColor }]}>
          {userVoted ? 'You Voted' : 'Vote'}
        </Text>
        {isVoting ? (
          <LoadingSpinner color={voteColor} />
        ) : (
          <Icon color={voteColor} name={userVoted ? 'LoveCheck' : 'HeartDefault'} size={18} />
        )}
      </Pressable>
      <BottomSheetModal accessibilityLabel={`What to do with ${DisplayName}`} ref={menu} snapPoints={[normalize(200)]}>
        <View style={[styles.menu, { paddingBottom: bottom }]}>
          {showAddToPlanner ? (
            <Button
              disabled={moving.isSaving}
              fullWidth
              loader={moving.isSaving}
              onPress={() => void move()}
              text="Save To Group Plan"
            />
          ) : null}
          <Button fullWidth onPress={() => void remove()} text="Remove from Wishlist" type="secondary" />
        </View>
      </BottomSheetModal>
    </View>
  )
}

/**
 * Handed to the toast as a component, not as an element. Being defined at module level, it keeps
 * the same identity across renders of the card.
 */
const TrashMark = () => <Icon color={colorPalette.error[900]} name="Trash" size={normalize(16)} />

/**
 * These heights also place the vote button. If normalize left the numbers as they are, its top
 * would be 48 + 182 - 30 - 12 = 188 and its lower edge 218, which is 12 above the picture's end at
 * 230. The strip and the picture therefore need fixed heights, and nothing may be put between them
 * without changing that sum.
 */
const STRIP_HEIGHT = normalize(48)
const PICTURE_HEIGHT = normalize(182)
const VOTE_HEIGHT = normalize(30)

/**
 * The leaving style also switches off pointer events, so the card can't be pressed while its
 * removal runs. The hidden overflow of the card clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    boxShadow: '0 2px 6px rgba(46, 46, 48, 0.08)',
    overflow: 'hidden',
  },
  leaving: { opacity: 0.4, pointerEvents: 'none' },
  strip: {
    alignItems: 'center',
    flexDirection: 'row',
    height: STRIP_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: normalize(12),
  },
  counts: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 100,
    flexDirection: 'row',
    gap: normalize(6),
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(6),
  },
  pressed: { opacity: 0.75 },
  more: { height: 20, width: 20 },
  picture: { backgroundColor: colorPalette.black[200], height: PICTURE_HEIGHT, width: '100%' },
  // A sibling of the card's press area, since screen readers ignore nested buttons.
  vote: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colorPalette.error[900],
    borderRadius: 100,
    flexDirection: 'row',
    gap: normalize(8),
    height: VOTE_HEIGHT,
    justifyContent: 'center',
    position: 'absolute',
    top: STRIP_HEIGHT + PICTURE_HEIGHT - VOTE_HEIGHT - normalize(12),
    width: normalize(152),
  },
  voted: { backgroundColor: colorPalette.white },
  voteText: { fontWeight: '700' },
  body: { gap: normalize(4), padding: normalize(14) },
  bold: { fontWeight: '700' },
  gray: { color: colorPalette.black[500] },
  menu: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
})
