import { MINUTE } from '@/services/utils/durations'

/** Pushes and the return to the app bring news; what neither tells of shows after this time. */
const RECENT_MS = 6 * MINUTE

let changedAt = 0

/** Something was changed from here: what has been loaded before may tell otherwise. */
export const noteOwnChange = () => {
  changedAt = Date.now()
}

/** Whether something was loaded a moment ago and nothing has been changed from here since. */
export const isRecent = (loadedAt = 0) => loadedAt > changedAt && Date.now() - loadedAt < RECENT_MS
