import type { ActivityDestination, ActivityProduct, ActivityProductSearch } from './activities'
import { productParts } from './activities'
import type { CarListDetail, CarSearchRequest } from './cars'
import { carParts } from './cars'
import type { FlightRevalidateRequest, FlightRevalidateResult } from './flights'
import { flightParts, flightRequestParts } from './flights'
import type { HotelResult } from './hotels'
import { hotelParts } from './hotels'
import type { AddressComponent, Place } from './places'
import { readPlace } from './places'
import { kindsOf, type Reader, reader, required, type Shape, text } from './reader'
import type { CircleMember, NudgeType } from './social'

export type { Place } from './places'

export enum GroupTypeOption {
  JustMyself = 1,
  /** 2 to 9 people */
  Two = 2,
  /** 10 people and more */
  Ten = 3,
  TwentyOne = 4,
}

export enum GroupPayTypeOption {
  SplitBill = 1,
  /** The planner pays for everyone. */
  NoSplitBill = 2,
}

export enum TravelOption {
  Stay = 1,
  Flight = 2,
  Activity = 3,
  CarRental = 4,
  /** Only ever stands alone. */
  IDontKnow = 5,
}

export enum BudgetOptions {
  SUPER_SAVER = 'Super saver',
  COMFORTABLE = 'Comfortable',
  LUXURY = 'Luxury',
  UNKNOWN = "I don't know yet",
}

export type BudgetType = 1 | 2 | 3

export const BudgetTypeMapping: Record<BudgetOptions, BudgetType | null> = {
  [BudgetOptions.SUPER_SAVER]: 1,
  [BudgetOptions.COMFORTABLE]: 2,
  [BudgetOptions.LUXURY]: 3,
  [BudgetOptions.UNKNOWN]: null,
}

export interface TripSetting {
  GroupType: GroupTypeOption | null
  GroupPayType: GroupPayTypeOption | null
  TravelOptions: TravelOption[]
  BudgetType: BudgetType | null
  AdultsCount: number | null
  ChildrenCount: number | null
  /** The planner's own answer: true going, false not going, null not answered yet. */
  IsOwnerGoing: boolean | null
}

export type TripStatus = 'Active' | 'Upcoming' | 'Planning' | 'Past'

export interface TripPlannerProfile {
  profileName: string
  profileLastName: string
  /** Path in the object store, or "". */
  profilePhoto: string
}

export interface Trip {
  id: string
  name: string
  /** Path of the cover in the object store; written as `coverImage`. */
  image: string | null
  code: string
  status: TripStatus
  planner: {
    /** Null only in the copy that this device keeps right after it has created the trip. */
    plannerId: string | null
    profileInfo?: TripPlannerProfile
  }
  circleId: string | null
  circleName: string | null
  circlePhoto: string | null
  location: Place | null
  /** "yyyy-MM-dd", perhaps followed by a time that means nothing. */
  startDate: string | null
  endDate: string | null
  themeId: number | null
  /** Absent until somebody has answered the first question about the group. */
  setting?: Partial<TripSetting>
  /** The planner included. */
  numberOfTravellersGoing: number
  /** When the linked circle was invited, or null. */
  inviteSentToCircleAt: string | null
  lastGroupPlanReadySentOn: string | null
}

/** The trip whose dashboard is open: an empty record before there is one. */
export type SelectedTrip = Partial<Trip> & {
  /** The linked circle's members, while the planner is about to invite them. */
  Members?: CircleMember[]
}

export interface TripCreateRequest {
  name: string
}

/** Absent fields stay as they are, null clears; of `setting` too only the given fields change. */
export type TripUpdateRequest = Pick<Trip, 'id'> &
  Partial<Pick<Trip, 'name' | 'circleId' | 'location' | 'startDate' | 'endDate' | 'themeId' | 'setting'>> & {
    coverImage?: string | null
  }

