import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type {
  AirportOption,
  CabinType,
  FlightRevalidateRequest,
  FlightRevalidateResult,
  FlightTraveler,
  TripType,
} from '@/services/records/flights'
import { TravelerTypes } from '@/services/utils/constants'

import { dayBegun, isOver } from './dayBegun'
import type { FieldChange } from './fieldChange'

/** A leg of the search form; for round trips it includes the return. */
export interface FlightRoute {
  from?: AirportOption
  to?: AirportOption
  date?: { from?: string; to?: string }
}

/** Null until the age is chosen. */
type Young = { age: number | null }

export interface FlightPassengerInfo {
  adults: number
  /** 2 to 17 years old. */
  children: Young[]
  /** Under 2. */
  infants: Young[]
  /** Exactly one of them is true. */
  isInLap: boolean
  isInSeat: boolean
  /** Id of a cabin class. Absent after a group plan's flight was loaded, which means `ECONOMY`. */
  cabinClass?: number
}

/** Passengers in the form of a search request, infants among the children. */
type SearchedPassengers = {
  adults: number
  children?: { age?: number | null }[]
  infantSeatsRequired?: boolean
}

interface FlightsState {
  tripType: TripType
  preferLevel: string
  /** The current leg, from 1. */
  nextFlight: number
  /** Number of legs of the last search. */
  maxFlight: number
  cabinType: CabinType
  oneWay: FlightRoute
  roundTrip: FlightRoute
  multiCity: FlightRoute[]
  onlyDirectFlight: boolean
  passengerInfo: FlightPassengerInfo
  /** Keys are "traveler-1", "traveler-2" … */
  travelers: Record<string, FlightTraveler>
  contactDetails: { Email: string; Phone: string }
  /** The user has confirmed them, so they no longer follow the profile. */
  hasOwnContact?: boolean
  /** `duration` is the maximum in hours. */
  filters: {
    flightTimes: { departTime: string; arrivalTime: string }
    sortBy: number
    stops: string
    duration: number
  }
  /** The last request with the flights chosen since. */
  payload: Partial<FlightRevalidateRequest>
  /** Of the last revalidated offer. */
  legs?: FlightRevalidateResult['flightsOptions']['legs']
  descriptionSplit?: string
}

const travelersFor = (adults = 0, children: unknown[] = [], infants: unknown[] = []) => {
  const types = [
    ...Array.from({ length: adults }, () => TravelerTypes.ADULT),
    ...children.map(() => TravelerTypes.CHILD),
    ...infants.map(() => TravelerTypes.INFANT),
  ]
  return Object.fromEntries(
    types.map((Type, index): [string, FlightTraveler] => [
      `traveler-${index + 1}`,
      { GivenName: '', Surname: '', Phone: '', BirthDate: '', Type, IsPrimary: index === 0 },
    ]),
  )
}

const splitByAge = (young: SearchedPassengers['children'] = []) => {
  const aged = young.flatMap(({ age }) => (typeof age === 'number' ? [{ age }] : []))
  return { children: aged.filter(({ age }) => age >= 2), infants: aged.filter(({ age }) => age < 2) }
}

const initialState: FlightsState = {
  tripType: 'RoundTrip',
  preferLevel: 'Preferred',
  nextFlight: 1,
  maxFlight: 1,
  cabinType: 'PremiumEconomy',
  oneWay: {},
  roundTrip: {},
  multiCity: [{}, {}],
  onlyDirectFlight: false,
  passengerInfo: { adults: 1, children: [], infants: [], isInLap: true, isInSeat: false, cabinClass: 1 },
  travelers: travelersFor(1),
  contactDetails: { Email: '', Phone: '' },
  filters: {
    flightTimes: { departTime: 'Anytime', arrivalTime: 'Anytime' },
    sortBy: 1,
    stops: 'Any',
    duration: 24,
  },
  payload: {},
}

