import type {
  EntityType,
  Place,
  StayEntity,
  TravelOption,
  TripEntity,
  TripSetting,
  Vote,
} from '@/services/records/trips'

import type { Database } from '../../frame'

export interface StoredTrip {
  id: string
  plannerId: string
  name: string
  /** Path of the cover, or "". */
  image: string
  circleId: string | null
  location: Place | null
  /** "yyyy-MM-dd" */
  startDate: string | null
  endDate: string | null
  themeId: number | null
  /** As far as the planner has answered; null before the first answer. */
  setting: Partial<TripSetting> | null
  inviteSentToCircleAt: string | null
  lastGroupPlanReadySentOn: string | null
  createdAt: string
}

/** Whoever came with the circle before stays, as if invited alone. */
export const linkCircle = (trip: StoredTrip, circleId: string | null) => {
  trip.circleId = circleId
  trip.inviteSentToCircleAt = null
}

/** Somebody who is invited to a trip, whatever they have answered. */
export interface StoredTraveller {
  id: string
  tripId: string
  /** Null until the invited person has an account. The record is replaced then. */
  userId: string | null
  /** As the planner has typed them; "" for what is unknown. */
  name: string
  email: string
  phone: string
  /** The circle that brought the person here, or null for those invited one by one. */
  circleId: string | null
  isGoing: boolean | null
  travelOptions: TravelOption[]
  adultsCount: number | null
  childrenCount: number | null
  invitedAt: string
}

export interface StoredWish {
  id: string
  tripId: string
  entityId: string
  /** Exactly as the app has sent it. */
  entityInfo: StayEntity
  createdAt: string
}

export interface StoredPlanItem {
  id: string
  tripId: string
  entityType: EntityType
  entityId: string
  /** Exactly as the app has sent it. */
  entityInfo: TripEntity
  createdAt: string
}

export interface StoredVote {
  tripId: string
  itemId: string
  userId: string
  vote: Vote
}

export const tripsOf = (db: Database) => db.collection<StoredTrip>('trips')

export const allTravellers = (db: Database) => db.collection<StoredTraveller>('tripTravellers')

export const wishlistOf = (db: Database) => db.collection<StoredWish>('tripWishlists')

export const planOf = (db: Database) => db.collection<StoredPlanItem>('tripPlans')

/** One vote for each person and wishlist item. */
export const votesOf = (db: Database) => db.collection<StoredVote>('tripVotes')

const onTrip = <T extends { tripId: string }>(records: Record<string, T>, tripId: string) =>
  Object.values(records).filter(record => record.tripId === tripId)

export const travellersOn = (db: Database, tripId: string) => onTrip(allTravellers(db), tripId)

/** Those who were invited by an address that nobody has proved yet. */
export const travellersWithoutAccount = (db: Database) =>
  Object.values(allTravellers(db)).filter(({ userId }) => userId === null)

export const wishesOn = (db: Database, tripId: string) => onTrip(wishlistOf(db), tripId)

export const planOn = (db: Database, tripId: string) => onTrip(planOf(db), tripId)

export const votesOn = (db: Database, tripId: string) => onTrip(votesOf(db), tripId)

export const voteKey = (itemId: string, userId: string) => `${itemId}/${userId}`

export const removeWhere = <T>(records: Record<string, T>, matches: (record: T) => boolean) => {
  for (const [id, record] of Object.entries(records)) if (matches(record)) delete records[id]
}
