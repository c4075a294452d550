import type { SelectedTrip, TripPlanItem, TripSummary, UserVote, WishlistItem } from '@/services/records/trips'
import { HOUR } from '@/services/utils/durations'

import { fullNameOf, type TravelerEntry, travelerCounts, UNLISTED_PLANNER } from '../shared/travelerEntries'

const NEW_FOR_MS = 48 * HOUR

type Summary = Partial<TripSummary> | undefined
type Vote = Partial<UserVote> & { UserId?: string }

/** The number of voters is estimated from the summary, the user's votes and the most voted item. */
export const wishlistProgress = (
  items: Pick<WishlistItem, 'TripListId' | 'VoteCounts'>[],
  votes: Vote[] = [],
  summary: Summary,
  going: number,
) => {
  const voted = summary?.uniqueVoters || new Set(votes.map(({ userId, UserId }) => userId ?? UserId)).size
  const most = Math.max(
    0,
    ...items.map(({ VoteCounts: { totalLikes = 0, totalDislikes = 0 } }) => totalLikes + totalDislikes),
  )
  const travelers = Math.max(summary?.totalTravelers ?? 0, going)
  const done = new Set(votes.map(({ tripListId }) => tripListId))
  return {
    voters: Math.min(Math.max(voted, most), travelers),
    travelers,
    unvoted: items.filter(({ TripListId }) => !done.has(TripListId)).length,
  }
}

export const planProgress = (
  items: Pick<TripPlanItem, 'CreatedAt'>[],
  summary: Summary,
  going: number,
  now = Date.now(),
) => ({
  purchased: summary?.purchasedTravelers ?? 0,
  travelers: Math.max(summary?.tripTravelers ?? 0, going),
  added: items.filter(({ CreatedAt }) => new Date(CreatedAt).getTime() > now - NEW_FOR_MS).length,
})

type NudgeFacts = {
  isOwner: boolean
  hasWishes: boolean
  hasPlan: boolean
  hasTravelers: boolean
  isGoing: boolean | null
  going: number
}

export const canNudge = ({ isOwner, hasWishes, hasPlan, hasTravelers, isGoing, going }: NudgeFacts) => {
  if (hasWishes && hasPlan) return false
  return isOwner ? hasTravelers : isGoing !== false || going <= 1
}

/** `IsOwnerGoing` counts the planner once; without it, their record among the travellers counts like any other. */
export const overviewCounts = ({ setting }: SelectedTrip, entries: TravelerEntry[]) => {
  const isOwnerGoing = setting?.IsOwnerGoing === true
  const counts = travelerCounts(
    entries.filter(({ isPlanner, key }) => !isPlanner || (!isOwnerGoing && key !== UNLISTED_PLANNER)),
  )
  return { ...counts, going: counts.going + Number(isOwnerGoing) }
}

const places = { true: 0, null: 1, false: 2 }

/** Going, then undecided, then not going, each by name; pending circle invitations last. */
export const inOrder = (entries: TravelerEntry[]) => {
  const nameOf = (entry: TravelerEntry) => fullNameOf(entry).toLowerCase()
  const travelers = entries.filter(({ isPlanner, isOpenInvitation }) => !isPlanner && !isOpenInvitation)
  return [
    ...travelers.sort(
      (one, other) => places[`${one.isGoing}`] - places[`${other.isGoing}`] || nameOf(one).localeCompare(nameOf(other)),
    ),
    ...entries.filter(({ isOpenInvitation }) => isOpenInvitation),
  ]
}

/** "2 going • 1 not going • 3 invited", without zero counts. */
export const answersText = ({ going, notGoing, invited }: { going: number; notGoing: number; invited: number }) =>
  [going && `${going} going`, notGoing && `${notGoing} not going`, invited && `${invited} invited`]
    .filter(Boolean)
    .join(' • ')

const sectionsList = [
  {
    id: 'tripDetails',
    title: 'Trip Details',
    content: 'With a few minor details, Wenlow can super charge your Trip experience.',
  },
  {
    id: 'wishlist',
    title: 'Create a Wishlist',
    content: 'Create a list of your favorite stays and vote with your group to find the best choice.',
  },
  {
    id: 'travelers',
    title: 'Add Travelers',
    content: 'Link one of your Circles and make this trip a group experience.',
  },
  {
    id: 'finalize',
    title: 'Save & Finalize Group Plan',
    content: 'Planner shares the group plan with travelers.',
  },
] as const

export const checklistOf = (trip: SelectedTrip, wishlist: number, travelers: number) => {
  const completed = {
    tripDetails: Boolean(trip.location && trip.startDate && trip.endDate),
    wishlist: wishlist > 0,
    travelers: travelers > 0,
    finalize: Boolean(trip.lastGroupPlanReadySentOn),
  }
  return sectionsList.map(step => ({ ...step, completed: completed[step.id] }))
}
