import type { CircleMember } from '@/services/records/social'
import type {
  MovedToPlan,
  SelectedTrip,
  Trip,
  TripInvitee,
  TripPlanItem,
  TripTraveller,
  TripTravellerUpdate,
  TripUpdateRequest,
  TripVote,
  UserVote,
  VoteSide,
  WishlistItem,
} from '@/services/records/trips'
import { dayText } from '@/services/utils/dates'
import { isSame } from '@/services/utils/keepUnchanged'
import { isSamePhone } from '@/services/utils/phones'

type Changes = Partial<TripUpdateRequest>

const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as {
    [Name in keyof Fields]: Exclude<Fields[Name], undefined>
  }

/** Applies changes to a trip. */
export const withChanges = <Known extends SelectedTrip>(
  trip: Known,
  { coverImage, setting, ...changes }: Changes,
): Known => ({
  ...trip,
  ...withoutGaps(changes),
  ...(coverImage !== undefined && { image: coverImage || null }),
  ...(setting && { setting: { ...trip.setting, ...withoutGaps(setting) } }),
})

/** The service returns images with their folder and dates with a time, but accepts both without. */
const inOneForm = (trip: Trip) => ({
  ...trip,
  image: trip.image?.replace(/^public\//, ''),
  startDate: dayText(trip.startDate),
  endDate: dayText(trip.endDate),
})

/** Whether a trip has these changes. */
export const hasChanges = (trip: Trip | undefined, changes: Changes) =>
  trip !== undefined && isSame(inOneForm(withChanges(trip, changes)), inOneForm(trip))

/** An update without ids changes the record of the user who sends it. */
const isMeant = ({ travellerInfo }: TripTraveller, { Id, TripInviteId }: TripTravellerUpdate, userId?: string) => {
  if (Id) return travellerInfo.Id === Id
  if (TripInviteId) return travellerInfo.TripInviteId === TripInviteId
  return Boolean(userId) && travellerInfo.TravellerUserId === userId
}

/** Applies an update to the traveller that it is for. */
export const withAnswers = (traveller: TripTraveller, answers: TripTravellerUpdate, userId?: string): TripTraveller => {
  const { isGoing: IsGoing, TravelOptions, AdultsCount, ChildrenCount } = answers
  if (!isMeant(traveller, answers, userId)) return traveller
  const given = withoutGaps({ IsGoing, TravelOptions, AdultsCount, ChildrenCount })
  return { ...traveller, travellerInfo: { ...traveller.travellerInfo, ...given } }
}

export const hasAnswers = (travellers: TripTraveller[], answers: TripTravellerUpdate, userId?: string) =>
  travellers.some(
    traveller => isMeant(traveller, answers, userId) && isSame(withAnswers(traveller, answers, userId), traveller),
  )

/** A new trip until the list has reloaded. Only the service knows its code. */
export const newTrip = (id: string, name: string, plannerId = ''): Trip => ({
  id,
  name,
  code: '',
  status: 'Planning',
  planner: { plannerId },
  image: null,
  circleId: null,
  circleName: null,
  circlePhoto: null,
  location: null,
  startDate: null,
  endDate: null,
  themeId: null,
  numberOfTravellersGoing: 0,
  inviteSentToCircleAt: null,
  lastGroupPlanReadySentOn: null,
})

/** Trips without dates come after upcoming ones, newest first. */
export const withNewTrip = (trips: Trip[], made: Trip) => {
  if (trips.some(({ id }) => id === made.id)) return trips
  const isAhead = ({ startDate, status }: Trip) => startDate !== null && status !== 'Past'
  const place = trips.filter(isAhead).length
  return [...trips.slice(0, place), made, ...trips.slice(place)]
}

const isListed = (travellers: TripTraveller[], { UserId, Email, Phone }: TripInvitee) =>
  travellers.some(
    ({ travellerInfo: known }) =>
      (UserId && known.TravellerUserId === UserId) ||
      (Email && known.Email.toLowerCase() === Email.toLowerCase()) ||
      isSamePhone(known.Phone, Phone),
  )

/** Whether all invitees are among the travellers. Those with only a name can't be identified. */
export const areInvited = (travellers: TripTraveller[], people: TripInvitee[]) =>
  people.every(person => isListed(travellers, person))

type Newcomer = TripInvitee & { picture?: string; isFromCircle?: boolean }

export const newcomerOf = ({ UserId, Name, ImageUrl }: CircleMember): Newcomer => ({
  UserId,
  Name,
  Phone: '',
  picture: ImageUrl,
  isFromCircle: true,
})

/** Adds invitees to the travellers. They can't be removed until the list has reloaded with their ids. */
export const withInvited = (travellers: TripTraveller[], people: Newcomer[]): TripTraveller[] => [
  ...travellers,
  ...people
    .filter(person => !isListed(travellers, person))
    .map(
      ({ UserId = '', Name, Email = '', Phone, picture = '', isFromCircle = false }): TripTraveller => ({
        profile: { userId: UserId, name: Name || Email || Phone, lastName: '', email: Email, picture },
        travellerInfo: {
          Id: UserId || Email || Phone || Name,
          TravellerType: UserId ? 'TRIP_TRAVELLER' : 'TRIP_INVITE',
          TravellerUserId: UserId,
          IsGoing: null,
          TravelOptions: [],
          AdultsCount: null,
          ChildrenCount: null,
          Email,
          Phone,
        },
        isFromCircle,
      }),
    ),
]

/** Adds a moved wishlist item to a group plan. */
export const withMoved = (items: TripPlanItem[], { EntityId, EntityInfo }: WishlistItem, Id: string): TripPlanItem[] =>
  items.some(item => item.Id === Id)
    ? items
    : [...items, { Id, EntityId, EntityType: 'stays', EntityInfo, CreatedAt: new Date().toISOString() }]

export const idOfMoved = (moved: MovedToPlan | undefined) => moved?.tripPlannerId ?? moved?.Id ?? moved?.id

/** Marks wishlist items as being in the group plan. */
export const withPlanMark = (items: WishlistItem[], entityId: string | undefined, AddedToPlanner: boolean) =>
  items.map(item => (item.EntityId === entityId ? { ...item, AddedToPlanner } : item))

/** Replaces the user's vote on an item. */
export const withVote = (votes: UserVote[], vote: TripVote): UserVote[] => [
  ...votes.filter(({ tripListId }) => tripListId !== vote.tripListId),
  { ...vote, userId: votes[0]?.userId ?? '' },
]

/** Updates an item's vote counts for a changed vote. */
export const withVoteCounted = (
  items: WishlistItem[],
  { tripListId, voteType: { voteType: side } }: TripVote,
  earlier: VoteSide | undefined,
): WishlistItem[] => {
  const change = (name: VoteSide) => Number(side === name) - Number(earlier === name)
  return items.map(item => {
    if (item.TripListId !== tripListId) return item
    const { totalLikes = 0, totalDislikes = 0 } = item.VoteCounts
    const VoteCounts = {
      totalLikes: Math.max(0, totalLikes + change('LIKE')),
      totalDislikes: Math.max(0, totalDislikes + change('DISLIKE')),
    }
    return { ...item, VoteCounts }
  })
}
