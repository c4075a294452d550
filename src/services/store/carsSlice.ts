import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

/** The chosen values of the results' filters. */
export interface CarsFilter {
  carClassTags: string[]
  carOperatorTags: string[]
  transmissionTags: string[]
  electricCarsTags: string[]
}

interface CarsState {
  filter: CarsFilter
}

const initialState: CarsState = {
  filter: { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] },
}

export const carsSlice = createSlice({
  name: 'cars',
  initialState,
  reducers: {
    setCarsFilter: (state, { payload }: PayloadAction<Partial<CarsFilter>>) => {
      state.filter = { ...state.filter, ...payload }
    },
  },
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export const { setCarsFilter } = carsSlice.actions

export default carsSlice.reducer
