import type { Dispatch } from '@reduxjs/toolkit'

import { caches } from './caches'
import { personCleared } from './personCleared'

/** Empties everything that the store holds of a person, so that the next one on this device finds none of it. */
export const clearPersonalData = (dispatch: Dispatch) => {
  dispatch(personCleared())
  caches.forEach(cache => dispatch(cache.util.resetApiState()))
}
