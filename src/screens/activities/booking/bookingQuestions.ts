// biome-ignore-all format: tables read best in rows
export interface ActivityBookingQuestion {
  legacyBookingQuestionId: number
  id: string
  type: 'STRING' | 'DATE' | 'TIME' | 'NUMBER_AND_UNIT' | 'LOCATION_REF_OR_FREE_TEXT'
  group: 'PER_TRAVELER' | 'PER_BOOKING'
  label: string
  hint?: string
  units?: readonly string[]
  allowedAnswers?: readonly string[]
  required: 'MANDATORY' | 'CONDITIONAL' | 'OPTIONAL'
  /** The transfer mode under which the question applies. The tables below evaluate it. */
  dependsOn?: { question: string; value: string }
  maxLength: number
}

export type TransferMode = 'AIR' | 'RAIL' | 'SEA' | 'OTHER'

const traveler = { group: 'PER_TRAVELER', required: 'MANDATORY' } as const
const booking = { group: 'PER_BOOKING', required: 'MANDATORY' } as const
const onlyBy = (question: string) => (value: TransferMode) =>
  ({ group: 'PER_BOOKING', required: 'CONDITIONAL', dependsOn: { question, value } }) as const
const arrivingBy = onlyBy('TRANSFER_ARRIVAL_MODE')
const departingBy = onlyBy('TRANSFER_DEPARTURE_MODE')
const address = {
  type: 'LOCATION_REF_OR_FREE_TEXT',
  hint: 'E.g. 1234 Cedar Way, Brooklyn NY 00123',
  units: ['LOCATION_REFERENCE', 'FREETEXT'],
  maxLength: 1000,
} as const

