import type { UserNotification, UserSettings } from '@/services/records/social'
import { DAY } from '@/services/utils/durations'

/** Time of the last visit of the alerts; defaults to 24 hours ago. */
export const seenUntil = (settings: UserSettings | undefined) =>
  Date.parse(settings?.AlertsSeenAt ?? '') || Date.now() - DAY

export const isNew = ({ CreatedAt }: UserNotification, seen: number) => Date.parse(CreatedAt) >= seen
