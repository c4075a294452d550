/*
 * Shows who voted on a stay and with which reactions, above them the totals and, for the owner, a
 * button that saves the stay to the Group Plan. The sheet mounts its content per stay, and that
 * content loads the votes itself. Saving closes the sheet, switches to the plan tab, marks the
 * stay locally and offers to undo; undoing leads back to the Wishlist and refetches it.
 */
import { Image } from 'expo-image'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { useRefreshSignal } from '@/platform/useRefresh'
import { idOfMoved } from '@/services/api/tripChanges'
import { useGetVotesQuery, useMoveTriplistToTripPlanMutation } from '@/services/api/tripsApi'
import { PlanTab } from '@/services/records/routes'
import type { ItemVoter, MovedToPlan, WishlistItem } from '@/services/records/trips'
import { addItemToLocalGroupPlan } from '@/services/store/localMarks'
import { formatDate } from '@/services/utils/dates'
import { showNotSaved } from '@/services/utils/failure'
import { getReactionsStats } from '@/services/utils/getReactionsStats'
import { getNameInitials, shortName } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Button, Divider, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { Thumb } from '../shared/Thumb'
import { offerUndo } from './offerUndo'
import { reactionPictures, reactionWords } from './reactions'
import { StayHeader } from './StayHeader'

type Props = {
  sheet: RefObject<SheetRef | null>
  item: WishlistItem | undefined
  IsOwner: boolean
  setSelectedTripPlanTabId: (tab: PlanTab) => void
  /**
   * Called after an undo, and skipped if the parent doesn't pass it.
   */
  refetchWishlist?: () => void
}

/**
 * The content is mounted with an item only, so the query in it has a real id from the start. The
 * key starts it anew for another stay, which also resets the saving state. The sheet's own handle
 * is turned off, as the content draws a bar with a close icon.
 */
export const WishlistVotersSheet = ({ sheet, item, ...more }: Props) => (
  <BottomSheetModal accessibilityLabel="Reactions" handleComponent={null} ref={sheet} snapPoints={['85%']}>
    {item ? <Voters key={item.TripListId} close={() => sheet.current?.close()} item={item} {...more} /> : null}
  </BottomSheetModal>
)

/**
 * Narrows the item to one that exists and replaces the sheet's ref by a close function, so the
 * content doesn't depend on how it is shown.
 */
type VotersProps = Omit<Props, 'sheet' | 'item'> & { item: WishlistItem; close: () => void }

const Voters = ({ item, IsOwner, close, setSelectedTripPlanTabId, refetchWishlist }: VotersProps) => {
  const { bottom } = useSafeAreaInsets()
  const { TripListId, EntityId, EntityInfo: stay } = item
  // Fetches on each mount even if votes are cached, because others may have voted since. Unlike
  // data, currentData never holds the result of a previous argument, so votes of another stay
  // can't appear under this one.
  const { currentData, isFetching, error, refetch } = useGetVotesQuery(TripListId, { refetchOnMountOrArgChange: true })
  useRefreshSignal(refetch)
  const [moveToPlan] = useMoveTriplistToTripPlanMutation()
  const { save, isSaving } = useSave()
  const voters = currentData?.votes ?? []
  // Mode 0 fills the total, 1 the votes for and 2 those against. Until votes are loaded a dash is
  // shown, since a 0 would claim that nobody has reacted.
  const count = (mode: 0 | 1 | 2) => (currentData ? getReactionsStats(voters, mode) : '–')
  const place = [stay.CityName, stay.CountryName].filter(Boolean).join(', ')
  // The search request may be missing; without the empty object, destructuring would throw.
  const { CheckInDate, CheckOutDate } = stay.searchRequest ?? {}
  // Dates that give an empty text are dropped, so a single date is shown without a dash and no
  // line is drawn when both are missing.
  const dates = [CheckInDate, CheckOutDate].map(date => formatDate(date, 'EEE, MMM d, yyyy')).filter(Boolean)

  // Moves the stay to the plan. What belongs to the open sheet is done in onDone; what must follow
  // every successful save comes after the await.
  const saveToPlan = async () => {
    // Declared outside the callback because save is used just for whether it succeeded, while the
    // undo needs the service's answer.
    let moved: MovedToPlan | undefined
    const isSaved = await save(async () => (moved = await moveToPlan(TripListId).unwrap()), {
      // Skipped if the sheet was closed meanwhile.
      onDone: () => {
        close()
        setSelectedTripPlanTabId(PlanTab.GroupPlan)
      },
      onFailure: showNotSaved,
    })
    // Checks the result rather than relying on onDone, so the local mark and the undo still follow
    // when the sheet was closed during the request. After a failure neither happens.
    if (!isSaved) return
    addItemToLocalGroupPlan(EntityId)
    // Undoing needs both ids: the new plan item's, taken from the answer, and the entity id that
    // was used for the local mark.
    offerUndo({
      planItemId: idOfMoved(moved),
      entityId: EntityId,
      // Uses the parent's callbacks, as the sheet is normally closed by the time somebody presses
      // undo.
      onUndone: () => {
        setSelectedTripPlanTabId(PlanTab.Wishlist)
        refetchWishlist?.()
      },
    })
  }

  // Loaded votes stay visible during a refetch or after a failed one; NotLoaded takes their place
  // only while there are none, and covers both waiting and failure. The bar and totals don't
  // scroll with the voters. Saving is offered to the owner until the stay is marked as added.
  return (
    <View style={styles.sheet}>
      <View style={styles.bar}>
        <Icon accessibilityLabel="Close" name="Close" onPress={close} size={24} />
        <Text h6 role="heading" style={styles.title}>
          Reactions
        </Text>
        <View style={styles.balance} />
      </View>
      <View style={styles.top}>
        <StayHeader stay={stay}>
          <Text body_2 numberOfLines={1}>
            {place}
          </Text>
          {dates.length ? <Text body_2>{dates.join(' - ')}</Text> : null}
        </StayHeader>
        <View style={styles.stats}>
          <Icon color={colorPalette.yellow[900]} name="LoveCheck" size={normalize(30)} />
          <View>
            <Text h4 style={styles.bold}>
              {count(0)}
            </Text>
            <Text body_3>Reactions</Text>
          </View>
          <View style={styles.sides}>
            <Side count={count(1)} label="for it" />
            <Side count={count(2)} isDown label="against it" />
          </View>
          {IsOwner && !item.AddedToPlanner ? (
            <View style={styles.save}>
              <Button
                disabled={isSaving}
                loader={isSaving}
                onPress={() => void saveToPlan()}
                small
                style={styles.saveButton}
                text="Save To Group Plan"
              />
            </View>
          ) : null}
        </View>
        <Divider />
      </View>
      {currentData ? (
        <SheetScrollView contentContainerStyle={[styles.voters, { paddingBottom: bottom + normalize(24) }]}>
          {voters.map((voter, index) => (
            <VoterRow key={index} voter={voter} />
          ))}
        </SheetScrollView>
      ) : (
        <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="The reactions couldn't be loaded" />
      )}
    </View>
  )
}

