import AsyncStorage from '@react-native-async-storage/async-storage'
import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import type { PushFollowers, PushMessage, PushReceivers } from './pushTypes'

export type { PushMessage } from './pushTypes'

const BACKGROUND_TASK = 'push-received'

type Content = { body?: string | null; data?: Record<string, unknown> | null }

/** On iOS `data` holds only the payload's own `body` object; other fields are in the trigger's payload. */
const messageOf = (content: Content, trigger?: unknown): PushMessage => {
  const { payload } = (trigger ?? {}) as { payload?: Record<string, unknown> }
  const { body, deeplinkUrl } = { ...payload, ...content.data }
  return {
    body: content.body ?? (typeof body === 'string' ? body : ''),
    deeplinkUrl: typeof deeplinkUrl === 'string' ? deeplinkUrl : undefined,
  }
}

/** Registers the push handlers. The background task also runs without any screen. */
export const connectPushes = ({ onForeground, onBackground }: PushReceivers) => {
  // The app shows messages itself while it is open.
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: false,
      shouldShowList: false,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  })
  defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
    // The task also runs for messages that the open app has shown.
    if (AppState.currentState !== 'background') return
    if (data && 'data' in data) await onBackground(messageOf({ data: data.data as Record<string, unknown> }))
  })
  Notifications.registerTaskAsync(BACKGROUND_TASK).catch(error =>
    console.warn('Pushes only arrive while the app is open.', error),
  )
  Notifications.addNotificationReceivedListener(({ request }) =>
    onForeground(messageOf(request.content, request.trigger)),
  )
}

const OPENED_KEY = 'opened-push'
let lastOpened = AsyncStorage.getItem(OPENED_KEY).catch(() => null)

/** Android reports a tapped message again whenever it recreates the activity. */
const openOnce = async ({ notification }: Notifications.NotificationResponse, open: PushFollowers['onOpened']) => {
  Notifications.clearLastNotificationResponse()
  const { identifier, content, trigger } = notification.request
  const tapped = `${identifier} ${notification.date}`
  const before = lastOpened
  lastOpened = Promise.resolve(tapped)
  if ((await before) === tapped) return
  AsyncStorage.setItem(OPENED_KEY, tapped).catch(() => undefined)
  open(messageOf(content, trigger))
}

/** Reports new push tokens and taps on messages. Returns an unsubscribe function. */
export const followPushes = ({ onToken, onOpened }: PushFollowers) => {
  const tokens = Notifications.addPushTokenListener(({ data }) => onToken(String(data)))
  const taps = Notifications.addNotificationResponseReceivedListener(response => void openOnce(response, onOpened))
  const first = Notifications.getLastNotificationResponse()
  if (first) void openOnce(first, onOpened)
  return () => {
    tokens.remove()
    taps.remove()
  }
}

/** Undefined on devices without a push service. iPhones respond only when they are online. */
export const requestPushToken = () =>
  Notifications.getDevicePushTokenAsync().then(
    ({ data }) => String(data),
    () => undefined,
  )

/** Ends all pushes until the next token is requested. Android rejects without a connection and keeps the token. */
export const releasePushToken = () => Notifications.unregisterForNotificationsAsync()

export const setBadge = (count: number) => Notifications.setBadgeCountAsync(count).catch(() => false)
