import type { Dispatch } from '@reduxjs/toolkit'

import { caches } from './caches'
import { personCleared } from './personCleared'

/** Clears all personal data from the store at sign-out. */
export const clearPersonalData = (dispatch: Dispatch) => {
  dispatch(personCleared())
  caches.forEach(cache => dispatch(cache.util.resetApiState()))
}
