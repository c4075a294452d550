import type { AuthState } from '@/services/records/auth'
import type { TripTraveller, TripTravellerInfo, TripTravellerUpdate } from '@/services/records/trips'
import { isSamePhone } from '@/services/utils/phones'

/** A traveller's own answers. Empty for the planner, whose answers are in the trip's setting. */
export type OwnTraveller = Partial<TripTravellerInfo>

const isSame = (one: string | undefined, other: string | undefined) =>
  Boolean(one && other) && one?.toLowerCase() === other?.toLowerCase()

/** Invited travellers are matched by address until the service has linked their account, whatever the list's order. */
export const findOwnTraveller = (
  travellers: TripTraveller[] = [],
  { user, userAttributes }: Pick<AuthState, 'user' | 'userAttributes'>,
) => {
  const own =
    travellers.find(({ travellerInfo }) => isSame(travellerInfo.TravellerUserId, user?.userId)) ??
    travellers.find(
      ({ travellerInfo: { Email, Phone } }) =>
        isSame(Email, userAttributes?.email) || isSamePhone(Phone, userAttributes?.phone_number),
    )
  return own?.travellerInfo
}

/** Body of the traveller update, with the ids that the service expects. */
export const travellerAnswer = (
  { TripInviteId, TravellerType, Id }: OwnTraveller,
  changes: TripTravellerUpdate,
): TripTravellerUpdate => ({ ...changes, TripInviteId, Id: TravellerType === 'TRIP_TRAVELLER' ? Id : undefined })
