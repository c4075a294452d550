import type { NavigatorScreenParams } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import type { HotelResult } from '@/services/records/hotels'
import type { Place } from '@/services/records/places'

import { toCome } from '../placeholder/toCome'
import { CreateTrip } from './CreateTrip'
import { ThemesPage } from './ThemesPage'
import { TripName } from './TripName'

/** An offer that is being saved to a trip. */
type SavedEntity = {
  entityId: string | number | null
  searchRequest: object | null
  description?: string | null
  isDetailsPage?: boolean
  /** A trip was made on the way: the list of trips loads again. */
  refreshTrips?: boolean
}

export type ExploreStackParams = {
  ExploreSearch: undefined
  TripName:
    | {
        /** Asks for the name alone, without the way through the themes. */
        onlyCreateScreen?: boolean
        /** With the next two: the trip is made for an offer, and its screen comes back. */
        fromAddToTripFlow?: boolean
        sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
        sourceParams?: SavedEntity & { entityType?: string | null }
        circleId?: string
        themeName?: string
      }
    | undefined
  CreateTrip:
    | {
        startDate?: string | null
        endDate?: string | null
        numAdults?: number | null
        numChildren?: number | null
        location?: Place | null
      }
    | undefined
  ThemesPage: { themeId?: number | null } | undefined
  AddToTripList: SavedEntity
  AddToTripPlan: SavedEntity & { entityType?: string | null; notificationPosition?: 'top' | 'bottom' }
  HotelDealSearchParams: { hotel: HotelResult; showOnlyDetails?: boolean; checkInDate: string; checkOutDate: string }
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      ExploreStack: NavigatorScreenParams<ExploreStackParams>
      ChooseFare: undefined
    }
  }
}

const Stack = createNativeStackNavigator<ExploreStackParams>()

export const ExploreStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="ExploreSearch">{toCome('Explore')}</Stack.Screen>
    <Stack.Screen component={TripName} name="TripName" />
    <Stack.Screen component={CreateTrip} name="CreateTrip" options={{ animation: 'slide_from_bottom' }} />
    <Stack.Screen component={ThemesPage} name="ThemesPage" />
    <Stack.Screen name="AddToTripList">{toCome('Save to a trip')}</Stack.Screen>
    <Stack.Screen name="AddToTripPlan">{toCome('Save to a trip')}</Stack.Screen>
    <Stack.Screen name="HotelDealSearchParams">{toCome('Hotel deal')}</Stack.Screen>
  </Stack.Navigator>
)
