import { DashboardTab, PlanTab } from '@/services/records/routes'
import type { TripSummary, UserVote, WishlistItem } from '@/services/records/trips'
import { counted } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { LearnMore } from '../shared/LearnMore'
import { SavedTripsView } from '../shared/SavedTripsView'
import { OverviewBox } from './OverviewBox'
import { overviewStyles as styles } from './overviewStyles'
import { wishlistProgress } from './progress'

type Props = {
  isOwner: boolean
  items: WishlistItem[]
  votes?: UserVote[]
  summary?: TripSummary
  going: number
  openWishlist: (tab: DashboardTab, planTab: PlanTab) => void
  onSearch: () => void
  onExplain: () => void
}

const heart = (
  <Icon
    color={colorPalette.error[900]}
    name="HeartFilled"
    size={normalize(28)}
    style={{ transform: [{ rotate: '30deg' }] }}
  />
)

export const WishlistBox = ({ isOwner, items, votes, summary, going, openWishlist, onSearch, onExplain }: Props) => {
  if (items.length === 0) {
    return (
      <OverviewBox
        isEmpty
        mark={heart}
        title={
          isOwner
            ? 'Save stays to the Wishlist'
            : 'Your planner has not saved items to the Wishlist for you to vote on. Give them a nudge!'
        }
      >
        {isOwner ? (
          <>
            <Text body_1>
              Search for places to stay and destinations to save to your Wishlist for your Circle to vote on!
            </Text>
            <Button fullWidth onPress={onSearch} text="Start Saving To Your Wishlist" textStyle={styles.longLabel} />
          </>
        ) : null}
        <LearnMore onPress={onExplain} style={styles.explained} text="Learn more about how Wishlists work." />
      </OverviewBox>
    )
  }

  const { voters, travelers, unvoted } = wishlistProgress(items, votes, summary, going)
  const open = () => openWishlist(DashboardTab.GroupPlan, PlanTab.Wishlist)
  return (
    <OverviewBox mark={heart} title="Wishlist">
      <Text body_2 style={styles.figures}>
        {`${counted(items.length, 'Item')} • ${voters}/${travelers} Travelers voted`}
      </Text>
      <Text body_1>
        {unvoted > 0
          ? `You have ${counted(unvoted, 'new stay')} to vote on!`
          : 'You voted on all items, see how everyone in your group is voting!'}
      </Text>
      <SavedTripsView setActiveTabId={open} userTripList={items} />
      <Button fullWidth onPress={open} text="View Wishlist And Vote!" textStyle={styles.longLabel} />
    </OverviewBox>
  )
}
