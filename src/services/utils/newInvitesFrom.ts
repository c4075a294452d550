import { DAY } from '@/services/utils/durations'

/** Start time of new invitations: the last visit, or a week ago. */
export const newInvitesFrom = (lastLook: string | null) => lastLook || new Date(Date.now() - 7 * DAY).toISOString()
