import type { Dispatch } from '@reduxjs/toolkit'

import { caches } from './caches'
import { signedOut } from './signedOut'

/** Clears all personal data from the store at sign-out. */
export const clearPersonalData = (dispatch: Dispatch) => {
  dispatch(signedOut())
  caches.forEach(cache => dispatch(cache.util.resetApiState()))
}
