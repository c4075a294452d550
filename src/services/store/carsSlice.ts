import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type {
  CarListDetail,
  CarQuoteDetails,
  CarQuoteSearch,
  CarSearchRequest,
  CarSearchResult,
  SelectedEquipment,
} from '@/services/records/cars'

import { dayBegun, isOver } from './dayBegun'

export type CarDropOffType = 'SameDropOff' | 'DifferentDropOff'

interface CarsFilter {
  carClassTags: string[]
  carOperatorTags: string[]
  transmissionTags: string[]
  electricCarsTags: string[]
}

interface CarsState {
  carSearchRequest: CarSearchRequest
  carDropOffType: CarDropOffType
  /** The driver is 25 to 69, so no age is sent. */
  isBetweenAgeRange: boolean
  /** Empty before the first search and after one that failed. */
  data: Partial<CarSearchResult>
  filter: CarsFilter
  /** Empty texts keep the service's order. */
  sort: { by: string; dir: string }
  carListDetail: Partial<CarListDetail>
  currentCarDetails: Partial<CarQuoteDetails>
  /** The chosen rate, basic or inclusive. */
  selectedRateType: 'B' | 'I' | ''
  selectedEquipments: SelectedEquipment[]
  /** Not in use. */
  empty: never[]
}

/** A field of a record with a matching value. */
type KeyChange<Fields> = { [Name in keyof Fields]-?: { key: Name; value: Fields[Name] } }[keyof Fields]

const initialState: CarsState = {
  carSearchRequest: { searchCar: {} },
  carDropOffType: 'SameDropOff',
  isBetweenAgeRange: true,
  data: {},
  filter: { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] },
  sort: { by: '', dir: '' },
  carListDetail: {},
  currentCarDetails: {},
  selectedRateType: '',
  selectedEquipments: [],
  empty: [],
}

export const carsSlice = createSlice({
  name: 'cars',
  initialState,
  reducers: {
    setCarsSearch: (state, { payload }: PayloadAction<CarSearchRequest>) => {
      state.carSearchRequest = payload
    },
    setCarsSearchData: (state, { payload }: PayloadAction<KeyChange<CarSearchRequest>>) => {
      Object.assign(state.carSearchRequest, { [payload.key]: payload.value })
    },
    setCarsSearchCarData: (state, { payload }: PayloadAction<KeyChange<CarQuoteSearch>>) => {
      Object.assign(state.carSearchRequest.searchCar, { [payload.key]: payload.value })
    },
    setCarDropOffType: (state, { payload }: PayloadAction<CarDropOffType>) => {
      state.carDropOffType = payload
    },
    setIsBetweenAgeRange: (state, { payload }: PayloadAction<boolean>) => {
      state.isBetweenAgeRange = payload
    },
    setCarsResponseData: (state, { payload }: PayloadAction<Partial<CarSearchResult>>) => {
      state.data = payload
    },
    setCarsFilter: (state, { payload }: PayloadAction<Partial<CarsFilter>>) => {
      Object.assign(state.filter, payload)
    },
    setCarClassTags: ({ filter }, { payload }: PayloadAction<string[]>) => {
      filter.carClassTags = payload
    },
    setCarOperatorTags: ({ filter }, { payload }: PayloadAction<string[]>) => {
      filter.carOperatorTags = payload
    },
    setTransmissionTags: ({ filter }, { payload }: PayloadAction<string[]>) => {
      filter.transmissionTags = payload
    },
    setElectricCars: ({ filter }, { payload }: PayloadAction<string[]>) => {
      filter.electricCarsTags = payload
    },
    setCarsSort: (state, { payload }: PayloadAction<CarsState['sort']>) => {
      state.sort = payload
    },
    setCarListDetail: (state, { payload }: PayloadAction<Partial<CarListDetail>>) => {
      state.carListDetail = payload
    },
    setCarDetails: (state, { payload }: PayloadAction<Partial<CarQuoteDetails>>) => {
      state.currentCarDetails = payload
    },
    setSelectedRateType: (state, { payload }: PayloadAction<CarsState['selectedRateType']>) => {
      state.selectedRateType = payload
    },
    setSelectedEquipments: (state, { payload }: PayloadAction<SelectedEquipment[]>) => {
      state.selectedEquipments = payload
    },
    resetCarsState: ({ isBetweenAgeRange }) => ({ ...initialState, isBetweenAgeRange }),
  },
  extraReducers: builder =>
    builder.addCase(dayBegun, ({ carSearchRequest }, { payload: today }) => {
      if (isOver(carSearchRequest.date, today)) carSearchRequest.date = ''
    }),
})

export const {
  setCarsSearch,
  setCarsSearchData,
  setCarsSearchCarData,
  setCarDropOffType,
  setIsBetweenAgeRange,
  setCarsResponseData,
  setCarsFilter,
  setCarClassTags,
  setCarOperatorTags,
  setTransmissionTags,
  setElectricCars,
  setCarsSort,
  setCarListDetail,
  setCarDetails,
  setSelectedRateType,
  setSelectedEquipments,
  resetCarsState,
} = carsSlice.actions
