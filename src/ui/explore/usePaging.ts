import { useEffect, useEffectEvent, useRef, useState } from 'react'

type Stage<Order> = {
  is: 'idle' | 'running' | 'failed' | 'renewing'
  /** The requested order, and the one that the list has until the response. */
  order: Order
  standing: Order
  list: unknown
}

/**
 * Paging and sorting of a result list. The latest request wins, and no page is requested while another request is
 * running. A failed sort restores the previous order. A change of `list` means that the results were replaced.
 */
export const usePaging = <Order>(usual: Order, list?: unknown) => {
  const [stage, setStage] = useState<Stage<Order>>({ is: 'idle', order: usual, standing: usual, list })
  // Scroll events can arrive before the re-render, so the ref holds the latest state.
  const newest = useRef<Stage<Order>>(stage)
  // After unmount, a new object makes every pending request stale.
  useEffect(() => {
    const asked = newest
    return () => {
      asked.current = { ...asked.current }
    }
  }, [])

  const turnTo = (next: Stage<Order>) => {
    newest.current = next
    setStage(next)
  }

  // Another list makes pending requests stale; it has the order that was shown.
  const beginAnew = useEffectEvent(() => {
    const { current } = newest
    if (current.list !== list) turnTo({ ...current, is: 'idle', standing: current.order, list })
  })
  useEffect(() => beginAnew(), [list])

  /** Resolves to undefined when a newer request has replaced this one. */
  const ask = async <Answer>(own: Stage<Order>, question: () => Promise<Answer>) => {
    turnTo(own)
    const outcome = await question().then(
      answer => ({ answer, error: undefined }),
      (error: unknown) => ({ answer: undefined, error }),
    )
    if (newest.current !== own) return undefined
    const { order, standing } = own
    if (!outcome.error) turnTo({ ...own, is: 'idle', standing: order })
    else turnTo({ ...own, is: own.is === 'running' ? 'failed' : 'idle', order: standing })
    return outcome
  }

  const { order } = stage
  const is = stage.list === list ? stage.is : 'idle'
  return {
    order,
    paging: is === 'renewing' ? 'idle' : is,
    isRenewing: is === 'renewing',
    takePage: async <Answer>(question: () => Promise<Answer>) => {
      const { current } = newest
      if (current.is === 'renewing' || current.is === 'running') return undefined
      return ask({ ...current, is: 'running' }, question)
    },
    renew: <Answer>(next: Order, question: () => Promise<Answer>) =>
      ask({ is: 'renewing', order: next, standing: newest.current.standing, list }, question),
  } as const
}
