/*
 * Fills the group plan while it has no items, in two variants. A planner gets a tile for each
 * product, which starts a search for the trip; a traveller gets a button to nudge the planner.
 * Both end with a link that calls the parent, which decides what to open.
 */
import howtriplistworks from '@assets/marks/howtriplistworks.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'
import { NudgeTypes } from '@/services/utils/constants'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'
import { SquaredIconCard } from '@/ui/tiles/SquaredIconCard'

import { LearnMore } from '../shared/LearnMore'
import { NudgeButton } from '../shared/NudgeButton'
import { products } from '../shared/products'
import type { HandleNudge } from '../shared/useNudge'
import { useTripSearch } from '../shared/useTripSearch'

type Props = {
  /**
   * Chooses the whole middle part: the planner can add items, others can just ask for them.
   */
  isPlanner: boolean
  /**
   * Used in the travellers' variant alone; the planner has nobody to nudge.
   */
  handleNudge: HandleNudge
  onReadMore: () => void
}

export const EmptyGroupPlan = ({ isPlanner, handleNudge, onReadMore }: Props) => {
  const search = useTripSearch()
  // The operator also replaces 0, so a trip without settings, without a count or with a count of 0
  // searches for 1 adult; a count of 4 stays 4.
  const adults = useOptimisticTrip().setting?.AdultsCount || 1
  return (
    <View style={styles.view}>
      <Image contentFit="contain" source={howtriplistworks} style={styles.picture} />
      {isPlanner ? (
        <>
          <Text h5 role="heading" style={styles.title}>
            You haven&apos;t saved items to the Group Plan for your Circle yet, get going!
          </Text>
          <Text body_2 style={styles.text}>
            You can save final selections here from the Wishlist if your Circle voted or you can choose for them. You
            can also search for the best Activities, Flight and Car options to recommend to your group!
          </Text>
          <View style={styles.tiles}>
            {products.map(({ name, picture, tab }) => (
              <SquaredIconCard img={picture} key={tab} onPress={() => search(tab, adults)} text={name} />
            ))}
          </View>
        </>
      ) : (
        <>
          <Text h5 role="heading" style={styles.title}>
            {'No items have been saved\nto your Group Plan yet'}
          </Text>
          <Text body_2 style={styles.text}>
            {'Your trip planner must be busy curating the best\ntravel experiences for you! Check back soon!'}
          </Text>
          <NudgeButton handleNudge={handleNudge} nudgeType={NudgeTypes.PLAN} text="Send A Nudge!" />
        </>
      )}
      <LearnMore onPress={onReadMore} text="Learn more about how Group Plan work." />
    </View>
  )
}

/**
 * The gap of the view spaces the direct children of both fragments too, since a fragment adds no
 * view of its own. Texts and tiles therefore need no margins.
 */
const styles = StyleSheet.create({
  view: { gap: normalize(16) },
  picture: { alignSelf: 'center', height: normalize(96), marginTop: normalize(20), width: normalize(96) },
  title: { fontWeight: '700', textAlign: 'center' },
  text: { textAlign: 'center' },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
})
