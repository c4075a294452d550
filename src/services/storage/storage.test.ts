import { AsyncStorageUtils } from './AsyncStorageUtils'
import { WenlowUserSettings } from './WenlowUserSettings'

test('two people on one device keep their own configuration, and share everything else', async () => {
  expect(await AsyncStorageUtils.getUserConfig('ana', 'GET_STARTED')).toBeNull()
  expect(await AsyncStorageUtils.setUserConfig('ana', 'GET_STARTED', true)).toEqual({ GET_STARTED: true })
  expect(await AsyncStorageUtils.getUserConfig('ben')).toBeNull()
  expect(await AsyncStorageUtils.getStringValue('CONFIX_ana')).toBe('{"GET_STARTED":true}')

  await AsyncStorageUtils.setStringValue('shared', 'yes', '')
  expect(await AsyncStorageUtils.getStringValue('shared')).toBe('yes')
})

test('a refused value leaves the stored one as it was', async () => {
  await AsyncStorageUtils.setObjectValue('list', [1])
  await expect(AsyncStorageUtils.setObjectValue('list', 'text' as never)).rejects.toThrow('Invalid value.')
  expect(await AsyncStorageUtils.getObjectValue('list')).toEqual([1])
})

test('a trip waits for the creation wizard once, until it is taken off the list', async () => {
  await WenlowUserSettings.addTripToBuilderFlowList('a')
  await WenlowUserSettings.addTripToBuilderFlowList('b')
  await WenlowUserSettings.addTripToBuilderFlowList('a')
  await WenlowUserSettings.removeTripFromBuilderFlowList('a')
  expect(await WenlowUserSettings.isTripInBuilderFlowList('a')).toBe(false)
  expect(await WenlowUserSettings.isTripInBuilderFlowList('b')).toBe(true)
})
