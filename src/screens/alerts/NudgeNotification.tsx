import type { UserNotificationData } from '@/services/records/social'

import { AlertRow, type AlertRowProps, bold } from './AlertRow'

type Words = [before: string, between: string, after?: string]

const byPlanner: Partial<Record<string, Words>> = {
  book: ['You gotta nudge. Your Planner', 'sent you a reminder to book your Group Plan for the trip'],
  confirm: ['Your Planner', "sent you a reminder to confirm if you're going on the trip"],
  vote: ['Your Planner', "sent you a reminder it's time to vote on the trip", 'Wishlist!'],
}

const byTraveller: Partial<Record<string, Words>> = {
  plan: ['You gotta nudge.', 'from the trip', 'are ready to book, go save items to the Group Plan!'],
  wish: ['You gotta nudge.', 'from the Trip', 'is ready to vote on the Wishlist, go save items to the Wishlist!'],
}

/** Undefined where the service's own text is shown. */
const nudgeSentence = ({ NudgeType, IsPlanner, SenderName, TripName }: UserNotificationData) => {
  const words = (IsPlanner ? byPlanner : byTraveller)[NudgeType ?? '']
  if (!words || !SenderName || !TripName) return
  const [before, between, after] = words
  return [before, bold(` ${SenderName} `), between, bold(after ? ` ${TripName} ` : ` ${TripName}! `), after ?? '']
}

export const NudgeNotification = (row: AlertRowProps) => {
  const { Data, Body } = row.notification
  return <AlertRow {...row} catgory="NUDGE" iconName="WISHLIST" sentence={nudgeSentence(Data) ?? [Body]} />
}
