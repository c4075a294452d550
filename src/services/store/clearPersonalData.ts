import type { Dispatch } from '@reduxjs/toolkit'

import { activitiesApi } from '@/services/api/activitiesApi'
import { bookingApi } from '@/services/api/bookingApi'
import { carsApi } from '@/services/api/carsApi'
import { hotelsApi } from '@/services/api/hotelsApi'
import { soicalApi } from '@/services/api/soicalApi'
import { tripsApi } from '@/services/api/tripsApi'
import { wenlowApi } from '@/services/api/wenlowApi'

import { personCleared } from './personCleared'

const caches = [activitiesApi, bookingApi, carsApi, hotelsApi, soicalApi, tripsApi, wenlowApi]

/** Empties everything that the store holds of a person, so that the next one on this device finds none of it. */
export const clearPersonalData = (dispatch: Dispatch) => {
  dispatch(personCleared())
  caches.forEach(cache => dispatch(cache.util.resetApiState()))
}
