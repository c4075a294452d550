import { createAction } from '@reduxjs/toolkit'

/** Dispatched at sign-out; resets every slice. */
export const signedOut = createAction('signedOut')
