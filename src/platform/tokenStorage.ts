import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStorageInterface } from 'aws-amplify/utils'
import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'

// Secure store keys allow only letters, digits, dots, dashes and underscores, but the client's contain e-mail
// addresses.
const safe = (key: string) => key.replace(/[^a-z0-9.-]/gi, char => `_${char.charCodeAt(0).toString(16)}_`)

// A push can start the app while an iPhone is locked, when the tokens must be readable.
const rule = { keychainAccessible: AFTER_FIRST_UNLOCK }

const keys = new Set<string>()

export const tokenStorage: KeyValueStorageInterface | undefined = {
  setItem: async (key, value) => {
    keys.add(key)
    await setItemAsync(safe(key), value, rule)
  },
  getItem: key => getItemAsync(safe(key)),
  removeItem: async key => {
    keys.delete(key)
    await deleteItemAsync(safe(key))
  },
  clear: async () => {
    await Promise.all([...keys].map(key => deleteItemAsync(safe(key))))
    keys.clear()
  },
}

const INSTALLED_KEY = 'isInstalled'
let isFlagMissing = false

/**
 * Clears the session of an earlier installation: an iPhone's keychain outlives a deleted app, so the phone's next owner
 * would be signed in. The app's other storage is deleted with it, so a flag there marks an installation's first start.
 */
export const clearAfterInstallation = async (clearTokens: () => Promise<void>) => {
  if (isFlagMissing || (await AsyncStorage.getItem(INSTALLED_KEY))) return
  // Rejects if the keychain refuses, which leaves the session to the next attempt.
  await clearTokens()
  await AsyncStorage.setItem(INSTALLED_KEY, 'true').catch(error => {
    // Clearing again would end the session of the user who signs in next.
    isFlagMissing = true
    console.warn('The first start after the installation could not be stored:', error)
  })
}
