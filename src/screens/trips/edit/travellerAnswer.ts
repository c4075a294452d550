import type { AuthState } from '@/services/records/auth'
import type { TripTraveller, TripTravellerInfo, TripTravellerUpdate } from '@/services/records/trips'

/** A person's own answers for a trip. Empty for the planner, whose answers stand in the trip's setting. */
export type OwnTraveller = Partial<TripTravellerInfo>

const isSame = (one: string | undefined, other: string | undefined) =>
  Boolean(one && other) && one?.toLowerCase() === other?.toLowerCase()

/** Invited people are known by their address until the service has found their account. */
export const findOwnTraveller = (travellers: TripTraveller[] | undefined, { user, userAttributes }: AuthState) =>
  travellers?.find(
    ({ travellerInfo: { TravellerUserId, Email, Phone } }) =>
      isSame(TravellerUserId, user?.userId) ||
      isSame(Email, userAttributes?.email) ||
      isSame(Phone, userAttributes?.phone_number),
  )?.travellerInfo

/** What the service wants to know with a changed answer: whose it is. */
export const travellerAnswer = (
  { TripInviteId, TravellerType, Id }: OwnTraveller,
  changes: TripTravellerUpdate,
): TripTravellerUpdate => ({ ...changes, TripInviteId, Id: TravellerType === 'TRIP_TRAVELLER' ? Id : undefined })
