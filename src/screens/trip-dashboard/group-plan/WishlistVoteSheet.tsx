/*
 * Lets the user vote for or against a stay and pick the reactions that go with it. The outer sheet
 * finds the vote to start from and mounts one form per stay; the form shows that vote until the
 * user changes something, then its own edits. Picked names are matched with the reactions loaded
 * from the service, and the matches are what Save hands over. Saving closes the sheet at once and
 * leaves the request to the parent.
 */
import voting from '@assets/pictures/Voting.webp'
import { Image } from 'expo-image'
import { type RefObject, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { useGetVoteTypesQuery } from '@/services/api/tripsApi'
import type { Reaction, ReactionName, UserVote, Vote, VoteSide, WishlistItem } from '@/services/records/trips'
import { toggled } from '@/services/utils/toggled'
import { Button, Divider, Text } from '@/ui'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { Greyscale } from '@/ui/status/Greyscale'
import { colorPalette, normalize } from '@/ui/theme'

import { NotLoadedNotice } from '../shared/NotLoadedNotice'
import { Thumb } from '../shared/Thumb'
import { likeSizes, reactionPictures, reactionsOf, reactionWords } from './reactions'
import { StayHeader } from './StayHeader'

type Props = {
  sheet: RefObject<SheetRef | null>
  saveVote: (item: WishlistItem, vote: Vote) => Promise<void>
  /**
   * Undefined when no stay is selected; the sheet stays mounted for its ref, but without a form.
   */
  item: WishlistItem | undefined
  /** The pending vote on this item. */
  sentVote?: Vote
  userVotes?: UserVote[]
}

export const WishlistVoteSheet = ({ sheet, saveVote, item, sentVote, userVotes }: Props) => {
  // Undefined while the votes load and for a stay without a vote; the form then starts with no
  // side chosen.
  const earlier = userVotes?.find(({ tripListId }) => tripListId === item?.TripListId)

  // The key gives each stay a new form, so that edits for one don't show up on the next. A pending
  // vote goes before the loaded one: reopening the sheet during a save shows what was just sent,
  // not the older vote.
  return (
    <BottomSheetModal accessibilityLabel="Vote" ref={sheet} snapPoints={['70%']}>
      {item ? (
        <VoteForm
          key={item.TripListId}
          earlier={sentVote ?? earlier?.voteType}
          item={item}
          onSave={vote => {
            // Closes without waiting for the request, whose promise is dropped here. Any feedback
            // on it has to come from saveVote and the pending vote.
            sheet.current?.close()
            void saveVote(item, vote)
          }}
        />
      ) : null}
    </BottomSheetModal>
  )
}

/**
 * Takes [width, height] and falls back to 36 by 36 when the argument is undefined, as for a
 * reaction without an entry in likeSizes. In such an entry, index 0 is the normal size and index 1
 * the picked one.
 */
const sizeOf = ([width, height] = [36, 36]) => ({ height: normalize(height), width: normalize(width) })

const options: { side: VoteSide; label: string }[] = [
  { side: 'LIKE', label: 'I like it ' },
  { side: 'DISLIKE', label: 'Not for me' },
]

const hints: Record<VoteSide, string> = {
  LIKE: 'Vote by sharing 5 descriptive reactions.',
  DISLIKE: 'Vote by sharing 2 descriptive reactions.',
}

/**
 * Turns a vote into form state. Both sides get an array in each case, so picked can be read for
 * either one without a check.
 */
const formOf = (vote: Vote | undefined) => {
  const picked: Record<VoteSide, ReactionName[]> = { LIKE: [], DISLIKE: [] }
  if (!vote) return { choice: undefined, picked }
  // The service may have further vote types; all but LIKE count as DISLIKE.
  const choice: VoteSide = vote.voteType === 'LIKE' ? 'LIKE' : 'DISLIKE'
  // Keeps the names alone. A LIKE vote with two reactions gives two names under LIKE and an empty
  // DISLIKE list; the full reactions are looked up again by name for saving.
  return { choice, picked: { ...picked, [choice]: vote.reactions.map(({ name }) => name) } }
}

type FormProps = { item: WishlistItem; earlier: Vote | undefined; onSave: (vote: Vote) => void }

/**
 * Save is enabled once a side is chosen, at least one picked reaction is known to the service, and
 * no pick offered here is unknown to it. While the vote types load nothing is known, so saving has
 * to wait for them.
 */
const VoteForm = ({ item, earlier, onSave }: FormProps) => {
  const { bottom } = useSafeAreaInsets()
  const { data: voteTypes, isError, refetch } = useGetVoteTypesQuery()
  // Undefined until the first press. Copying the earlier vote into the state instead would miss
  // one that arrives after mounting; once there are edits, a late vote can't overwrite them.
  const [edited, setEdited] = useState<ReturnType<typeof formOf>>()
  // The earlier vote may load while the sheet is open.
  const { choice, picked } = edited ?? formOf(earlier)

  // Builds on the values shown, not on edited, which is still undefined at the first press. The
  // picks of the other side are carried along.
  const toggle = (side: VoteSide, name: ReactionName) =>
    setEdited({ choice, picked: { ...picked, [side]: toggled(picked[side], name) } })

  // The loaded reactions of the chosen side by name. The cast admits that a name may be missing,
  // so each lookup below has to handle undefined.
  const known = choice && (voteTypes?.[choice] as Partial<Record<ReactionName, Reaction>> | undefined)
  // A name without a loaded reaction adds nothing: three picks of which one is unknown give two
  // reactions. If this sheet offers the unknown one, the check below blocks saving until it is
  // deselected; otherwise it is silently left out.
  const reactions = choice ? picked[choice].flatMap(name => known?.[name] ?? []) : []
  // A reaction of an earlier vote that neither this sheet nor the service knows can't be deselected.
  const isComplete =
    choice !== undefined &&
    reactions.length > 0 &&
    picked[choice].every(name => known?.[name] !== undefined || !reactionsOf[choice].includes(name))

  // The foot is outside the scroll view, so Save stays visible under a long list. Its notice needs
  // both an error and missing data, as vote types loaded earlier remain usable after a failed
  // refetch.
  return (
    <>
      <SheetScrollView contentContainerStyle={styles.content}>
        <StayHeader stay={item.EntityInfo}>
          <Text body_2>{[item.EntityInfo.CityName, item.EntityInfo.CountryName].filter(Boolean).join(', \n')}</Text>
        </StayHeader>
        <Divider />
        <Text h4 style={styles.question}>
          Like it?
        </Text>
        <View role="radiogroup" style={styles.options}>
          {options.map(({ side, label }) => {
            // Choosing a side passes picked on unchanged, so switching to the other side and back
            // brings the earlier picks back.
            const isChosen = side === choice
            return (
              <Pressable
                key={side}
                aria-checked={isChosen}
                onPress={() => setEdited({ choice: side, picked })}
                role="radio"
                style={[styles.option, isChosen && styles.chosen]}
              >
                <Thumb color={isChosen ? 'cyan' : 'gray'} isDown={side === 'DISLIKE'} size={normalize(40)} />
                <Text h6 style={[styles.label, isChosen && styles.chosenLabel]}>
                  {label}
                </Text>
              </Pressable>
            )
          })}
        </View>
        {choice ? (
          <>
            <Text body_2 style={styles.centred}>
              {hints[choice]}
            </Text>
            <View style={styles.tiles}>
              {reactionsOf[choice].map(name => {
                // Sets the border and, where likeSizes has an entry, the picture's size. The grey
                // effect is limited to unpicked likes.
                const isPicked = picked[choice].includes(name)
                return (
                  <Pressable
                    key={name}
                    aria-checked={isPicked}
                    aria-label={reactionWords[name]}
                    onPress={() => toggle(choice, name)}
                    role="checkbox"
                    style={[styles.tile, isPicked && styles.picked]}
                  >
                    <Greyscale isGrey={choice === 'LIKE' && !isPicked} style={styles.ground}>
                      <Image
                        contentFit="contain"
                        source={reactionPictures[name]}
                        style={sizeOf(likeSizes[name]?.[isPicked ? 1 : 0])}
                      />
                    </Greyscale>
                  </Pressable>
                )
              })}
            </View>
          </>
        ) : (
          <>
            <Text body_2 style={styles.centred}>
              Participate in voting on Stays and influence your Circles next big trip!
            </Text>
            <Image source={voting} style={styles.banner} />
          </>
        )}
      </SheetScrollView>
      {choice ? (
        <View style={[styles.foot, { paddingBottom: bottom + normalize(8) }]}>
          {isError && !voteTypes ? <NotLoadedNotice onRetry={refetch} text="The reactions couldn't be loaded" /> : null}
          <Button
            disabled={!isComplete}
            fullWidth
            onPress={() => onSave({ voteType: choice, reactions })}
            text="Save"
          />
        </View>
      ) : null}
    </>
  )
}

/**
 * An option keeps its height when chosen: 10 + 2 of padding and a border of 1 make 13, as do 10
 * and a border of 3, if normalize leaves 10 as it is. A picked tile changes its border color but
 * not its width, so the row doesn't shift.
 */
const styles = StyleSheet.create({
  content: {
    gap: normalize(14),
    paddingBottom: normalize(16),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(4),
  },
  question: { fontWeight: '700', textAlign: 'center' },
  options: { flexDirection: 'row', gap: normalize(16) },
  option: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flex: 1,
    gap: normalize(6),
    // Compensates the thicker border of the chosen option.
    paddingBottom: normalize(10) + 2,
  },
  chosen: { borderBottomColor: colorPalette.cyan[900], borderBottomWidth: 3, paddingBottom: normalize(10) },
  label: { color: colorPalette.black[500] },
  chosenLabel: { color: colorPalette.cyan[900], fontWeight: '600' },
  centred: { textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: normalize(8), justifyContent: 'center' },
  tile: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 2,
    height: normalize(60),
    justifyContent: 'center',
    width: normalize(60),
  },
  picked: { borderColor: colorPalette.cyan[900] },
  ground: { backgroundColor: colorPalette.white },
  banner: { alignSelf: 'center', height: normalize(134), width: normalize(224) },
  foot: { gap: normalize(8), paddingHorizontal: normalize(16) },
})
