const values = new Map<string, string>()

const checked = (key: string) => {
  if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`)
  return key
}

// Mock of the secure store, with its restriction on keys.
export const getItemAsync = async (key: string) => values.get(checked(key)) ?? null
export const setItemAsync = async (key: string, value: string) => void values.set(checked(key), value)
export const deleteItemAsync = async (key: string) => void values.delete(checked(key))