export const ActivityBookingQuestions: ActivityBookingQuestion[] = [
  { ...traveler, legacyBookingQuestionId: 1, id: 'DATE_OF_BIRTH', type: 'DATE', label: 'Date of birth', maxLength: 100 },
  { ...traveler, legacyBookingQuestionId: 2, id: 'HEIGHT', type: 'NUMBER_AND_UNIT', label: 'Traveler height in feet or centimeters (required for safety reasons)', units: ['cm', 'ft'], maxLength: 50 },
  { ...traveler, legacyBookingQuestionId: 3, id: 'PASSPORT_EXPIRY', type: 'DATE', label: 'Passport expiration date', maxLength: 100 },
  { ...traveler, legacyBookingQuestionId: 4, id: 'PASSPORT_NATIONALITY', type: 'STRING', label: 'Passport country of issue', hint: 'E.g. Australia, China', maxLength: 255 },
  { ...traveler, legacyBookingQuestionId: 5, id: 'PASSPORT_PASSPORT_NO', type: 'STRING', label: 'Passport number', hint: 'E.g. 0123456, 6543210', maxLength: 255 },
  { ...arrivingBy('AIR'), ...address, legacyBookingQuestionId: 6, id: 'PICKUP_POINT', label: 'Pickup address' },
  { ...arrivingBy('AIR'), legacyBookingQuestionId: 7, id: 'TRANSFER_AIR_ARRIVAL_AIRLINE', type: 'STRING', label: 'Name of arrival airline', hint: 'E.g. United Airlines', maxLength: 255 },
  { ...arrivingBy('AIR'), legacyBookingQuestionId: 8, id: 'TRANSFER_AIR_ARRIVAL_FLIGHT_NO', type: 'STRING', label: 'Arrival flight number', hint: 'E.g. UA864', maxLength: 255 },
  { ...departingBy('AIR'), legacyBookingQuestionId: 9, id: 'TRANSFER_AIR_DEPARTURE_AIRLINE', type: 'STRING', label: 'Name of departure airline', hint: 'E.g. United Airlines', maxLength: 255 },
  { ...departingBy('AIR'), legacyBookingQuestionId: 10, id: 'TRANSFER_AIR_DEPARTURE_FLIGHT_NO', type: 'STRING', label: 'Departure flight number', hint: 'E.g. UA864', maxLength: 255 },
  { ...arrivingBy('AIR'), ...address, legacyBookingQuestionId: 11, id: 'TRANSFER_ARRIVAL_DROP_OFF', label: 'Dropoff address' },
  { ...arrivingBy('AIR'), legacyBookingQuestionId: 12, id: 'TRANSFER_ARRIVAL_TIME', type: 'TIME', label: 'Arrival time', maxLength: 100 },
  { ...departingBy('AIR'), legacyBookingQuestionId: 13, id: 'TRANSFER_DEPARTURE_DATE', type: 'DATE', label: 'Departure date', maxLength: 100 },
  { ...departingBy('AIR'), ...address, legacyBookingQuestionId: 14, id: 'TRANSFER_DEPARTURE_PICKUP', label: 'Departure pickup address' },
  { ...departingBy('AIR'), legacyBookingQuestionId: 15, id: 'TRANSFER_DEPARTURE_TIME', type: 'TIME', label: 'Departure time', maxLength: 100 },
  { ...arrivingBy('SEA'), legacyBookingQuestionId: 16, id: 'TRANSFER_PORT_ARRIVAL_TIME', type: 'TIME', label: 'Disembarkation time', maxLength: 100 },
  { ...arrivingBy('SEA'), legacyBookingQuestionId: 17, id: 'TRANSFER_PORT_CRUISE_SHIP', type: 'STRING', label: 'Name of cruise ship', hint: 'E.g. Brilliance of the Seas', maxLength: 255 },
  { ...departingBy('SEA'), legacyBookingQuestionId: 18, id: 'TRANSFER_PORT_DEPARTURE_TIME', type: 'TIME', label: 'Boarding time', maxLength: 100 },
  { ...arrivingBy('RAIL'), legacyBookingQuestionId: 19, id: 'TRANSFER_RAIL_ARRIVAL_LINE', type: 'STRING', label: 'Name of arrival rail provider', hint: 'E.g. Amtrak', maxLength: 255 },
  { ...arrivingBy('RAIL'), legacyBookingQuestionId: 20, id: 'TRANSFER_RAIL_ARRIVAL_STATION', type: 'STRING', label: 'Name of arrival station', hint: 'E.g. Central Station', maxLength: 255 },
  { ...departingBy('RAIL'), legacyBookingQuestionId: 21, id: 'TRANSFER_RAIL_DEPARTURE_LINE', type: 'STRING', label: 'Name of departure rail provider', hint: 'E.g. Amtrak', maxLength: 255 },
  { ...departingBy('RAIL'), legacyBookingQuestionId: 22, id: 'TRANSFER_RAIL_DEPARTURE_STATION', type: 'STRING', label: 'Name of departure station', hint: 'E.g. Central Station', maxLength: 255 },
  { ...traveler, legacyBookingQuestionId: 23, id: 'WEIGHT', type: 'NUMBER_AND_UNIT', label: 'Traveler weight in pounds or kilograms (required for safety reasons)', units: ['kg', 'lbs'], maxLength: 50 },
  { ...traveler, legacyBookingQuestionId: 24, id: 'FULL_NAMES_FIRST', type: 'STRING', label: 'First name', maxLength: 50 },
  { ...traveler, legacyBookingQuestionId: 25, id: 'FULL_NAMES_LAST', type: 'STRING', label: 'Last name', maxLength: 50 },
  { ...booking, legacyBookingQuestionId: 26, id: 'DISEMBARKATION_TIME', type: 'TIME', label: 'Disembarkation time', maxLength: 100 },
  { ...booking, legacyBookingQuestionId: 27, id: 'SPECIAL_REQUIREMENTS', type: 'STRING', label: 'Special requirements', required: 'OPTIONAL', maxLength: 1000 },
  { ...traveler, legacyBookingQuestionId: 30, id: 'AGEBAND', type: 'STRING', label: 'Age band', allowedAnswers: ['ADULT', 'SENIOR', 'YOUTH', 'CHILD', 'INFANT', 'TRAVELER'], maxLength: 50 },
  { ...booking, legacyBookingQuestionId: 31, id: 'TRANSFER_ARRIVAL_MODE', type: 'STRING', label: 'Arrival mode', allowedAnswers: ['AIR', 'RAIL', 'SEA', 'OTHER'], maxLength: 50 },
  { ...booking, legacyBookingQuestionId: 32, id: 'TRANSFER_DEPARTURE_MODE', type: 'STRING', label: 'Departure mode', allowedAnswers: ['AIR', 'RAIL', 'SEA'], maxLength: 50 },
]

/** In display order. */
export const ActivityTransferArrivalQuestions = [
  'TRANSFER_ARRIVAL_MODE',
  'TRANSFER_ARRIVAL_TIME',
  'TRANSFER_AIR_ARRIVAL_AIRLINE',
  'TRANSFER_AIR_ARRIVAL_FLIGHT_NO',
  'TRANSFER_PORT_CRUISE_SHIP',
  'TRANSFER_PORT_ARRIVAL_TIME',
  'TRANSFER_RAIL_ARRIVAL_STATION',
  'TRANSFER_RAIL_ARRIVAL_LINE',
  'PICKUP_POINT',
  'TRANSFER_ARRIVAL_DROP_OFF',
]

