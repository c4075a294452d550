import { useState } from 'react'

import { tripNameError } from '@/screens/explore'

/** A trip's name while it is typed. What is wrong with it shows when it is checked, until the next key press. */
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
