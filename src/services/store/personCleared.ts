import { createAction } from '@reduxjs/toolkit'

/** Sent when a person signs out: every slice of the store starts anew. */
export const personCleared = createAction('personCleared')