export const ActivityTransferDepartureQuestions = [
  'TRANSFER_DEPARTURE_MODE',
  'TRANSFER_DEPARTURE_DATE',
  'TRANSFER_DEPARTURE_TIME',
  'TRANSFER_AIR_DEPARTURE_AIRLINE',
  'TRANSFER_AIR_DEPARTURE_FLIGHT_NO',
  'TRANSFER_RAIL_DEPARTURE_STATION',
  'TRANSFER_RAIL_DEPARTURE_LINE',
  'TRANSFER_PORT_CRUISE_SHIP',
  'TRANSFER_PORT_DEPARTURE_TIME',
  'TRANSFER_DEPARTURE_PICKUP',
]

export const ActivityPerBookingQuestionSortOrder = [
  ...ActivityTransferArrivalQuestions,
  ...ActivityTransferDepartureQuestions,
  'DISEMBARKATION_TIME',
  'SPECIAL_REQUIREMENTS',
]

/** Questions to answer under each arrival mode. */
export const RequiredArrivalQuestions: Record<TransferMode, string[]> = {
  AIR: [
    'TRANSFER_AIR_ARRIVAL_AIRLINE',
    'TRANSFER_AIR_ARRIVAL_FLIGHT_NO',
    'TRANSFER_ARRIVAL_TIME',
    'TRANSFER_ARRIVAL_DROP_OFF',
    'PICKUP_POINT',
  ],
  RAIL: [
    'TRANSFER_RAIL_ARRIVAL_LINE',
    'TRANSFER_RAIL_ARRIVAL_STATION',
    'TRANSFER_ARRIVAL_TIME',
    'TRANSFER_ARRIVAL_DROP_OFF',
  ],
  SEA: ['TRANSFER_PORT_ARRIVAL_TIME', 'TRANSFER_PORT_CRUISE_SHIP', 'TRANSFER_ARRIVAL_DROP_OFF', 'PICKUP_POINT'],
  OTHER: ['PICKUP_POINT'],
}

/** Questions to answer under each departure mode. */
export const RequiredDepartureQuestions: Record<TransferMode, string[]> = {
  AIR: [
    'TRANSFER_AIR_DEPARTURE_AIRLINE',
    'TRANSFER_AIR_DEPARTURE_FLIGHT_NO',
    'TRANSFER_DEPARTURE_DATE',
    'TRANSFER_DEPARTURE_TIME',
    'TRANSFER_DEPARTURE_PICKUP',
  ],
  RAIL: [
    'TRANSFER_RAIL_DEPARTURE_LINE',
    'TRANSFER_RAIL_DEPARTURE_STATION',
    'TRANSFER_DEPARTURE_DATE',
    'TRANSFER_DEPARTURE_TIME',
    'TRANSFER_DEPARTURE_PICKUP',
  ],
  SEA: [
    'TRANSFER_PORT_CRUISE_SHIP',
    'TRANSFER_DEPARTURE_DATE',
    'TRANSFER_PORT_DEPARTURE_TIME',
    'TRANSFER_DEPARTURE_PICKUP',
  ],
  OTHER: [],
}

export const ActivityTransitModes = ['AIR', 'RAIL', 'SEA', 'HOTEL'] as const

export type TransitMode = (typeof ActivityTransitModes)[number]

/** Transit modes to the `pickupType` of pick-up locations. */
export const ActivityTransitModeMapPickupTypes = { AIR: 'AIRPORT', RAIL: 'RAIL', SEA: 'PORT', HOTEL: 'HOTEL' } as const

export const ActivityTransitModePickupTypes = {
  AIR: { label: 'Airport pickup', value: 'AIRPORT' },
  SEA: { label: 'Port pickup', value: 'PORT' },
  RAIL: { label: 'Rail station pickup', value: 'RAIL' },
  HOTEL: { label: 'Hotel pickup', value: 'HOTEL' },
} as const

export const ActivityTransferApplicableModes: Record<
  'ARRIVAL' | 'DEPARTURE',
  Record<TransferMode, { label: string; value: TransferMode }>
> = {
  ARRIVAL: {
    AIR: { label: 'I need an airport pickup', value: 'AIR' },
    RAIL: { label: 'I need a rail station pickup', value: 'RAIL' },
    SEA: { label: 'I need a port pickup', value: 'SEA' },
    OTHER: { label: 'I will decide later', value: 'OTHER' },
  },
  DEPARTURE: {
    AIR: { label: 'I need an airport drop off', value: 'AIR' },
    RAIL: { label: 'I need a rail station drop off', value: 'RAIL' },
    SEA: { label: 'I need a port drop off', value: 'SEA' },
    OTHER: { label: 'I will decide later', value: 'OTHER' },
  },
}
