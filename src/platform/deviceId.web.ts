import AsyncStorage from '@react-native-async-storage/async-storage'

import { newId } from './newId'

const KEY = 'deviceId'

export const deviceId = async () => {
  const known = await AsyncStorage.getItem(KEY)
  if (known) return known
  const id = newId()
  await AsyncStorage.setItem(KEY, id)
  return id
}
