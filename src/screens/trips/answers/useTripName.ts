import { useState } from 'react'

import { tripNameError } from '@/screens/explore'

/** State of the trip name field. `check` sets the error, and typing clears it. */
export const useTripName = (stored = '') => {
  const [name, setName] = useState(stored)
  const [mistake, setMistake] = useState('')
  return {
    name,
    mistake,
    setName: (text: string) => {
      setName(text)
      setMistake('')
    },
    check: () => {
      const found = tripNameError(name)
      setMistake(found)
      return !found
    },
  }
}
