import type { Circle } from '@/services/records/social'
import type { SelectedTrip, TripTraveller } from '@/services/records/trips'

export type TravelerEntry = {
  key: string
  name: string
  lastName: string
  picture: string
  /** Undefined for invitees without an account. */
  userId?: string
  /** Null while unanswered. */
  isGoing: boolean | null
  /** Set if the planner can remove this traveller. */
  inviteId?: string
  isFromCircle: boolean
  isPlanner: boolean
  /** A pending invitation to the trip's circle. */
  isOpenInvitation?: true
}

/** Key of the planner's entry when the service doesn't list them among the travellers. */
export const UNLISTED_PLANNER = 'planner'

const travelerEntry = (
  { profile, travellerInfo, isFromCircle }: TripTraveller,
  plannerId?: string | null,
): TravelerEntry => ({
  key: travellerInfo.Id || travellerInfo.TripInviteId || profile.userId,
  name: profile.name,
  lastName: profile.lastName,
  picture: profile.picture,
  userId: profile.userId || undefined,
  isGoing: travellerInfo.IsGoing ?? null,
  inviteId: travellerInfo.TripInviteId || undefined,
  isFromCircle: isFromCircle || Boolean(travellerInfo.CircleId),
  isPlanner: Boolean(plannerId) && profile.userId === plannerId,
})

/** The planner, circle members, individually invited travellers and pending circle invitations, without duplicates. */
export const travelerEntries = (
  { planner, setting }: SelectedTrip,
  travelers: TripTraveller[] = [],
  circle?: Pick<Circle, 'Invitations'>,
): TravelerEntry[] => {
  const plannerId = planner?.plannerId
  const listed = travelers.map(traveler => travelerEntry(traveler, plannerId))
  const plannerEntry: TravelerEntry | undefined = plannerId
    ? {
        key: UNLISTED_PLANNER,
        name: planner.profileInfo?.profileName ?? '',
        lastName: planner.profileInfo?.profileLastName ?? '',
        picture: planner.profileInfo?.profilePhoto ?? '',
        userId: plannerId,
        // Without a stored answer, the planner counts as going.
        isGoing: setting?.IsOwnerGoing === undefined ? true : setting.IsOwnerGoing,
        isFromCircle: false,
        isPlanner: true,
      }
    : undefined
  // The e-mail address identifies invitees without an account who were added to both the trip and the circle.
  const addresses = new Set(travelers.map(({ profile }) => profile.email.toLowerCase()).filter(Boolean))
  const invited = (circle?.Invitations ?? [])
    .filter(({ Email }) => !addresses.has(Email.toLowerCase()))
    .map(
      ({ Id, Name, ImageUrl, InvitedUserId }): TravelerEntry => ({
        key: Id,
        name: Name,
        lastName: '',
        picture: ImageUrl,
        userId: InvitedUserId,
        isGoing: null,
        isFromCircle: false,
        isPlanner: false,
        isOpenInvitation: true,
      }),
    )
  const known = listed.find(({ isPlanner }) => isPlanner) ?? plannerEntry
  const others = listed.filter(({ isPlanner }) => !isPlanner)
  const entries = [
    ...(known ? [known] : []),
    ...others.filter(({ isFromCircle }) => isFromCircle),
    ...others.filter(({ isFromCircle }) => !isFromCircle),
    ...invited,
  ]
  return entries.filter(({ userId }, index) => !userId || entries.findIndex(one => one.userId === userId) === index)
}

export const travelerCounts = (entries: TravelerEntry[]) => {
  const having = (answer: boolean | null) => entries.filter(({ isGoing }) => isGoing === answer).length
  return { going: having(true), notGoing: having(false), invited: having(null) }
}

export const fullNameOf = ({ name, lastName }: Pick<TravelerEntry, 'name' | 'lastName'>) =>
  [name, lastName].filter(Boolean).join(' ')
