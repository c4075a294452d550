import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'

import type { PushFollowers, PushMessage, PushReceivers } from './pushTypes'

export type { PushMessage } from './pushTypes'

const BACKGROUND_TASK = 'push-received'

const messageOf = (content: { body?: string | null; data?: Record<string, unknown> | null }): PushMessage => {
  const { body, deeplinkUrl } = content.data ?? {}
  return {
    body: content.body ?? (typeof body === 'string' ? body : ''),
    deeplinkUrl: typeof deeplinkUrl === 'string' ? deeplinkUrl : undefined,
  }
}

/** Connects the push client. The background handler works without any screen; everything else needs the app open. */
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
    if (data && 'data' in data) await onBackground(messageOf({ data: data.data as Record<string, unknown> }))
  })
  Notifications.registerTaskAsync(BACKGROUND_TASK).catch(error =>
    console.warn('Pushes only arrive while the app is open.', error),
  )
  Notifications.addNotificationReceivedListener(({ request }) => onForeground(messageOf(request.content)))
}

/** Follows the device's push address and taps on messages, until the result is called. */
export const followPushes = ({ onToken, onOpened }: PushFollowers) => {
  const tokens = Notifications.addPushTokenListener(({ data }) => onToken(String(data)))
  const taps = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    onOpened(messageOf(notification.request.content)),
  )
  const first = Notifications.getLastNotificationResponse()
  if (first) {
    onOpened(messageOf(first.notification.request.content))
    Notifications.clearLastNotificationResponse()
  }
  // Without the permission, or on a simulator, there is no address.
  Notifications.getDevicePushTokenAsync().then(
    ({ data }) => onToken(String(data)),
    () => undefined,
  )
  return () => {
    tokens.remove()
    taps.remove()
  }
}

export const setBadge = (count: number) => Notifications.setBadgeCountAsync(count).catch(() => false)
