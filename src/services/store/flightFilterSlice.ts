import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { FilterOptions } from '@/services/utils/options'

/** Checked values by code. */
export type Ticks = Partial<Record<string, boolean>>

/** "HH:mm:ss", inclusive. */
type TimeRange = { start: string | null; end: string | null }

interface FlightTimes {
  departTime: TimeRange
  arrivalTime: TimeRange
  selectedDepartOption: number | null
  selectedArriveTime: number | null
}

interface FlightFilterState {
  /** Only entries with true are active. */
  activeFilters: Partial<Record<FilterOptions, boolean>>
  /** Id of one of the `sortOptions`. */
  sortBy: number
  /** By the number of stops: "0", "1" … */
  stops: Ticks
  /** By carrier code. */
  airlines: Ticks
  flightTimes: FlightTimes
  duration: number
  lastActiveId: number
}

const anyTime: TimeRange = { start: null, end: null }

const initialState: FlightFilterState = {
  activeFilters: {},
  sortBy: 1,
  stops: {},
  airlines: {},
  flightTimes: {
    departTime: anyTime,
    arrivalTime: anyTime,
    selectedDepartOption: null,
    selectedArriveTime: null,
  },
  duration: 24,
  lastActiveId: 0,
}

/** Filters and order of flight results for all legs of a search. */
export const flightFilterSlice = createSlice({
  name: 'flightFilter',
  initialState,
  reducers: {
    setActiveStatusOn: (state, { payload: filter }: PayloadAction<FilterOptions>) => {
      state.activeFilters[filter] = true
      state.lastActiveId = filter
    },
    setActiveStatusOff: ({ activeFilters }, { payload: filter }: PayloadAction<FilterOptions>) => {
      activeFilters[filter] = false
    },
    toggleActiveStatus: ({ activeFilters }, { payload: filter }: PayloadAction<FilterOptions>) => {
      activeFilters[filter] = !activeFilters[filter]
    },
    resetActiveFilters: state => {
      state.activeFilters = {}
    },
    updateSortBy: (state, { payload }: PayloadAction<number>) => {
      state.sortBy = payload
    },
    resetSortBy: state => {
      state.sortBy = 1
    },
    updateStops: (state, { payload }: PayloadAction<Ticks>) => {
      state.stops = payload
    },
    resetStops: state => {
      state.stops = {}
    },
    updateAirlines: (state, { payload }: PayloadAction<Ticks>) => {
      state.airlines = payload
    },
    /** Selects all airlines of a new result. */
    setAirlines: ({ airlines }, { payload }: PayloadAction<object | undefined>) => {
      for (const code of Object.keys(payload ?? {})) airlines[code] = true
    },
    toggleAllAirlines: ({ airlines }, { payload }: PayloadAction<{ switched: boolean; airlinesList: object }>) => {
      for (const code of Object.keys(payload.airlinesList)) airlines[code] = payload.switched
    },
    setFlightTimes: (state, { payload }: PayloadAction<FlightTimes>) => {
      state.flightTimes = payload
    },
    resetAllFilters: () => initialState,
  },
})

export const {
  setActiveStatusOn,
  setActiveStatusOff,
  toggleActiveStatus,
  resetActiveFilters,
  updateSortBy,
  resetSortBy,
  updateStops,
  resetStops,
  updateAirlines,
  setAirlines,
  toggleAllAirlines,
  setFlightTimes,
  resetAllFilters,
} = flightFilterSlice.actions
