import type { UserVote, WishlistItem } from '@/services/records/trips'

import { fromToDay } from '../shared/fromToDay'

const likesOf = ({ VoteCounts }: WishlistItem) => VoteCounts.totalLikes ?? 0

/** The stay that most people like; of several the one that was saved first. */
export const topChoiceOf = (items: WishlistItem[]) =>
  items.reduce<WishlistItem | undefined>((top, item) => (top && likesOf(item) <= likesOf(top) ? top : item), undefined)

/** What somebody has still to vote on stands apart from the rest; both keep their order. */
export const byVote = (items: WishlistItem[], votes: UserVote[] = []) => {
  const voted = new Set(votes.map(({ tripListId }) => tripListId))
  return {
    open: items.filter(({ TripListId }) => !voted.has(TripListId)),
    done: items.filter(({ TripListId }) => voted.has(TripListId)),
  }
}

/** "Mar 5 - Mar 9, 2027" */
export const stayDates = ({ EntityInfo }: WishlistItem) =>
  fromToDay(EntityInfo.searchRequest?.CheckInDate, EntityInfo.searchRequest?.CheckOutDate)
