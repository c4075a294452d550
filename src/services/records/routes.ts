import type { HotelSearchRequest } from './hotels'
import type { Contact, PhoneContact } from './social'
import type { EntityType } from './trips'

/** Step of a group plan's checkout, from 1. Absent means 1; every screen of the checkout passes it on. */
export type PlanStep = { currentActiveBookingItem?: number }

export type BookingParams = { BookingId: string } & PlanStep

/** A confirmation page, which also opens from the booking's trip. */
export type BookedParams = BookingParams & {
  fromTrip?: boolean
  /** Opened above another search or booking, whose data a new search would replace. */
  isDetour?: boolean
}

/** Result of saving an offer, passed back to the screen that opened the save screen. */
export type SavedParams = { wishlistAdded?: boolean; tripPlanAdded?: boolean; addedTripsNames?: string[] }

/** Parameters of the screen that saves an offer to wishlists. */
export type ToTripListParams = {
  entityId: number | string | null
  searchRequest: HotelSearchRequest | null
  description?: string | null
  isDetailsPage?: boolean
  /** A trip was created meanwhile, so the list reloads. */
  refreshTrips?: boolean
}

/** Parameters of the screen that saves an offer to group plans. */
export type ToTripPlanParams = Omit<ToTripListParams, 'searchRequest'> & {
  searchRequest?: object | null
  entityType?: EntityType | null
  notificationPosition?: 'top' | 'bottom'
}

/** Result of the photo picker and the cropper. */
export type PickedPhotoParams = {
  imageUrl?: string
  selectedImageUrl?: string
  selectedImageExt?: string
  selectedOriginalImageUrl?: string
}

export type SelectedContactsParams = { selectedContacts: (Contact | PhoneContact)[]; duringCircleCreation?: boolean }

/** Tabs of the search screen. */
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

/** Tab of the trip dashboard. */
export type TripTabs = { selectedTripTabId?: DashboardTab; selectedTripPlanTabId?: PlanTab }
