import { createSlice } from '@reduxjs/toolkit'

import { personCleared } from './personCleared'

const initialState = {}

export const activitiesSlice = createSlice({
  name: 'activities',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addCase(personCleared, () => initialState),
})

export default activitiesSlice.reducer
