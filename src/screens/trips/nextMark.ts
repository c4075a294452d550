import type { TripInvite } from '@/services/records/trips'

/** The moment after the newest invitation. The service may leave its time out. */
export const nextMark = (invites: TripInvite[]) => {
  const times = invites.map(({ CreatedAt }) => Date.parse(CreatedAt)).filter(time => !Number.isNaN(time))
  return times.length > 0 ? new Date(Math.max(...times) + 1).toISOString() : undefined
}
