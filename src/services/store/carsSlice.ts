import { createSlice } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

const initialState = {}

export const carsSlice = createSlice({
  name: 'cars',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export default carsSlice.reducer
