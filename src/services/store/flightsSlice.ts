import { createSlice } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

const initialState = {}

export const flightsSlice = createSlice({
  name: 'flights',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export default flightsSlice.reducer
