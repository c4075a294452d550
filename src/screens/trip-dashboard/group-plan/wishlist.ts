import type { UserVote, WishlistItem } from '@/services/records/trips'

import { dateRangeText } from '../shared/dateRangeText'

const likesOf = ({ VoteCounts }: WishlistItem) => VoteCounts.totalLikes ?? 0

/** The item with most likes; the earlier one in a tie. */
export const topChoiceOf = (items: WishlistItem[]) =>
  items.reduce<WishlistItem | undefined>((top, item) => (top && likesOf(item) <= likesOf(top) ? top : item), undefined)

/** Splits the items by whether the user has voted on them; both lists keep their order. */
export const byVote = (items: WishlistItem[], votes: UserVote[] = []) => {
  const voted = new Set(votes.map(({ tripListId }) => tripListId))
  return {
    open: items.filter(({ TripListId }) => !voted.has(TripListId)),
    done: items.filter(({ TripListId }) => voted.has(TripListId)),
  }
}

/** "Mar 5 - Mar 9, 2027" */
export const stayDates = ({ EntityInfo }: WishlistItem) =>
  dateRangeText(EntityInfo.searchRequest?.CheckInDate, EntityInfo.searchRequest?.CheckOutDate)
