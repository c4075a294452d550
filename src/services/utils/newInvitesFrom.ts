import { DAY } from '@/services/utils/durations'

/** Start time of new invitations: the last visit, or a week ago. */
export const newInvitesFrom = (lastVisit: string | null) => lastVisit || new Date(Date.now() - 7 * DAY).toISOString()
