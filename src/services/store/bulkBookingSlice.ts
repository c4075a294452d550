import { createSlice } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

const initialState = {}

export const bulkBookingSlice = createSlice({
  name: 'bulkBooking',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export default bulkBookingSlice.reducer
