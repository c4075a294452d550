import { AsyncStorageUtils } from './AsyncStorageUtils'
import { WenlowUserSettings } from './WenlowUserSettings'

test('two users of one device have separate configurations and share all other values', async () => {
  expect(await AsyncStorageUtils.getUserConfig('ana', 'GET_STARTED')).toBeNull()
  expect(await AsyncStorageUtils.setUserConfig('ana', 'GET_STARTED', true)).toEqual({ GET_STARTED: true })
  expect(await AsyncStorageUtils.getUserConfig('ben')).toBeNull()
  expect(await AsyncStorageUtils.getStringValue('CONFIX_ana')).toBe('{"GET_STARTED":true}')

  await AsyncStorageUtils.setStringValue('shared', 'yes', '')
  expect(await AsyncStorageUtils.getStringValue('shared')).toBe('yes')
})

test('an invalid value doesn’t replace the stored one', async () => {
  await AsyncStorageUtils.setObjectValue('list', [1])
  await expect(AsyncStorageUtils.setObjectValue('list', 'text' as never)).rejects.toThrow('Invalid value.')
  expect(await AsyncStorageUtils.getObjectValue('list')).toEqual([1])
})

test('a trip is listed once for the creation wizard, until it is removed', async () => {
  await WenlowUserSettings.addTripToBuilderFlowList('a')
  await WenlowUserSettings.addTripToBuilderFlowList('b')
  await WenlowUserSettings.addTripToBuilderFlowList('a')
  await WenlowUserSettings.removeTripFromBuilderFlowList('a')
  expect(await WenlowUserSettings.isTripInBuilderFlowList('a')).toBe(false)
  expect(await WenlowUserSettings.isTripInBuilderFlowList('b')).toBe(true)
})
