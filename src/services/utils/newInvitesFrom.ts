import { DAY } from '@/services/utils/durations'

/** From when on invitations are new: since the last look, or within the last week on a fresh device. */
export const newInvitesFrom = (lastLook: string | null) => lastLook || new Date(Date.now() - 7 * DAY).toISOString()
