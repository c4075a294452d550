const WEEK = 7 * 24 * 60 * 60 * 1000

/** From when on invitations are new: since the last look, or within the last week on a fresh device. */
export const newInvitesFrom = (lastLook: string | null) => lastLook || new Date(Date.now() - WEEK).toISOString()