/** A trip that the signed-in person plans, as the save-to-trip screens list it. */
export interface PlannedTrip {
  tripId: string
  id: string
  tripName: string
  tripPhoto: string | null
  circleName: string | null
}

/** A trip that two people share. */
export interface SharedTripItem {
  Id: string
  Name: string
  CoverImage: string | null
}

export interface TripTheme {
  /** "1" to "20" */
  ThemeId: string
  Name: string
}

export interface ThemeFacility {
  FacilityId: string
  Name: string
}

export interface TripInvite {
  TripId: string
  CreatedAt: string
  trip: { name: string; tripPhoto: string | null }
  invitedBy: { name: string; lastName: string; photo: string }
  /** Absent when no circle is linked to the trip. */
  circle?: {
    name: string
    members: { userId: string; firstName: string; lastName: string; photo: string }[]
  }
}

export interface TripInvitee {
  Name: string
  Email?: string
  Phone: string
  /** Present for saved contacts who have an account. */
  UserId?: string
}

export interface TripInviteRequest {
  Invitees: TripInvitee[]
  Message: string
}

export interface TripTravellerInfo {
  /** Absent for some invitations. */
  Id?: string
  /** Absent for those who came through the trip's circle: only the circle can remove them. */
  TripInviteId?: string
  TravellerType: 'TRIP_TRAVELLER' | 'TRIP_INVITE'
  /** "" as long as the invited person has no account. */
  TravellerUserId: string
  /** Present for those who came through the trip's circle. */
  CircleId?: string
  IsGoing: boolean | null
  TravelOptions: TravelOption[]
  AdultsCount: number | null
  ChildrenCount: number | null
  Email: string
  Phone: string
}

/** Somebody who goes on a trip or is invited to it. The planner is not among them. */
export interface TripTraveller {
  profile: {
    userId: string
    name: string
    lastName: string
    email: string
    /** Path in the object store, or "". */
    picture: string
  }
  travellerInfo: TripTravellerInfo
  isFromCircle: boolean
}

export interface TripTravellerUpdate {
  /** Written with a small letter, unlike where it is read. */
  isGoing?: boolean | null
  TravelOptions?: TravelOption[]
  AdultsCount?: number | null
  /** Null for none. */
  ChildrenCount?: number | null
  TripInviteId?: string
  Id?: string
}

/** A saved stay: the search result with the search that found it. Its id for trips is `ID`. */
export type StayEntity = HotelResult

/** A checked itinerary with the request that found it. Its id for trips joins the `flightId` of each leg by "_". */
export type FlightEntity = FlightRevalidateResult & { searchRequest: FlightRevalidateRequest }

export type ActivityEntity = ActivityProduct & {
  selectedDestination?: ActivityDestination
  /** The dates perhaps followed by a time that means nothing. */
  searchRequest: Pick<ActivityProductSearch, 'startDate' | 'endDate' | 'currency'> & {
    DestinationId: ActivityDestination['DestinationId']
  }
}

/** A car with what its search said of all cars, and the form that was filled in for it. */
export type CarEntity = CarListDetail & { searchRequest: CarSearchRequest }

/** The offers that can be saved to a trip, by the name of their kind. */
export interface TripEntities {
  stays: StayEntity
  flight: FlightEntity
  activity: ActivityEntity
  car: CarEntity
}

export const EntityType = { STAYS: 'stays', FLIGHT: 'flight', ACTIVITY: 'activity', CAR: 'car' } as const

export type EntityType = keyof TripEntities

export type TripEntity = TripEntities[EntityType]

export interface WishlistItem {
  TripListId: string
  EntityId: string
  EntityType: 'stays'
  EntityInfo: StayEntity
  CreatedAt: string
  VoteCounts: { totalLikes?: number; totalDislikes?: number }
  /** The group plan holds this stay too. */
  AddedToPlanner: boolean
}

export interface WishlistItemCreateRequest {
  tripId: string
  entityId: string
  entityJson: StayEntity
  availability: true
  entityType: 'stays'
}

