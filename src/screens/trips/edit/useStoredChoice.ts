import { useState } from 'react'

/** A choice that follows what is stored until people make their own. */
export const useStoredChoice = <Value>(stored: Value) => {
  const [own, setOwn] = useState<{ value: Value }>()
  return [own ? own.value : stored, (value: Value) => setOwn({ value })] as const
}
