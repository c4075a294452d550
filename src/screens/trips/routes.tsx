import type { NavigatorScreenParams } from '@react-navigation/native'

import type { TripTraveller } from '@/services/records/trips'

import { placeholderStack } from '../placeholder/placeholderStack'

/** What the photo picker and the cropper hand to the screen that asked for a picture. */
export type PickedPhotoParams = {
  imageUrl?: string
  selectedImageUrl?: string
  selectedImageExt?: string
  selectedOriginalImageUrl?: string
}

type SourceParams = {
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  entityId?: string | number
  searchRequest?: object
  entityType?: string
  description?: string
}

export type TripsStackParams = {
  TripsDetails: { selectedTripTabId?: number; selectedTripPlanTabId?: number; initalOpen?: boolean; inviteCompleted?: boolean } | undefined
  TripsSettings: PickedPhotoParams | undefined
  TravelersSize: ({ onlyCreateScreen?: boolean; circleId?: string; themeName?: string; tripName?: string } & SourceParams) | undefined
  PaymentSelector: undefined
  TravelDetails: undefined
  TripNameImage: PickedPhotoParams | undefined
  TripBudget: undefined
  GroupDetails: undefined
  LinkCircle: undefined
  SavedContacts: { duringCircleCreation?: boolean } | undefined
  ReviewInviteList: undefined
  InviteToCircleScreen: undefined
  TripDestinationDate: undefined
  CreateTripsImageUploadedScreen: ({ tripName?: string; circleId?: string } & PickedPhotoParams) | undefined
  CreateTripImageCrop: ({ tripName?: string; circleId?: string; nextScreen?: string; nextScreenStack?: string } & PickedPhotoParams) | undefined
  CreateTripsImageUploadScreen: { tripName?: string; circleId?: string } | undefined
  EditTripName: undefined
  AccountSettings: undefined
  EditTravelersSize: undefined
  EditPaymentSelector: undefined
  EditTravelDetails: { traveler?: TripTraveller } | undefined
  EditGroupDetails: { traveler?: TripTraveller } | undefined
  EditTripBudget: undefined
  EditTripLocation: undefined
  EditTripDates: undefined
  EditTripCoverPhoto: PickedPhotoParams | undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      TripsStack: NavigatorScreenParams<TripsStackParams> | undefined
    }
  }
}

export const TripsStack = placeholderStack<TripsStackParams>({
  TripsDetails: 'Trip',
  TripsSettings: 'Trip settings',
  TravelersSize: 'Trip Builder',
  PaymentSelector: 'Trip Builder',
  TravelDetails: 'Trip Builder',
  TripNameImage: 'Trip Builder',
  TripBudget: 'Trip Builder',
  GroupDetails: 'Trip Builder',
  LinkCircle: 'Link a circle',
  SavedContacts: 'Contacts',
  ReviewInviteList: 'Invitations',
  InviteToCircleScreen: 'Invite travelers',
  TripDestinationDate: 'Trip Builder',
  CreateTripsImageUploadedScreen: 'Cover photo',
  CreateTripImageCrop: 'Cover photo',
  CreateTripsImageUploadScreen: 'Cover photo',
  EditTripName: 'Trip name',
  AccountSettings: 'Trip details',
  EditTravelersSize: 'Group size',
  EditPaymentSelector: 'Payment',
  EditTravelDetails: 'Travel options',
  EditGroupDetails: 'Group details',
  EditTripBudget: 'Budget',
  EditTripLocation: 'Destination',
  EditTripDates: 'Dates',
  EditTripCoverPhoto: 'Cover photo',
})
