import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { TripEntities, TripPlanItem } from '@/services/records/trips'

import type { FieldChange } from './fieldChange'

interface BulkBookingState {
  isBulkBookingActive: boolean
  /** In checkout order. */
  bookingData: TripPlanItem[]
  /** Step of the current item, from 1. */
  currentActiveItem: number
  currentScreen: string
  /** At least one item was booked instead of skipped. */
  hasBooked: boolean
}

const initialState: BulkBookingState = {
  isBulkBookingActive: false,
  bookingData: [],
  currentActiveItem: 1,
  currentScreen: 'TripPlanStaysSearch',
  hasBooked: false,
}

type SavedRequest<Type extends keyof TripEntities> = NonNullable<TripEntities[Type]['searchRequest']>

/** Search request of the current item. Each confirm step changes only items of its own type. */
const requestOf = <Type extends keyof TripEntities>({ bookingData, currentActiveItem }: BulkBookingState) =>
  bookingData[currentActiveItem - 1]?.EntityInfo.searchRequest as SavedRequest<Type> | undefined

const roomsOf = (state: BulkBookingState) => requestOf<'stays'>(state)?.Rooms ?? []

type Dates = { startDate: string; endDate: string }

/** Checkout of a group plan's items, one after the other. */
export const bulkBookingSlice = createSlice({
  name: 'bulkBooking',
  initialState,
  reducers: {
    setBulkBookingData: (state, { payload }: PayloadAction<TripPlanItem[]>) => {
      state.bookingData = payload
      state.currentActiveItem = 1
    },
    setBulkBookingActive: state => {
      state.isBulkBookingActive = true
    },
    setBulkBookingInactive: state => {
      state.isBulkBookingActive = false
    },
    /** Sets the item that later edits apply to, when its step is shown. */
    setCurrentActiveItem: (state, { payload: position }: PayloadAction<number>) => {
      state.currentActiveItem = position
    },
    setHasBooked: state => {
      state.hasBooked = true
    },
    goToNextStep: state => {
      if (state.currentActiveItem < state.bookingData.length) state.currentActiveItem += 1
    },
    skipNextStep: state => {
      const { currentActiveItem, bookingData } = state
      if (currentActiveItem < bookingData.length) {
        state.currentActiveItem = Math.min(currentActiveItem + 2, bookingData.length)
      }
    },
    resetBookingState: state => {
      state.currentActiveItem = 1
      state.isBulkBookingActive = false
      state.bookingData = []
      state.hasBooked = false
    },
    changeStaysDates: (state, { payload }: PayloadAction<Dates>) => {
      const dates = { CheckInDate: payload.startDate, CheckOutDate: payload.endDate }
      Object.assign(requestOf<'stays'>(state) ?? {}, dates)
    },
    changeActivityDates: (state, { payload: { startDate, endDate } }: PayloadAction<Dates>) => {
      Object.assign(requestOf<'activity'>(state) ?? {}, { startDate, endDate })
    },
    addStaysRoom: state => {
      roomsOf(state).push({ AdultsCount: 1, KidsAges: [0] })
    },
    updateAdultsCount: (state, { payload }: PayloadAction<{ index: number; value: number }>) => {
      const room = roomsOf(state)[payload.index]
      if (room) room.AdultsCount = payload.value
    },
    /** A negative value removes the last child, others add one. */
    updateChildren: (state, { payload }: PayloadAction<{ index: number; value: number }>) => {
      const room = roomsOf(state)[payload.index]
      if (!room) return
      const ages = Array.isArray(room.KidsAges) ? room.KidsAges : []
      room.KidsAges = payload.value < 0 ? ages.slice(0, -1) : [...ages, 0]
    },
    updateChildrenAge: (
      state,
      { payload }: PayloadAction<{ roomIndex: number; childIndex: number; value: string }>,
    ) => {
      const ages = roomsOf(state)[payload.roomIndex]?.KidsAges
      if (ages) ages[payload.childIndex] = Number.parseInt(payload.value, 10)
    },
    removeRoom: (state, { payload }: PayloadAction<{ index: number }>) => {
      roomsOf(state).splice(payload.index, 1)
    },
    updateFlightPassengerInfo: (
      state,
      { payload }: PayloadAction<FieldChange<SavedRequest<'flight'>['passengersInfo']>>,
    ) => {
      Object.assign(requestOf<'flight'>(state)?.passengersInfo ?? {}, { [payload.field]: payload.value })
    },
    updateFlightPassengerCabinType: (state, { payload }: PayloadAction<{ value: string }>) => {
      Object.assign(requestOf<'flight'>(state) ?? {}, { cabinType: payload.value })
    },
  },
})

export const {
  setBulkBookingData,
  setBulkBookingActive,
  setBulkBookingInactive,
  setCurrentActiveItem,
  setHasBooked,
  goToNextStep,
  skipNextStep,
  resetBookingState,
  changeStaysDates,
  changeActivityDates,
  addStaysRoom,
  updateAdultsCount,
  updateChildren,
  updateChildrenAge,
  removeRoom,
  updateFlightPassengerInfo,
  updateFlightPassengerCabinType,
} = bulkBookingSlice.actions
