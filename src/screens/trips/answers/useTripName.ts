import { useState } from 'react'

import { tripNameError } from './TripNameInput'

/** State of the trip name field. `check` sets the error, and typing clears it. */
export const useTripName = (stored = '') => {
  const [name, setName] = useState(stored)
  const [error, setError] = useState('')
  return {
    name,
    error,
    setName: (text: string) => {
      setName(text)
      setError('')
    },
    check: () => {
      const found = tripNameError(name)
      setError(found)
      return !found
    },
  }
}
