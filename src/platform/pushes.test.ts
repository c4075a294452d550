import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import { connectPushes, followPushes } from './pushes'

jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: () => undefined })),
  addPushTokenListener: () => ({ remove: () => undefined }),
  clearLastNotificationResponse: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  registerTaskAsync: async () => undefined,
  setNotificationHandler: jest.fn(),
}))
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }))

test('only what comes while the app is away counts as unseen', async () => {
  const onBackground = jest.fn()
  connectPushes({ onForeground: () => undefined, onBackground })
  const [, receive] = jest.mocked(defineTask).mock.lastCall!
  for (const state of ['active', 'inactive', 'background'] as const) {
    AppState.currentState = state
    await receive({ data: { data: { body: state } }, error: null, executionInfo: { eventId: '', taskName: '' } })
  }
  expect(onBackground.mock.calls).toEqual([[{ body: 'background', deeplinkUrl: undefined }]])
})

test('a tapped message opens once, however often the phone reports it', async () => {
  // As iPhones report it: the link is beside "aps".
  const tap = (identifier: string, date = 1) => {
    const trigger = { type: 'push', payload: { aps: {}, deeplinkUrl: identifier } }
    const request = { identifier, content: { body: '', data: null }, trigger }
    return { notification: { date, request } } as unknown as Notifications.NotificationResponse
  }
  const opened: unknown[] = []
  const follow = () =>
    followPushes({ onToken: () => undefined, onOpened: ({ deeplinkUrl }) => opened.push(deeplinkUrl) })
  const hand = (response: Notifications.NotificationResponse) =>
    jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall![0](response)

  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(tap('vote'))
  follow()()
  follow()
  hand(tap('vote'))
  hand(tap('trip'))
  hand(tap('trip', 2))
  await new Promise(process.nextTick)
  expect(opened).toEqual(['vote', 'trip', 'trip'])
})
