import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { guardScreen } from '../ErrorBoundary'
import { tripDashboard, trips } from '../features'
import { stackOptions } from '../stackOptions'

const tree = createNativeStackNavigator({
  screenOptions: stackOptions,
  screenLayout: guardScreen,
  screens: {
    TripsDetails: tripDashboard('TripsDetails'),

    // The Trip Builder
    TravelersSize: trips('TravelersSize'),
    PaymentSelector: trips('PaymentSelector'),
    GroupDetails: trips('GroupDetails'),
    TravelDetails: trips('TravelDetails'),
    TripNameImage: trips('TripNameImage'),
    TripDestinationDate: trips('TripDestinationDate'),
    TripBudget: trips('TripBudget'),

    // Invitations
    LinkCircle: trips('LinkCircle'),
    SavedContacts: trips('SavedContacts'),
    ReviewInviteList: trips('ReviewInviteList'),
    InviteToCircleScreen: trips('InviteToCircleScreen'),

    // Cover photos
    CreateTripsImageUploadScreen: trips('CreateTripsImageUploadScreen'),
    CreateTripImageCrop: trips('CreateTripImageCrop'),
    CreateTripsImageUploadedScreen: trips('CreateTripsImageUploadedScreen'),

    // Settings
    TripsSettings: trips('TripsSettings'),
    AccountSettings: trips('AccountSettings'),
    EditTripName: trips('EditTripName'),
    EditTripCoverPhoto: trips('EditTripCoverPhoto'),
    EditTripLocation: trips('EditTripLocation'),
    EditTripDates: trips('EditTripDates'),
    EditTravelersSize: trips('EditTravelersSize'),
    EditPaymentSelector: trips('EditPaymentSelector'),
    EditTravelDetails: trips('EditTravelDetails'),
    EditGroupDetails: trips('EditGroupDetails'),
    EditTripBudget: trips('EditTripBudget'),
  },
})

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TripsStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const TripsStack = tree.getComponent()
