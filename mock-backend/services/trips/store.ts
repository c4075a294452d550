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
  /** Answers of the planner; null before the first one. */
  setting: Partial<TripSetting> | null
  inviteSentToCircleAt: string | null
  lastGroupPlanReadySentOn: string | null
  createdAt: string
}

/** Travellers of an earlier circle stay as single invitees. */
export const linkCircle = (trip: StoredTrip, circleId: string | null) => {
  trip.circleId = circleId
  trip.inviteSentToCircleAt = null
}

/** An invited traveller, whatever their answer. */
export interface StoredTraveller {
  id: string
  tripId: string
  /** Null until the invited person has an account; then the record is replaced. */
  userId: string | null
  /** As typed by the planner, or "". */
  name: string
  email: string
  phone: string
  /** Id of the circle that the traveller belongs to; null for single invitees. */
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
  /** As sent by the app. */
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

/** One vote per user and wishlist item. */
export const votesOf = (db: Database) => db.collection<StoredVote>('tripVotes')

const onTrip = <T extends { tripId: string }>(records: Record<string, T>, tripId: string) =>
  Object.values(records).filter(record => record.tripId === tripId)

export const travellersOn = (db: Database, tripId: string) => onTrip(allTravellers(db), tripId)

/** Travellers whose address no account has verified yet. */
export const travellersWithoutAccount = (db: Database) =>
  Object.values(allTravellers(db)).filter(({ userId }) => userId === null)

export const wishesOn = (db: Database, tripId: string) => onTrip(wishlistOf(db), tripId)

export const planOn = (db: Database, tripId: string) => onTrip(planOf(db), tripId)

export const votesOn = (db: Database, tripId: string) => onTrip(votesOf(db), tripId)

export const voteKey = (itemId: string, userId: string) => `${itemId}/${userId}`

export const removeWhere = <T>(records: Record<string, T>, matches: (record: T) => boolean) => {
  for (const [id, record] of Object.entries(records)) if (matches(record)) delete records[id]
}
