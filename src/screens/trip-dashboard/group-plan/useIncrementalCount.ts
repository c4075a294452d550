import { startTransition, useEffect, useState } from 'react'

/** The number of list entries to render: a screenful first, the rest in later frames. */
export const useIncrementalCount = (total: number, step = 6) => {
  const [count, setCount] = useState(step)
  useEffect(() => {
    if (count >= total) return
    const timer = setTimeout(() => startTransition(() => setCount(count + step)))
    return () => clearTimeout(timer)
  }, [count, total, step])
  return count
}
