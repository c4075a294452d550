import { useState } from 'react'

/** Local choice that follows the stored value until the user changes it. */
export const useStoredChoice = <Value>(stored: Value) => {
  const [own, setOwn] = useState<{ value: Value }>()
  return [own ? own.value : stored, (value: Value) => setOwn({ value })] as const
}