export const flightsSlice = createSlice({
  name: 'flights',
  initialState,
  reducers: {
    updateFlightsByField: (state, { payload }: PayloadAction<FieldChange<FlightsState>>) => {
      Object.assign(state, { [payload.field]: payload.value })
    },
    /** Restores an earlier search. */
    restoreFlightSearch: (state, { payload }: PayloadAction<Partial<FlightsState>>) => {
      Object.assign(state, payload)
    },
    updateOneWay: (state, { payload }: PayloadAction<FlightRoute>) => {
      Object.assign(state.oneWay, payload)
    },
    updateRoundTrip: (state, { payload }: PayloadAction<FlightRoute>) => {
      Object.assign(state.roundTrip, payload)
    },
    updateMultiCity: (
      { multiCity },
      { payload }: PayloadAction<{ activeIndex: number } & FieldChange<FlightRoute>>,
    ) => {
      Object.assign(multiCity[payload.activeIndex] ?? {}, { [payload.field]: payload.value })
    },
    addNewMultiCity: ({ multiCity }) => {
      multiCity.push({})
    },
    removeFlight: (state, { payload: index }: PayloadAction<number>) => {
      state.multiCity = state.multiCity.filter((_, leg) => leg !== index)
    },
    updatePassengersInfo: (state, { payload }: PayloadAction<SearchedPassengers>) => {
      const { children, infantSeatsRequired = false, ...others } = payload
      state.passengerInfo = {
        ...others,
        ...splitByAge(children),
        isInSeat: infantSeatsRequired,
        isInLap: !infantSeatsRequired,
      }
    },
    updateFlightPassengerInfo: (state, { payload }: PayloadAction<FieldChange<FlightPassengerInfo>>) => {
      Object.assign(state.passengerInfo, { [payload.field]: payload.value })
      const { adults, children, infants } = state.passengerInfo
      state.travelers = travelersFor(adults, children, infants)
    },
    updateFlightInfantPassengerInfo: (
      { passengerInfo },
      { payload }: PayloadAction<Partial<Pick<FlightPassengerInfo, 'isInLap' | 'isInSeat'>>>,
    ) => {
      passengerInfo.isInLap = payload.isInLap ?? false
      passengerInfo.isInSeat = payload.isInSeat ?? false
    },
    resetFlightAllPassengerInfo: (state, { payload }: PayloadAction<{ field?: string; value: SearchedPassengers }>) => {
      const { children, infants } = splitByAge(payload.value.children)
      state.travelers = travelersFor(payload.value.adults, children, infants)
    },
    setFilters: ({ filters }, { payload }: PayloadAction<FieldChange<FlightsState['filters']>>) => {
      Object.assign(filters, { [payload.field]: payload.value })
    },
    setNextFlight: state => {
      state.nextFlight += 1
    },
    clearNextFlight: state => {
      state.nextFlight -= 1
    },
    updateTraveler: (
      { travelers },
      { payload }: PayloadAction<{ travelerName: string } & FieldChange<FlightTraveler>>,
    ) => {
      const { travelerName, field, value } = payload
      travelers[travelerName] = { ...travelers[travelerName], [field]: value } as FlightTraveler
    },
    updateContactDetails: (state, { payload }: PayloadAction<FlightsState['contactDetails']>) => {
      state.contactDetails = payload
      state.hasOwnContact = true
    },
    initContactEmailPhone: (state, { payload }: PayloadAction<Partial<FlightsState['contactDetails']>>) => {
      Object.assign(state.contactDetails, payload)
    },
    setDefaultTravelerNames: ({ travelers }, { payload }: PayloadAction<{ firsName?: string; lastName?: string }>) => {
      const first = travelers['traveler-1']
      if (!first) return
      first.GivenName ||= payload.firsName ?? ''
      first.Surname ||= payload.lastName ?? ''
    },
  },
  extraReducers: builder =>
    builder.addCase(dayBegun, ({ oneWay, roundTrip, multiCity }, { payload: today }) => {
      for (const route of [oneWay, roundTrip, ...multiCity]) if (isOver(route.date, today)) delete route.date
    }),
})

export const {
  updateFlightsByField,
  restoreFlightSearch,
  updateOneWay,
  updateRoundTrip,
  updateMultiCity,
  addNewMultiCity,
  removeFlight,
  updatePassengersInfo,
  updateFlightPassengerInfo,
  updateFlightInfantPassengerInfo,
  resetFlightAllPassengerInfo,
  setFilters,
  setNextFlight,
  clearNextFlight,
  updateTraveler,
  updateContactDetails,
  initContactEmailPhone,
  setDefaultTravelerNames,
} = flightsSlice.actions
