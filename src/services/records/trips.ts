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
import { amount, kindsOf, type Reader, reader, required, type Shape, text } from './reader'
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
  /** Excludes all other options. */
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
  /** The planner's answer: true going, false not going, null unanswered. */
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
  /** Path of the cover image in the object store; sent as `coverImage`. */
  image: string | null
  code: string
  status: TripStatus
  planner: {
    /** Null only in the local copy right after the trip's creation. */
    plannerId: string | null
    profileInfo?: TripPlannerProfile
  }
  circleId: string | null
  circleName: string | null
  circlePhoto: string | null
  location: Place | null
  /** "yyyy-MM-dd", with an optional time that is ignored. */
  startDate: string | null
  endDate: string | null
  themeId: number | null
  /** Absent until the first question about the group is answered. */
  setting?: Partial<TripSetting>
  /** Includes the planner. */
  numberOfTravellersGoing: number
  /** Time of the invitation to the linked circle, or null. */
  inviteSentToCircleAt: string | null
  lastGroupPlanReadySentOn: string | null
}

/** The open trip; an empty record without one. */
export type SelectedTrip = Partial<Trip> & {
  /** Members of a circle that was chosen for the trip and isn't invited yet. */
  Members?: CircleMember[]
  /** The edited invitation message, until the dashboard is opened again. */
  inviteMessage?: string
}

export interface TripCreateRequest {
  name: string
}

/** Absent fields stay unchanged, null clears; this holds for the fields of `setting` too. */
export type TripUpdateRequest = Pick<Trip, 'id'> &
  Partial<Pick<Trip, 'name' | 'circleId' | 'location' | 'startDate' | 'endDate' | 'themeId' | 'setting'>> & {
    coverImage?: string | null
  }

/** A trip that the user plans, as listed by the save screens. */
export interface PlannedTrip {
  tripId: string
  id: string
  tripName: string
  tripPhoto: string | null
  circleName: string | null
}

/** A trip shared with another user. */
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
  /** Absent for travellers from the trip's circle, who can only be removed through the circle. */
  TripInviteId?: string
  TravellerType: 'TRIP_TRAVELLER' | 'TRIP_INVITE'
  /** "" until the invited person has an account. */
  TravellerUserId: string
  /** Present for travellers from the trip's circle. */
  CircleId?: string
  IsGoing: boolean | null
  TravelOptions: TravelOption[]
  AdultsCount: number | null
  ChildrenCount: number | null
  Email: string
  Phone: string
}

/** An invited traveller. The planner is not listed. */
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
  /** Lower case, unlike in the response. */
  isGoing?: boolean | null
  TravelOptions?: TravelOption[]
  AdultsCount?: number | null
  /** Null for none. */
  ChildrenCount?: number | null
  TripInviteId?: string
  Id?: string
}

/** A saved stay with its search request. Its entity id is `ID`. */
export type StayEntity = HotelResult

/** A revalidated itinerary with its request. Its entity id joins the `flightId` of all legs by "_". */
export type FlightEntity = FlightRevalidateResult & { searchRequest: FlightRevalidateRequest }

export type ActivityEntity = ActivityProduct & {
  selectedDestination?: ActivityDestination
  /** The dates may carry a time, which is ignored. */
  searchRequest: Pick<ActivityProductSearch, 'startDate' | 'endDate' | 'currency'> & {
    DestinationId: ActivityDestination['DestinationId']
  }
}

/** A saved car with the common data of its search and the search form. */
export type CarEntity = CarListDetail & { searchRequest: CarSearchRequest }

/** Types of saved offers by entity type. */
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
  /** The group plan contains this stay too. */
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

/** The service returns the new item's id under one of these names. */
export interface MovedToPlan {
  tripPlannerId?: string
  Id?: string
  id?: string
}

/** The user's planned trips that contain an offer. */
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
  /** In the order of selection, at least one. */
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
  /** Number of expected voters. */
  totalTravelers: number
}

export interface TripPurchasesSummary {
  tripPurchases: number
  purchasedEntities: number
  purchasedTravelers: number
  /** Number of expected buyers. */
  tripTravelers: number
}

export type TripSummary = TripVotesSummary & TripPurchasesSummary

/** "wish" and "plan" are sent by travellers to the planner, the others by the planner to the group. */
export interface NudgeRequest {
  nudgeType: NudgeType
}

export interface GroupPlanReadyNotice {
  LastGroupPlanReadySentOn: string
}

export const readTheme = reader<TripTheme>({ ThemeId: required, Name: text })

export const readThemeFacility = reader<ThemeFacility>({ FacilityId: required, Name: text })

/** Some fields have two spellings in responses. */
type SentTrip = Partial<Trip> & {
  Id?: string
  TripId?: string
  Name?: string
  StartDate?: string
  EndDate?: string
  PlannerId?: string
}

const tripParts = reader<SentTrip>({
  'status?': required,
  'planner?': { 'profileInfo?': {} },
  'location?': readPlace,
  'setting?': { 'TravelOptions?': [required] },
})

export const readTrip: Reader<Trip> = received => {
  const { Id, TripId, Name, StartDate, EndDate, PlannerId, ...trip } = tripParts(received) ?? {}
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
    numberOfTravellersGoing: trip.numberOfTravellersGoing ?? 0,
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
  VoteCounts: { 'totalLikes?': amount, 'totalDislikes?': amount },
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

export const readTripBooking: Reader<TripBooking> = received =>
  readKnownBooking(received) ?? readKnownBooking({ ...(received as object), EntityType: 'other' })

const vote = { voteType: required, reactions: [{ name: required }] } satisfies Shape<Vote>

export const readOwnVote = reader<UserVote>({ tripListId: required, voteType: vote })

export const readVotes = reader<TripVotes>({ votes: [{ name: text, votes: [{ votedType: vote }] }] })

export const readVoteTypes = reader<VoteTypes>({ LIKE: {}, DISLIKE: {} } as never)
