import { useEffect, useState } from 'react'

const createLatest = () => {
  let latest: object | undefined
  return () => {
    const own = {}
    latest = own
    return () => latest === own
  }
}

/**
 * Detects stale responses. Call the returned function when a request starts: it returns a function that tells whether
 * no other request has started since and the component is still mounted.
 */
export const useLatest = () => {
  const [start] = useState(createLatest)
  useEffect(() => () => void start(), [start])
  return start
}