export type WishlistItemUpdateRequest = Partial<Pick<WishlistItemCreateRequest, 'entityJson'>>

/** One offer of the group plan; its kind tells which record it holds. */
export type TripPlanItem = {
  [Type in EntityType]: {
    Id: string
    EntityId: string
    EntityType: Type
    EntityInfo: TripEntities[Type]
    CreatedAt: string
  }
}[EntityType]

export interface TripPlanItemCreateRequest {
  entityId: string
  entityInfo: TripEntity
  availability: true
  entityType: EntityType
}

/** The new plan item's id stands under the first of these names that is there. */
export interface MovedToPlan {
  tripPlannerId?: string
  Id?: string
  id?: string
}

/** Which of the trips that the signed-in person plans hold an offer. */
export interface EntityTripLinks {
  tripList: { tripId: string; tripListId: string }[]
  tripPlanner: { tripId: string; tripPlannerId: string }[]
}

type PlaceAddress = { country?: string } | AddressComponent[]

interface BookedEntities {
  stays: Pick<StayEntity, 'DefaultImage' | 'CityName' | 'CountryName'>
  flight: Pick<FlightEntity, 'flightsOptions'>
  activity: Pick<ActivityEntity, 'images' | 'destinations'> & {
    itinerary?: { itineraryItems?: { pointOfInterestLocation?: { location?: { address?: PlaceAddress } } }[] }
    logistics?: { start?: { location?: { address?: PlaceAddress } }[] }
  }
  car: Pick<CarEntity, 'Operator'> & { pickupLocation?: { Ad1: string } }
  /** Any kind that the app doesn't know. */
  other: object
}

export type TripBooking = {
  [Type in keyof BookedEntities]: {
    BookingId: string
    EntityType: Type
    EntityId: string
    EntityInfo: BookedEntities[Type]
    /** Local times of the place, even with a "Z" at the end. */
    BookingInfo: { Name: string; Start: string; End?: string; Image?: string }
    Status: 'confirmed' | 'canceled'
    CreatedAt: string
  }
}[keyof BookedEntities]

export type VoteSide = 'LIKE' | 'DISLIKE'

type LikeReaction = 'PARTY' | 'LOVE' | 'FIRE' | 'IDEA' | 'PRESENT'

type DislikeReaction = 'CRY' | 'SAD'

export type ReactionName = LikeReaction | DislikeReaction

export interface Reaction {
  name: ReactionName
  value: number
}

export interface VoteTypes {
  LIKE: Record<LikeReaction, Reaction>
  DISLIKE: Record<DislikeReaction, Reaction>
}

export interface Vote {
  voteType: VoteSide
  /** In the order picked, at least one. */
  reactions: Reaction[]
}

export interface TripVote {
  tripListId: string
  voteType: Vote
}

export interface UserVote extends TripVote {
  userId: string
}

export interface ItemVoter {
  name: string
  /** Path in the object store, or "". */
  picture: string
  /** At least one. */
  votes: { votedType: Vote }[]
}

export interface TripVotes {
  votes: ItemVoter[]
}

export interface TripVotesSummary {
  uniqueWishList: number
  uniqueVoters: number
  /** Those who are expected to vote. */
  totalTravelers: number
}

export interface TripPurchasesSummary {
  tripPurchases: number
  purchasedEntities: number
  purchasedTravelers: number
  /** Those who are expected to purchase. */
  tripTravelers: number
}

export type TripSummary = TripVotesSummary & TripPurchasesSummary

/** "wish" and "plan" go from a traveller to the planner, the others from the planner to the group. */
export interface NudgeRequest {
  nudgeType: NudgeType
}

export interface GroupPlanReadyNotice {
  LastGroupPlanReadySentOn: string
}

export const readTheme = reader<TripTheme>({ ThemeId: required, Name: text })

export const readThemeFacility = reader<ThemeFacility>({ FacilityId: required, Name: text })

