import type { KeyValueStorageInterface } from 'aws-amplify/utils'
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'

// The secure store takes only letters, digits, dots, dashes and underscores; keys hold e-mail addresses.
const safe = (key: string) => key.replace(/[^a-z0-9.-]/gi, char => `_${char.charCodeAt(0).toString(16)}_`)

const keys = new Set<string>()

/** Keeps the signed-in user's tokens in the phone's secure store. */
export const tokenStorage: KeyValueStorageInterface | undefined = {
  setItem: async (key, value) => {
    keys.add(key)
    await setItemAsync(safe(key), value)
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
