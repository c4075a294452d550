type ExploreRoute =
  NonNullable<ReactNavigation.RootParamList['ExploreStack']> extends { screen?: infer Screen }
    ? Extract<Screen, string>
    : never

const routes = (...names: ExploreRoute[]): readonly string[] => names

/** Screens without the tab bar copy and the burger button. */
export const notShowNav = routes(
  'ThemesPage',
  'TagsSelector',
  'ConfirmedCarBookingDetails',
  'SearchModal',
  'FiltersModal',
  'CarsFilter',
  'CarRentalTerms',
  'CarProtection',
  'CarMainDriverDetails',
  'CarTermsAndConditions',
  'ActivitiesFiltersModal',
  'ActivityTicketTypeSelector',
  'ActivityPackageDetails',
  'AboutTour',
  'TourOptions',
  'CheckoutStack',
  'ActivitiesBookingConfirmed',
  'AddToTripList',
  'AddToTripPlan',
  'FlightTravelerDetail',
  'FlightTravelerDetails',
  'FlightCheckout',
  'FlightBookingConfirmed',
  'FlightReview',
  'ActivitiesCheckout',
  'ActivitiesPayment',
  'FlightContactDetails',
  'TripPlanStaysSearch',
  'TripPlanActivitiesSearch',
  'TripPlanFlightsSearch',
  'StaysMap',
  'CarDropoffFee',
  'TripPlanCarsSearch',
  'ExploreSearch',
  'ExploreThemes',
  'TripName',
  'TripsDetails',
  'CreateTrip',
  'ChooseRoom',
  'BookingDetails',
)

/** Screens with a footer of their own, above which the burger button is placed. */
export const showNavDetailsScreen = routes('HotelDetails', 'FlightDetails', 'CarDetails', 'ActivityDetails')

/** Screens that slide in from the bottom. */
export const slidesFromBottom = routes(
  'SearchModal',
  'FiltersModal',
  'AddToTripList',
  'AddToTripPlan',
  'CreateTrip',
  'FlightTravelerDetails',
  'TripPlanStaysSearch',
  'TripPlanActivitiesSearch',
  'TripPlanFlightsSearch',
  'StaysMap',
  'TripPlanCarsSearch',
)
