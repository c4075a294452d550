import AsyncStorage from '@react-native-async-storage/async-storage'

import type { DeviceRegistration } from '@/services/records/social'

import type * as Sync from './syncPushToken'

const mockPhone = { isOnline: true, tokens: 0, token: '' }
/** Users by the tokens that the service sends their notifications to. */
const mockRegistered = new Map<string, string>()

jest.mock('@/platform/pushes', () => ({
  requestPushToken: async () => {
    while (!mockPhone.isOnline) await new Promise(setImmediate)
    return (mockPhone.token ||= `token ${++mockPhone.tokens}`)
  },
  releasePushToken: async () => {
    if (!mockPhone.isOnline) throw new Error('Offline')
    mockPhone.token = ''
  },
}))
jest.mock('@/platform/wait', () => ({ wait: () => new Promise(setImmediate) }))
jest.mock('@/services/utils/device', () => ({ uniqueDeviceId: async () => 'phone' }))
jest.mock('@/services/api/ProfileService', () => ({
  ProfileService: {
    registerDevice: async ({ deviceToken, userId }: DeviceRegistration) => void mockRegistered.set(deviceToken, userId),
  },
}))

const settle = async () => {
  for (let turn = 0; turn < 50; turn++) await new Promise(setImmediate)
}

/** The user whose notifications reach the phone. */
const receiver = () => mockRegistered.get(mockPhone.token)

/** Restarts the app: only its storage remains. */
const start = () => {
  let sync!: typeof Sync.syncPushToken
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage)
    sync = jest.requireActual<typeof Sync>('./syncPushToken').syncPushToken
  })
  return sync
}

beforeEach(() => void jest.spyOn(console, 'warn').mockReturnValue())

test('only the signed-in user’s notifications reach the phone', async () => {
  const sync = start()
  await sync('ann')
  expect(receiver()).toBe('ann')
  await sync()
  expect(receiver()).toBeUndefined()
  void sync('ben')
  void sync()
  await sync('cleo')
  expect(receiver()).toBe('cleo')
  expect([...mockRegistered.values()]).toEqual(['ann', 'cleo'])
  await sync()
})

test('an offline sign-out ends them later, also after a restart or another sign-in', async () => {
  await start()('ann')
  mockPhone.isOnline = false
  const sync = start()
  await sync()
  expect(receiver()).toBe('ann')
  mockPhone.isOnline = true
  await settle()
  expect(receiver()).toBeUndefined()

  await sync('ann')
  mockPhone.isOnline = false
  void sync()
  void sync('ben')
  await settle()
  mockPhone.isOnline = true
  await settle()
  expect(receiver()).toBe('ben')
})