/**
 * Grouped into one element for screen readers, which read "3 for it" instead of a nameless icon
 * and a number. The count may be a string because of the dash shown before loading.
 */
const Side = ({ count, label, isDown = false }: { count: number | string; label: string; isDown?: boolean }) => (
  <View accessible aria-label={`${count} ${label}`} role="img" style={styles.side}>
    <Thumb color={isDown ? 'gray' : 'yellow'} isDown={isDown} size={normalize(16)} />
    <Text body_2 style={styles.bold}>
      {count}
    </Text>
  </View>
)

const VoterRow = ({ voter: { name, picture, votes } }: { voter: ItemVoter }) => {
  // Uses the first vote alone; further entries of the same voter would not be shown.
  const vote = votes[0]?.votedType
  // A voter with an empty list of votes gets no row.
  if (!vote) return null
  // As in the vote sheet, every type other than LIKE counts as against.
  const isFor = vote.voteType === 'LIKE'
  // The row is read out as a single element. A reaction without a known word gets an empty label.
  return (
    <View accessible style={styles.voter}>
      <Avatar imgAlt={getNameInitials(name).toUpperCase()} uri={getImageCDNUrl(picture)} />
      <Text body_1 numberOfLines={1} style={styles.name}>
        {shortName(name)}
      </Text>
      <View style={styles.reactions}>
        {vote.reactions.map(reaction => (
          <Image
            key={reaction.name}
            accessibilityLabel={reactionWords[reaction.name] ?? ''}
            source={reactionPictures[reaction.name]}
            style={isFor ? styles.liked : styles.disliked}
          />
        ))}
      </View>
      <Thumb color={isFor ? 'yellow' : 'gray'} isDown={!isFor} size={normalize(14)} />
    </View>
  )
}

/**
 * The balance view is as wide as the close icon, which keeps the title centred between them. Three
 * liked pictures need 3 × 40 + 2 × 2 = 124 of the 126 allowed, so a fourth wraps; of the smaller
 * disliked ones, four fit with 4 × 24 + 3 × 2 = 102. Changing a size or the gap means checking
 * these sums again.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  bar: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', padding: normalize(16) },
  title: { fontWeight: '700' },
  balance: { width: 24 },
  top: { gap: normalize(14), paddingHorizontal: normalize(16) },
  stats: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  bold: { fontWeight: '700' },
  sides: { gap: normalize(4), marginLeft: normalize(4) },
  side: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  save: { alignItems: 'flex-end', flex: 1 },
  saveButton: { alignSelf: 'flex-end', paddingHorizontal: normalize(12) },
  voters: { gap: normalize(14), paddingHorizontal: normalize(16), paddingTop: normalize(14) },
  voter: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  name: { flex: 1, fontWeight: '500' },
  // Three in a line leave room for the name.
  reactions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: normalize(2),
    justifyContent: 'flex-end',
    maxWidth: normalize(126),
  },
  liked: { height: normalize(40), width: normalize(40) },
  disliked: { height: normalize(24), width: normalize(24) },
})
