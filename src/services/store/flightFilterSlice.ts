import { createSlice } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

const initialState = {}

export const flightFilterSlice = createSlice({
  name: 'flightFilter',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export default flightFilterSlice.reducer
