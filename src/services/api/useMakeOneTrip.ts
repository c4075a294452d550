import { useRef, useState } from 'react'

import { type TripAttempt, useMakeTrip } from './useMakeTrip'

/** For a screen that makes a trip by name: however often it has to try, one trip comes of it. */
export const useMakeOneTrip = () => {
  const makeTrip = useMakeTrip()
  const attempt = useRef<TripAttempt>(undefined)
  const [isMaking, setMaking] = useState(false)

  const makeOneTrip = async (name: string): Promise<{ tripId?: string; error?: unknown }> => {
    setMaking(true)
    const result = await makeTrip(name, attempt.current, next => {
      attempt.current = next
    }).then(
      tripId => ({ tripId }),
      (error: unknown) => ({ error }),
    )
    setMaking(false)
    return result
  }

  return { makeOneTrip, isMaking }
}
