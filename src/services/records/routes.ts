import type { HotelSearchRequest } from './hotels'
import type { Contact, PhoneContact } from './social'
import type { EntityType } from './trips'

/** Place in the walk through a group plan's checkout, from 1. Absent means 1; every screen of the walk hands it on. */
export type PlanStep = { currentActiveBookingItem?: number }

export type BookingParams = { BookingId: string } & PlanStep

/** A confirmation, which is also opened later from the trip that it belongs to. */
export type BookedParams = BookingParams & { fromTrip?: boolean }

/** What saving an offer to trips brings back to the screen that offered it. */
export type SavedParams = { wishlistAdded?: boolean; tripPlanAdded?: boolean; addedTripsNames?: string[] }

/** An offer on its way into a trip's wishlist. */
export type ToTripListParams = {
  entityId: number | string | null
  searchRequest: HotelSearchRequest | null
  description?: string | null
  isDetailsPage?: boolean
  /** A trip was made on the way: the list of trips loads again. */
  refreshTrips?: boolean
}

/** An offer on its way into a trip's group plan. */
export type ToTripPlanParams = Omit<ToTripListParams, 'searchRequest'> & {
  searchRequest?: object | null
  entityType?: EntityType | null
  notificationPosition?: 'top' | 'bottom'
}

/** What the photo grid and the cropper hand to the screen that asked for a picture. */
export type PickedPhotoParams = {
  imageUrl?: string
  selectedImageUrl?: string
  selectedImageExt?: string
  selectedOriginalImageUrl?: string
}

export type ChosenPeopleParams = { selectedContacts: (Contact | PhoneContact)[]; duringCircleCreation?: boolean }

/** What can be searched for: the tabs of the search screen. */
export enum ProductTab {
  Stays = 1,
  Flights,
  Activities,
  Cars,
}

export enum DashboardTab {
  Overview = 1,
  GroupPlan,
  MyTrip,
  Travelers,
}

export enum PlanTab {
  Wishlist = 1,
  GroupPlan,
  OtherTravelers,
}

/** Where on its dashboard a trip opens. */
export type TripTabs = { selectedTripTabId?: DashboardTab; selectedTripPlanTabId?: PlanTab }