/** The service writes some fields of a trip in two ways; the app knows one. */
type SentTrip = Partial<Trip> & {
  Id?: string
  TripId?: string
  Name?: string
  StartDate?: string
  EndDate?: string
  PlannerId?: string
}

const tripParts = reader<SentTrip>({
  'planner?': { 'profileInfo?': {} },
  'location?': readPlace,
  'setting?': { 'TravelOptions?': [required] },
})

export const readTrip: Reader<Trip> = sent => {
  const { Id, TripId, Name, StartDate, EndDate, PlannerId, ...trip } = tripParts(sent) ?? {}
  const id = trip.id ?? Id ?? TripId
  if (!id) return undefined
  return {
    ...(trip as Trip),
    id,
    name: trip.name ?? Name ?? '',
    location: trip.location ?? null,
    startDate: trip.startDate ?? StartDate ?? null,
    endDate: trip.endDate ?? EndDate ?? null,
    planner: trip.planner ?? { plannerId: PlannerId ?? null },
  }
}

export const readPlannedTrip = reader<PlannedTrip>({ tripId: required, tripName: text })

export const readSharedTrip = reader<SharedTripItem>({ Id: text, Name: text })

export const readTripInvite = reader<TripInvite>({
  TripId: required,
  trip: { name: text },
  invitedBy: { name: text, lastName: text },
  'circle?': { members: [{ firstName: text, lastName: text }] },
})

export const readTraveller = reader<TripTraveller>({
  profile: { name: text, lastName: text, email: text },
  travellerInfo: { TravelOptions: [required], Email: text, Phone: text },
})

const entities: { [Type in EntityType]: Shape<TripEntities[Type]> } = {
  stays: hotelParts,
  flight: { ...flightParts, searchRequest: flightRequestParts },
  activity: { ...productParts, searchRequest: {} },
  car: { ...carParts, Locations: [{}], searchRequest: { searchCar: {} } },
}

export const readWish = reader<WishlistItem>({
  TripListId: required,
  EntityType: () => 'stays' as const,
  EntityInfo: hotelParts,
  VoteCounts: {},
})

export const readPlanItem = kindsOf<TripPlanItem>()('EntityType', {
  stays: { Id: required, EntityInfo: entities.stays },
  flight: { Id: required, EntityInfo: entities.flight },
  activity: { Id: required, EntityInfo: entities.activity },
  car: { Id: required, EntityInfo: entities.car },
})

export const readTripLinks = reader<EntityTripLinks>({
  tripList: [{ tripId: required, tripListId: required }],
  tripPlanner: [{ tripId: required, tripPlannerId: required }],
})

const booked = { BookingId: required, BookingInfo: { Name: text, Start: text } }

const readKnownBooking = kindsOf<TripBooking>()('EntityType', {
  stays: { ...booked, EntityInfo: { 'DefaultImage?': {} } },
  flight: { ...booked, EntityInfo: { flightsOptions: flightParts.flightsOptions } },
  activity: {
    ...booked,
    EntityInfo: {
      images: productParts.images,
      destinations: productParts.destinations,
      'itinerary?': { 'itineraryItems?': [{}] },
      'logistics?': { 'start?': [{}] },
    },
  },
  car: { ...booked, EntityInfo: { Operator: {}, 'pickupLocation?': { Ad1: text } } },
  other: { ...booked, EntityInfo: {} },
})

export const readTripBooking: Reader<TripBooking> = sent =>
  readKnownBooking(sent) ?? readKnownBooking({ ...(sent as object), EntityType: 'other' })

const vote = { voteType: required, reactions: [{ name: required }] } satisfies Shape<Vote>

export const readOwnVote = reader<UserVote>({ tripListId: required, voteType: vote })

export const readVotes = reader<TripVotes>({ votes: [{ name: text, votes: [{ votedType: vote }] }] })

export const readVoteTypes = reader<VoteTypes>({ LIKE: {}, DISLIKE: {} } as never)
