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

type Changes = Partial<TripUpdateRequest>

const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as {
    [Name in keyof Fields]: Exclude<Fields[Name], undefined>
  }

/** A trip as it is once these changes have been saved. */
export const withChanges = <Known extends SelectedTrip>(
  trip: Known,
  { coverImage, setting, ...changes }: Changes,
): Known => ({
  ...trip,
  ...withoutGaps(changes),
  ...(coverImage !== undefined && { image: coverImage || null }),
  ...(setting && { setting: { ...trip.setting, ...withoutGaps(setting) } }),
})

/** The service lists a picture with its folder in the object store and a day without its time, and takes both ways. */
const inOneForm = (trip: Trip) => ({
  ...trip,
  image: trip.image?.replace(/^public\//, ''),
  startDate: dayText(trip.startDate),
  endDate: dayText(trip.endDate),
})

/** Whether a trip is already as these changes want it. */
export const hasChanges = (trip: Trip | undefined, changes: Changes) =>
  trip !== undefined && isSame(inOneForm(withChanges(trip, changes)), inOneForm(trip))

/** An update without ids changes the record of the user who sends it. */
const isMeant = ({ travellerInfo }: TripTraveller, { Id, TripInviteId }: TripTravellerUpdate, userId?: string) => {
  if (Id) return travellerInfo.Id === Id
  if (TripInviteId) return travellerInfo.TripInviteId === TripInviteId
  return Boolean(userId) && travellerInfo.TravellerUserId === userId
}

/** A traveller as they are once these answers have been saved. Those of somebody else leave them alone. */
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

/** A trip as the service lists it right after it was made by its name. */
export const newTrip = (id: string, name: string, plannerId = ''): Trip => ({
  id,
  name,
  code: `T-${id.slice(0, 12).toUpperCase()}`,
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

/** Trips without dates follow those that are ahead, the newest first. */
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
      (Phone && known.Phone === Phone),
  )

/** Whether all these people are among a trip's travellers. Whoever gave nothing but a name can't be told from others. */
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

/** A trip's travellers with people who have just been invited. Nobody can be removed before the list has loaded again. */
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

/** A group plan with a stay of the wishlist that was moved there. */
export const withMoved = (items: TripPlanItem[], { EntityId, EntityInfo }: WishlistItem, Id: string): TripPlanItem[] =>
  items.some(item => item.Id === Id)
    ? items
    : [...items, { Id, EntityId, EntityType: 'stays', EntityInfo, CreatedAt: new Date().toISOString() }]

export const idOfMoved = (moved: MovedToPlan | undefined) => moved?.tripPlannerId ?? moved?.Id ?? moved?.id

/** Wishes know whether the plan holds them too. */
export const withPlanMark = (items: WishlistItem[], entityId: string | undefined, AddedToPlanner: boolean) =>
  items.map(item => (item.EntityId === entityId ? { ...item, AddedToPlanner } : item))

/** The signed-in person's votes with a new one, which takes the place of an earlier one on the same item. */
export const withVote = (votes: UserVote[], vote: TripVote): UserVote[] => [
  ...votes.filter(({ tripListId }) => tripListId !== vote.tripListId),
  { ...vote, userId: votes[0]?.userId ?? '' },
]

/** A wishlist as it counts once somebody's vote on one of its items has changed. */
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
