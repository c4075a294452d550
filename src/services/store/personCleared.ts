import { createAction } from '@reduxjs/toolkit'

/** Sent when a person signs out: every slice that holds something of theirs returns to its initial state. */
export const personCleared = createAction('personCleared')
