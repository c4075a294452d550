import { useState } from 'react'

import { isSame } from '@/services/utils/keepUnchanged'

/** A choice that starts from what is stored, and starts anew when somebody else changes that. */
export const useStoredChoice = <Value>(stored: Value) => {
  const [choice, setChoice] = useState({ stored, value: stored })
  if (!isSame(choice.stored, stored)) setChoice({ stored, value: stored })
  return [choice.value, (value: Value) => setChoice({ stored, value })] as const
}
