import { randomUUID } from 'node:crypto'

import {
  type UserNotification,
  type UserNotificationData,
  UserNotificationType,
  type UserSettings,
} from '@/services/records/social'

import type { Backend, Database } from '../../frame'
import { faceOf } from './profiles'

export type NotificationKind = keyof typeof UserNotificationType

export interface NewNotification {
  type: NotificationKind
  /** User ids of the recipients. The sender is skipped. */
  to: string[]
  /** User id of the sender. */
  by: string
  /** The circle's or the trip's name. */
  title: string
  /** Image of the circle or trip; defaults to the sender's picture. */
  imageUrl?: string | null
  /** Id of the subject; for a circle invitation its code. */
  entityId?: string
  /** `CircleId` or `TripId`, which the alert opens. A nudge also needs `NudgeType` and `IsPlanner`. */
  data?: UserNotificationData
  /** Replaces the default text. Required for "OTHERS", as a whole sentence. */
  body?: string
}

interface StoredNotification extends UserNotification {
  UserId: string
}

export const notificationsOf = (db: Database) => db.collection<StoredNotification>('notifications')

export const alertsOf = (db: Database, userId: string) =>
  Object.values(notificationsOf(db)).filter(({ UserId }) => UserId === userId)

export const settingsOf = (db: Database) => db.collection<UserSettings>('userSettings')

const nudges: Record<NonNullable<UserNotificationData['NudgeType']>, (name: string, trip: string) => string> = {
  wish: (name, trip) => `${name} would like to see more on the wishlist of ${trip}.`,
  plan: (name, trip) => `${name} is ready to book ${trip}. Save items to the group plan!`,
  confirm: (name, trip) => `${name} asks whether you're going on ${trip}.`,
  vote: (name, trip) => `${name} reminds you to vote on the wishlist of ${trip}.`,
  book: (name, trip) => `${name} reminds you to book the group plan of ${trip}.`,
}

const sentences: Record<NotificationKind, (name: string, title: string, data: UserNotificationData) => string> = {
  OTHERS: (name, title) => `${name}: ${title}`,
  // The app adds the name and the circle around these three.
  CIRCLE_INVITATION_SENT: () => 'invited you to join',
  CIRCLE_INVITATION_REPLY: () => 'accepted your invitation to',
  CIRCLE_MEMBER_REMOVED: () => 'removed you from',
  CIRCLE_DELETED: (name, circle) => `${name} deleted the Circle ${circle}.`,
  TRIP_INVITATION_SENT: (name, trip) => `${name} invited you to go on the trip ${trip}.`,
  TRIP_INVITATION_REPLY: (name, trip) => `${name} is going on your trip ${trip}.`,
  TRIP_LIST_NEW_ITEM: (name, trip) => `${name} added an item to the wishlist of ${trip}. Go vote!`,
  TRIP_ITINERARY_SAVED: (name, trip) => `${name} saved a winning stay to the group plan of ${trip}.`,
  TRIP_LIST_VOTE: (name, trip) => `${name} voted on the wishlist of ${trip}.`,
  TRIP_NUDGE: (name, trip, data) => nudges[data.NudgeType ?? 'confirm'](name, trip),
  TRIP_GROUP_PLAN_READY: (name, trip) => `${name} completed the group plan of ${trip}. Time to book it!`,
}

const isMiddleOnly = (type: NotificationKind) =>
  type === 'CIRCLE_INVITATION_SENT' || type === 'CIRCLE_INVITATION_REPLY' || type === 'CIRCLE_MEMBER_REMOVED'

type Words = Omit<NewNotification, 'to' | 'by'>

/** Stores one notification without a push, for sample data; everything else calls `notify`. */
export const addAlert = (
  db: Database,
  UserId: string,
  sender: { Name: string; ImageUrl: string },
  { type, title, imageUrl, entityId = '', data, body }: Words,
  at: Date,
): StoredNotification => {
  const Data = type === 'TRIP_NUDGE' ? { SenderName: sender.Name, TripName: title, ...data } : { ...data }
  const Id = randomUUID()
  return (notificationsOf(db)[Id] = {
    Id,
    UserId,
    Type: UserNotificationType[type],
    EntityId: entityId,
    Data,
    Title: title,
    Body: body ?? sentences[type](sender.Name, title, Data),
    CreatedByName: sender.Name,
    ImageUrl: imageUrl || sender.ImageUrl,
    CreatedAt: at.toISOString(),
    ActionType: null,
  })
}

/** Stores a notification for each recipient, and pushes it unless they have disabled that. */
export const notify = (backend: Backend, { to, by, ...words }: NewNotification) => {
  const sender = faceOf(backend, by)
  for (const userId of new Set(to)) {
    if (userId === by) continue
    const { Body } = addAlert(backend.db, userId, sender, words, backend.now())
    if (settingsOf(backend.db)[userId]?.IsAllPushEnabled === false) continue
    backend.push(userId, {
      body: isMiddleOnly(words.type) ? `${sender.Name} ${Body} ${words.title}.` : Body,
      deeplinkUrl: 'zovuroriz://alerts',
    })
  }
}

/** Stores the user's answer on the notifications of an invitation. */
export const answerAlerts = (
  backend: Backend,
  userId: string,
  code: string,
  action: UserNotification['ActionType'],
) => {
  for (const alert of alertsOf(backend.db, userId)) {
    if (alert.EntityId === code && alert.Type === UserNotificationType.CIRCLE_INVITATION_SENT) {
      alert.ActionType ??= action
    }
  }
}
