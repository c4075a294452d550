/*
 * Fills the wishlist while it has no items. The planner gets a button that searches for stays,
 * others get one that nudges the planner, and both can open the explanation of wishlists. That
 * sheet is rendered here and opened through a ref, so the parent needs no part in it.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { ProductTab } from '@/services/records/routes'
import { NudgeTypes } from '@/services/utils/constants'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { LearnMore } from '../shared/LearnMore'
import { NudgeButton } from '../shared/NudgeButton'
import type { HandleNudge } from '../shared/useNudge'
import { useTripSearch } from '../shared/useTripSearch'
import { WishlistExplainer } from './WishlistExplainer'

/**
 * Both are optional: without isPlanner the travellers' variant shows, and handleNudge goes to
 * NudgeButton as it is, undefined included.
 */
type Props = { isPlanner?: boolean; handleNudge?: HandleNudge }

export const EmptyWishlist = ({ isPlanner = false, handleNudge }: Props) => {
  // Null until the sheet has mounted, hence the optional call on press.
  const explainer = useRef<SheetRef>(null)
  // Called with the tab alone, in contrast to EmptyGroupPlan, which also passes the number of
  // adults.
  const search = useTripSearch()

  return (
    <View style={styles.view}>
      <LearnMore onPress={() => explainer.current?.present()} text="Learn more about how Wishlists work." />
      <Icon color={colorPalette.error[900]} name="HeartFilled" size={106} style={styles.heart} />
      <Text h5 role="heading" style={styles.title}>
        {isPlanner
          ? 'Save Stays to the Wishlist'
          : 'Your planner has not saved items to the Wishlist for you to vote on'}
      </Text>
      {isPlanner ? (
        <Text body_2 style={styles.text}>
          Search for places to stay and destinations to save to your Wishlist for your Circle to vote on!
        </Text>
      ) : null}
      {isPlanner ? (
        <Button fullWidth onPress={() => search(ProductTab.Stays)} text="Start Saving To Your Wishlist" />
      ) : (
        <NudgeButton handleNudge={handleNudge} nudgeType={NudgeTypes.WISH} text="Send A Nudge!" />
      )}
      <WishlistExplainer ref={explainer} />
    </View>
  )
}

const styles = StyleSheet.create({
  // With the parent's gap of 18: 30 below the tabs.
  view: { marginTop: normalize(12) },
  heart: {
    alignSelf: 'center',
    marginBottom: normalize(36),
    marginTop: normalize(50),
    transform: [{ rotate: '30deg' }],
  },
  title: { fontWeight: '700', marginBottom: normalize(12), textAlign: 'center' },
  text: { marginBottom: normalize(16), textAlign: 'center' },
})
