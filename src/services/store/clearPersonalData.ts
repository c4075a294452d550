import type { Dispatch } from '@reduxjs/toolkit'

import { bookingApi } from '@/services/api/bookingApi'
import { hotelsApi } from '@/services/api/hotelsApi'
import { soicalApi } from '@/services/api/soicalApi'
import { tripsApi } from '@/services/api/tripsApi'

import { personCleared } from './personCleared'

const caches = [bookingApi, hotelsApi, soicalApi, tripsApi]

/** Empties everything that the store holds of a person, so that the next one on this device finds none of it. */
export const clearPersonalData = (dispatch: Dispatch) => {
  dispatch(personCleared())
  caches.forEach(cache => dispatch(cache.util.resetApiState()))
}
