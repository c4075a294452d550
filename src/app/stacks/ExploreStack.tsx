import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { slidesFromBottom } from '@/screens/explore/navigationRoutes'
import { ExploreProvider } from '@/services/contexts/ExploreContext'
import { isAndroid } from '@/services/utils/device'

import { guardScreen } from '../ErrorBoundary'
import { activities, booking, cars, explore, flights, stays, tripPlan, trips } from '../features'
import { stackOptions } from '../stackOptions'
import { TabBarCopy } from '../TabBarCopy'

/** Options of routes that differ from the platform's transition and gestures. */
const optionsOf = (name: string): NativeStackNavigationOptions => {
  if (slidesFromBottom.includes(name)) return { animation: 'slide_from_bottom' }
  if (name === 'HotelDetails') return { animation: 'fade' }
  // On Android the library would unlock the orientation for good. The picture gallery unlocks it there.
  if (name === 'RoomInformation') return isAndroid ? {} : { orientation: 'all' }
  return name === 'ExploreFlights' ? { gestureEnabled: false } : {}
}

const tree = createNativeStackNavigator({
  screenOptions: ({ route }) => ({ ...stackOptions, ...optionsOf(route.name) }),
  screenLayout: guardScreen,
  // A second explore stack above this one may change the stays search.
  layout: ({ children, state }) => (
    <ExploreProvider>
      {children}
      <TabBarCopy routeName={state.routes[state.index]?.name ?? ''} />
    </ExploreProvider>
  ),
  screens: {
    // Themes, searches and quick trip creation
    ExploreThemes: explore('ExploreThemes'),
    ExploreSearch: explore('ExploreSearchScreen'),
    SearchModal: explore('SearchModal'),
    FiltersModal: explore('FiltersModal'),
    TagsSelector: explore('TagsSelector'),
    TripsDetails: explore('TripsDetails'),
    TripName: trips('TripName'),
    CreateTrip: trips('CreateTrip'),
    ThemesPage: explore('ThemesPage'),

    // Stays
    ExploreStays: stays('ExploreHomeScreen'),
    StaysMap: stays('StaysMapScreen'),
    HotelDetails: stays('HotelDetails'),
    ChooseRoom: stays('ChooseRoom'),
    RoomInformation: stays('RoomInformation'),
    AboutHotel: stays('AboutHotel'),
    Amenities: stays('Amenities'),
    ThingsToDo: stays('ThingsToDo'),
    HotelDealSearchParams: stays('HotelDealSearchParams'),

    // Booking a stay
    CheckoutStack: booking('CheckoutStack'),
    BookingDetails: booking('BookingDetails'),

    // Saving offers to trips, and the group plan's checkout
    AddToTripList: tripPlan('AddToTripList'),
    AddToTripPlan: tripPlan('AddToTripPlan'),
    TripPlanStaysSearch: tripPlan('TripPlanStaysSearch'),
    TripPlanFlightsSearch: tripPlan('TripPlanFlightsSearch'),
    TripPlanActivitiesSearch: tripPlan('TripPlanActivitiesSearch'),
    TripPlanCarsSearch: tripPlan('TripPlanCarsSearch'),

    // Flights
    ExploreFlights: flights('ExploreFlights'),
    FlightDetails: flights('FlightDetails'),
    FlightReview: flights('FlightReview'),
    FlightTravelerDetails: flights('FlightTravelerDetails'),
    FlightTravelerDetail: flights('FlightTravelerDetail'),
    FlightContactDetails: flights('FlightContactDetails'),
    FlightCheckout: flights('FlightCheckout'),
    FlightBookingConfirmed: flights('FlightBookingConfirmed'),

    // Rental cars
    ExploreCars: cars('ExploreCars'),
    CarsFilter: cars('CarsFilter'),
    CarsCompare: cars('CarsCompare'),
    CarDetails: cars('CarDetails'),
    CarRentalLocation: cars('CarRentalLocation'),
    CarOptionalEquipment: cars('CarOptionalEquipment'),
    CarDetailedInfo: cars('CarDetailedInfo'),
    CarDetailsAndTermsInfo: cars('CarDetailsAndTermsInfo'),
    CarDropoffFee: cars('CarDropoffFee'),
    CarRentalTerms: cars('CarRentalTerms'),
    CarProtection: cars('CarProtection'),
    CarMainDriverDetails: cars('CarMainDriverDetails'),
    ConfirmedCarBookingDetails: cars('ConfirmedCarBookingDetails'),
    CarTermsAndConditions: cars('CarTermsAndConditions'),

    // Activities
    ActivityResults: activities('ActivityResultsScreen'),
    ActivitiesFiltersModal: activities('ActivityFilterModal'),
    ActivityDetails: activities('ActivityDetails'),
    AboutTour: activities('AboutTour'),
    TourOptions: activities('TourOptions'),
    ActivityTicketTypeSelector: activities('ActivityTicketTypeSelector'),
    ActivityPackageDetails: activities('ActivityPackageDetails'),
    ActivitiesCheckout: activities('ActivitiesCheckout'),
    ActivitiesPayment: activities('ActivitiesPayment'),
    ActivitiesBookingConfirmed: activities('ActivitiesBookingConfirmed'),
  },
})

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ExploreStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const ExploreStack = tree.getComponent()
