import type { NavigatorScreenParams } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import type { TripTraveller } from '@/services/records/trips'

import { PlaceholderScreen } from '../placeholder/PlaceholderScreen'
import { GroupDetails } from './GroupDetails'
import { PaymentSelector } from './PaymentSelector'
import { TravelDetails } from './TravelDetails'
import { TravelersSize } from './TravelersSize'
import { TripBudget } from './TripBudget'
import { TripDestinationDate } from './TripDestinationDate'
import { TripNameImage } from './TripNameImage'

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
  TripNameImage: { croppedImage?: string; imageUrl?: string; imageExtension?: string } | undefined
  TripBudget: undefined
  GroupDetails: undefined
  LinkCircle: undefined
  SavedContacts: { duringCircleCreation?: boolean } | undefined
  ReviewInviteList: undefined
  InviteToCircleScreen: undefined
  TripDestinationDate: undefined
  CreateTripsImageUploadedScreen: ({ tripName?: string; circleId?: string } & PickedPhotoParams) | undefined
  CreateTripImageCrop: {
    name?: string
    selectedImageUrl?: string
    selectedImageExt?: string
    selectedOriginalImageUrl?: string
    /** Who gets the photo: the Trip Builder, the trip's cover page, or else quick creation. */
    tripNameImage?: boolean
    editTripCoverPhoto?: boolean
  }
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

const Stack = createNativeStackNavigator<TripsStackParams>()

// Where a screen is still to come, its title stands.
const toCome = (title: string) => () => <PlaceholderScreen title={title} leadsBack />

/** Every full-screen trip screen. The first one opens when none is named. */
export const TripsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="TripsDetails">{toCome('Trip')}</Stack.Screen>
    <Stack.Screen name="TripsSettings">{toCome('Trip settings')}</Stack.Screen>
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
    <Stack.Screen name="CreateTripsImageUploadedScreen">{toCome('Cover photo')}</Stack.Screen>
    <Stack.Screen name="CreateTripImageCrop">{toCome('Cover photo')}</Stack.Screen>
    <Stack.Screen name="CreateTripsImageUploadScreen">{toCome('Cover photo')}</Stack.Screen>
    <Stack.Screen name="EditTripName">{toCome('Trip name')}</Stack.Screen>
    <Stack.Screen name="AccountSettings">{toCome('Trip details')}</Stack.Screen>
    <Stack.Screen name="EditTravelersSize">{toCome('Group size')}</Stack.Screen>
    <Stack.Screen name="EditPaymentSelector">{toCome('Payment')}</Stack.Screen>
    <Stack.Screen name="EditTravelDetails">{toCome('Travel options')}</Stack.Screen>
    <Stack.Screen name="EditGroupDetails">{toCome('Group details')}</Stack.Screen>
    <Stack.Screen name="EditTripBudget">{toCome('Budget')}</Stack.Screen>
    <Stack.Screen name="EditTripLocation">{toCome('Destination')}</Stack.Screen>
    <Stack.Screen name="EditTripDates">{toCome('Dates')}</Stack.Screen>
    <Stack.Screen name="EditTripCoverPhoto">{toCome('Cover photo')}</Stack.Screen>
  </Stack.Navigator>
)
