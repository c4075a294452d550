import type { UserNotification, UserSettings } from '@/services/records/social'
import { DAY } from '@/services/utils/durations'

/** Up to when the person has seen their alerts. Whoever never looked has those of the last day before them. */
export const seenUntil = (settings: UserSettings | undefined) =>
  Date.parse(settings?.AlertsSeenAt ?? '') || Date.now() - DAY

export const isNew = ({ CreatedAt }: UserNotification, seen: number) => Date.parse(CreatedAt) >= seen
