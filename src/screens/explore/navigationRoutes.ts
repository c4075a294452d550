type ExploreRoute =
  NonNullable<ReactNavigation.RootParamList['ExploreStack']> extends { screen?: infer Screen }
    ? Extract<Screen, string>
    : never

const routes = (...names: ExploreRoute[]): readonly string[] => names

/** Screens of the explore stack on which nothing leads to the tabs. */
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

/** Screens with a bar of their own at the lower edge, which the burger button has to stand above. */
export const showNavDetailsScreen = routes('HotelDetails', 'FlightDetails', 'CarDetails', 'ActivityDetails')

/** Screens that come up over the one that opened them, as a question on the way. */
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
