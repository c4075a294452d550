import { startTransition, useEffect, useState } from 'react'

/** How many entries of a long list to draw: a screenful at once, and the others while people look at it. */
export const useGradually = (total: number, step = 6) => {
  const [count, setCount] = useState(step)
  useEffect(() => {
    if (count >= total) return
    const timer = setTimeout(() => startTransition(() => setCount(count + step)))
    return () => clearTimeout(timer)
  }, [count, total, step])
  return count
}
