import { localOrigin } from './localOrigin'

/**
 * Settings of a build. The defaults are for the mock backend; a build for real services sets EXPO_PUBLIC_… variables.
 * They are readable in the app, so they must not contain secrets.
 */
const origin = process.env.EXPO_PUBLIC_ORIGIN ?? localOrigin

export const settings = {
  origin,
  /** Version and build number of `app.json`, which the update check compares with the newest ones. */
  appVersion: '1.0.11 (22)',
  services: {
    social: process.env.EXPO_PUBLIC_SOCIAL_URL ?? `${origin}/api/social/v1`,
    trips: process.env.EXPO_PUBLIC_TRIPS_URL ?? `${origin}/api/trips/v1`,
    flights: process.env.EXPO_PUBLIC_FLIGHTS_URL ?? `${origin}/api/flights/v1`,
    hotels: process.env.EXPO_PUBLIC_HOTELS_URL ?? `${origin}/api/hotels`,
    cars: process.env.EXPO_PUBLIC_CARS_URL ?? `${origin}/api/cars/v1`,
    activities: process.env.EXPO_PUBLIC_ACTIVITIES_URL ?? `${origin}/api/activities`,
    bookings: process.env.EXPO_PUBLIC_BOOKINGS_URL ?? `${origin}/api/bookings/v1`,
    availability: process.env.EXPO_PUBLIC_AVAILABILITY_URL ?? `${origin}/api/wenlow/prod`,
    /** Google's Places API (New), https://places.googleapis.com/v1. A browser build needs the address of a proxy. */
    places: process.env.EXPO_PUBLIC_PLACES_URL ?? `${origin}/api/places`,
  },
  /** Key of the place service; the mock backend needs none. */
  placesKey: process.env.EXPO_PUBLIC_PLACES_KEY ?? '',
  /** Key of the phones' maps, one for each system. */
  mapsKey: process.env.EXPO_PUBLIC_MAPS_KEY ?? '',
  identity: {
    region: process.env.EXPO_PUBLIC_REGION ?? 'ca-central-1',
    userPoolId: process.env.EXPO_PUBLIC_USER_POOL ?? 'ca-central-1_WenlowDev',
    userPoolClientId: process.env.EXPO_PUBLIC_USER_POOL_CLIENT ?? 'localwenlowclient000000001',
    identityPoolId: process.env.EXPO_PUBLIC_IDENTITY_POOL ?? 'ca-central-1:5e1d2c3b-4a59-4687-9786-a5b4c3d2e1f0',
    /** Must be set and empty for the cloud provider's own address; unset means the mock backend. */
    endpoint: process.env.EXPO_PUBLIC_IDENTITY_URL ?? `${origin}/identity`,
    /** Domain of the hosted sign-in page; without one the mock backend serves it. */
    hostedDomain: process.env.EXPO_PUBLIC_HOSTED_SIGN_IN ?? '',
  },
  /** Name of the cloud provider's bucket for photos. Without one they go to `photoUploads`, as the mock backend expects. */
  photoBucket: process.env.EXPO_PUBLIC_PHOTO_BUCKET ?? '',
  /** Where photos are uploaded and where they are shown from; both hold the "public/…" paths. */
  photoUploads: process.env.EXPO_PUBLIC_PHOTO_UPLOADS_URL ?? `${origin}/photos`,
  photos: process.env.EXPO_PUBLIC_PHOTOS_URL ?? `${origin}/photos`,
  /** The picture on the profiles of users without a photo; "" shows their initials. */
  defaultAvatar: process.env.EXPO_PUBLIC_DEFAULT_AVATAR_URL ?? `${origin}/photos/public/samples/person.webp`,
  /** Server and key of the guest reviews' provider. */
  reviews: {
    url: process.env.EXPO_PUBLIC_REVIEWS_URL ?? `${origin}/api/reviews`,
    key: process.env.EXPO_PUBLIC_REVIEWS_KEY ?? 'local',
  },
  /** Contacts permission that a browser simulates: "granted", "limited", "blocked" or "unavailable". */
  sampleContacts:
    process.env.EXPO_PUBLIC_SAMPLE_CONTACTS ?? (process.env.EXPO_PUBLIC_SOCIAL_URL ? 'unavailable' : 'granted'),
  /** Ends in "/". */
  airlineLogos: process.env.EXPO_PUBLIC_AIRLINE_LOGOS_URL ?? `${origin}/airline-logos/`,
  /** The payment provider's account. A build with a bookings service needs a client key to take payments. */
  payment: {
    /** Only the mock backend takes mock payments. */
    isMock: process.env.EXPO_PUBLIC_BOOKINGS_URL === undefined,
    environment: process.env.EXPO_PUBLIC_PAYMENT_ENVIRONMENT ?? 'live-eu',
    clientKey: process.env.EXPO_PUBLIC_PAYMENT_CLIENT_KEY ?? '',
    returnUrl: process.env.EXPO_PUBLIC_PAYMENT_RETURN_URL ?? 'zovuroriz://Home',
    applePayMerchant: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT ?? '',
    merchantAccount: process.env.EXPO_PUBLIC_MERCHANT_ACCOUNT ?? 'Wenlow_Mobile_App_QZM',
    merchantName: process.env.EXPO_PUBLIC_MERCHANT_NAME ?? 'WenlowMervolin',
  },
  /** As displayed, without the protocol. */
  website: process.env.EXPO_PUBLIC_WEBSITE ?? 'www.wenlow.example',
  supportPhone: process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '+1 800 555 0142',
  /** The app's operator in its support page and legal texts. The defaults are made up. */
  operator: {
    name: process.env.EXPO_PUBLIC_OPERATOR_NAME ?? 'Wenlow Travel Inc.',
    street: process.env.EXPO_PUBLIC_OPERATOR_STREET ?? '100 Harbor Street, 4th Floor',
    city: process.env.EXPO_PUBLIC_OPERATOR_CITY ?? 'Boston, MA 02110',
    /** URL of `website`. */
    site: process.env.EXPO_PUBLIC_SITE_URL ?? origin,
    supportMail: process.env.EXPO_PUBLIC_SUPPORT_MAIL ?? 'support@wenlow.example',
    ticketingMail: process.env.EXPO_PUBLIC_TICKETING_MAIL ?? 'tickets@wenlow.example',
    customerServiceMail: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_MAIL ?? 'service@wenlow.example',
    unsubscribeMail: process.env.EXPO_PUBLIC_UNSUBSCRIBE_MAIL ?? 'unsubscribe@wenlow.example',
    privacyMail: process.env.EXPO_PUBLIC_PRIVACY_MAIL ?? 'privacy@wenlow-travel.example',
    hotelPartnerName: process.env.EXPO_PUBLIC_HOTEL_PARTNER_NAME ?? 'www.example.com',
    hotelPartner: process.env.EXPO_PUBLIC_HOTEL_PARTNER_URL ?? 'https://www.example.com',
    /** The offices that sell travel insurance, and the insurer's pages with our agent codes. */
    officePhone: process.env.EXPO_PUBLIC_OFFICE_PHONE ?? '+1 617 555 0117 ext. 4',
    insurancePhone: process.env.EXPO_PUBLIC_INSURANCE_PHONE ?? '+1 800 555 0163',
    insuranceMail: process.env.EXPO_PUBLIC_INSURANCE_MAIL ?? 'online@wenlow-travel.example',
    insurancePage: process.env.EXPO_PUBLIC_INSURANCE_URL ?? 'https://www.example.com/?agent=WENLOW-1',
    insuranceTermsPage: process.env.EXPO_PUBLIC_INSURANCE_TERMS_URL ?? 'https://www.example.com/?agent=WENLOW-2',
  },
  /** Folder of the Android packages. */
  packageFolder: process.env.EXPO_PUBLIC_PACKAGES_URL ?? `${origin}/public/android`,
  /** The app's page in the App Store. Without it iPhones aren't offered a way to update. */
  storePage: process.env.EXPO_PUBLIC_STORE_URL ?? '',
  /** Push messages for browsers, which only the mock backend sends. */
  pushes: process.env.EXPO_PUBLIC_SOCIAL_URL === undefined ? `${origin}/dev/pushes` : '',
}
