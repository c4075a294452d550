import { Platform } from 'react-native'

/** Ties a text box to its error line for the browser's screen readers. Phones read the line when it appears. */
export const errorMarks = (failed: boolean, errorLineId: string) =>
  Platform.OS === 'web' && failed ? { 'aria-invalid': true, 'aria-describedby': errorLineId } : undefined
