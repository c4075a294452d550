import { Platform } from 'react-native'

/** Links a text box to its error line for screen readers in browsers. Phones announce the line when it appears. */
export const errorMarks = (failed: boolean, errorLineId: string) =>
  Platform.OS === 'web' && failed ? { 'aria-invalid': true, 'aria-describedby': errorLineId } : undefined
