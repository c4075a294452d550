import type { KeyValueStorageInterface } from 'aws-amplify/utils'
import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'

// The secure store takes only letters, digits, dots, dashes and underscores; keys hold e-mail addresses.
const safe = (key: string) => key.replace(/[^a-z0-9.-]/gi, char => `_${char.charCodeAt(0).toString(16)}_`)

// A push may start the app behind an iPhone's lock screen, where its tokens have to be readable too. A stored item keeps
// the rule that it came with, so those of before, which weren't, had other names than today's.
const rule = { keychainAccessible: AFTER_FIRST_UNLOCK }
const nameOf = (key: string) => `${safe(key)}.readableWhenLocked`

const remove = (key: string) => Promise.all([nameOf(key), safe(key)].map(name => deleteItemAsync(name)))

const keys = new Set<string>()

/** Keeps the signed-in user's tokens in the phone's secure store. */
export const tokenStorage: KeyValueStorageInterface | undefined = {
  setItem: async (key, value) => {
    keys.add(key)
    await setItemAsync(nameOf(key), value, rule)
    await deleteItemAsync(safe(key))
  },
  getItem: async key => (await getItemAsync(nameOf(key))) ?? getItemAsync(safe(key)),
  removeItem: async key => {
    keys.delete(key)
    await remove(key)
  },
  clear: async () => {
    await Promise.all([...keys].map(remove))
    keys.clear()
  },
}
