import type { NavigatorScreenParams } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { toCome } from '../placeholder/toCome'
import { GroupDetails } from './builder/GroupDetails'
import { PaymentSelector } from './builder/PaymentSelector'
import { TravelDetails } from './builder/TravelDetails'
import { TravelersSize } from './builder/TravelersSize'
import { TripBudget } from './builder/TripBudget'
import { TripDestinationDate } from './builder/TripDestinationDate'
import { TripNameImage } from './builder/TripNameImage'
import { CreateTripImageCrop } from './cover/CreateTripImageCrop'
import { CreateTripsImageUploadedScreen } from './cover/CreateTripsImageUploadedScreen'
import { CreateTripsImageUploadScreen } from './cover/CreateTripsImageUploadScreen'
import { AccountSettings } from './edit/AccountSettings'
import { EditGroupDetails } from './edit/EditGroupDetails'
import { EditPaymentSelector } from './edit/EditPaymentSelector'
import { EditTravelDetails } from './edit/EditTravelDetails'
import { EditTravelersSize } from './edit/EditTravelersSize'
import { EditTripBudget } from './edit/EditTripBudget'
import { EditTripCoverPhoto } from './edit/EditTripCoverPhoto'
import { EditTripDates } from './edit/EditTripDates'
import { EditTripLocation } from './edit/EditTripLocation'
import { EditTripName } from './edit/EditTripName'
import type { OwnTraveller } from './edit/travellerAnswer'
import { TripsSettings } from './edit/TripsSettings'
import { TripsDetails } from './TripsDetails'

/** What the photo picker and the cropper hand to the screen that asked for a picture. */
type PickedPhotoParams = {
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
  TripNameImage: { croppedImage?: string; imageUrl?: string; imageExtension?: string } | undefined
  TripBudget: undefined
  GroupDetails: undefined
  LinkCircle: undefined
  SavedContacts: { duringCircleCreation?: boolean } | undefined
  ReviewInviteList: undefined
  InviteToCircleScreen: undefined
  TripDestinationDate: undefined
  CreateTripsImageUploadedScreen: { name?: string; croppedImage: string; imageUrl: string; imageExtension?: string }
  CreateTripImageCrop: PickedPhotoParams & {
    name?: string
    /** Who gets the photo: the Trip Builder, the trip's cover page, or else quick creation. */
    tripNameImage?: boolean
    editTripCoverPhoto?: boolean
  }
  CreateTripsImageUploadScreen: { tripName: string; circleId?: string }
  EditTripName: undefined
  AccountSettings: undefined
  EditTravelersSize: undefined
  EditPaymentSelector: undefined
  /** A traveller brings their own answers; the planner's stand in the trip. */
  EditTravelDetails: { traveler?: OwnTraveller } | undefined
  EditGroupDetails: { traveler?: OwnTraveller } | undefined
  EditTripBudget: undefined
  EditTripLocation: undefined
  EditTripDates: undefined
  EditTripCoverPhoto: { croppedImage?: string } | undefined
}

/** Other screens open a trip's dashboard through the tab with one's trips. */
export type TripsTabParams =
  | {
      /** The tab to start on, 1 to 5. */
      activeTabId?: number
      selectedTripId?: string
      selectedTripTabId?: number
      selectedTripPlanTabId?: number
      /** Path of the cover that the trip has just been given. */
      imgURl?: string
      wasTripDeleted?: boolean
      deletedTripName?: string
    }
  | undefined

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      TripsStack: NavigatorScreenParams<TripsStackParams> | undefined
    }
  }
}

const Stack = createNativeStackNavigator<TripsStackParams>()

/** Every full-screen trip screen. The first one opens when none is named. */
export const TripsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen component={TripsDetails} name="TripsDetails" />
    <Stack.Screen component={TripsSettings} name="TripsSettings" />
    <Stack.Screen component={TravelersSize} name="TravelersSize" />
    <Stack.Screen component={PaymentSelector} name="PaymentSelector" />
    <Stack.Screen component={TravelDetails} name="TravelDetails" />
    <Stack.Screen component={TripNameImage} name="TripNameImage" />
    <Stack.Screen component={TripBudget} name="TripBudget" />
    <Stack.Screen component={GroupDetails} name="GroupDetails" />
    <Stack.Screen name="LinkCircle">{toCome('Link a circle')}</Stack.Screen>
    <Stack.Screen name="SavedContacts">{toCome('Contacts')}</Stack.Screen>
    <Stack.Screen name="ReviewInviteList">{toCome('Invitations')}</Stack.Screen>
    <Stack.Screen name="InviteToCircleScreen">{toCome('Invite travelers')}</Stack.Screen>
    <Stack.Screen component={TripDestinationDate} name="TripDestinationDate" />
    <Stack.Screen component={CreateTripsImageUploadedScreen} name="CreateTripsImageUploadedScreen" />
    <Stack.Screen component={CreateTripImageCrop} name="CreateTripImageCrop" />
    <Stack.Screen component={CreateTripsImageUploadScreen} name="CreateTripsImageUploadScreen" />
    <Stack.Screen component={EditTripName} name="EditTripName" />
    <Stack.Screen component={AccountSettings} name="AccountSettings" />
    <Stack.Screen component={EditTravelersSize} name="EditTravelersSize" />
    <Stack.Screen component={EditPaymentSelector} name="EditPaymentSelector" />
    <Stack.Screen component={EditTravelDetails} name="EditTravelDetails" />
    <Stack.Screen component={EditGroupDetails} name="EditGroupDetails" />
    <Stack.Screen component={EditTripBudget} name="EditTripBudget" />
    <Stack.Screen component={EditTripLocation} name="EditTripLocation" />
    <Stack.Screen component={EditTripDates} name="EditTripDates" />
    <Stack.Screen component={EditTripCoverPhoto} name="EditTripCoverPhoto" />
  </Stack.Navigator>
)
