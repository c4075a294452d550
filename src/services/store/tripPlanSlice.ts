import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** A flight was just saved to group plans. */
interface TripPlanState {
  tripPlanAdded: boolean
  addedTripsNames: string[]
}

const initialState: TripPlanState = { tripPlanAdded: false, addedTripsNames: [] }

export const tripPlanSlice = createSlice({
  name: 'tripPlan',
  initialState,
  reducers: {
    updateTripPlan: (state, { payload }: PayloadAction<TripPlanState>) => {
      state.tripPlanAdded = payload.tripPlanAdded
      state.addedTripsNames = payload.addedTripsNames
    },
    resetTripPlan: () => initialState,
  },
})

export const { updateTripPlan, resetTripPlan } = tripPlanSlice.actions
