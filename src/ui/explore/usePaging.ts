import { useEffect, useRef, useState } from 'react'

type Stage<Order> = {
  is: 'idle' | 'running' | 'failed' | 'renewing'
  /** The order that was asked for, and the one in which the list stands until that has come. */
  order: Order
  standing: Order
  list: unknown
}

/**
 * Brings the results of a search on, by a page at their end or all anew, perhaps in another order. Only the newest
 * question counts, and no page is taken while anything else is under way. An order that can't be had gives way to the one
 * before. `list` tells results apart that others have put in the place of these.
 */
export const usePaging = <Order>(usual: Order, list?: unknown) => {
  const [stage, setStage] = useState<Stage<Order>>({ is: 'idle', order: usual, standing: usual, list })
  // Scroll events come faster than the screen is drawn anew.
  const newest = useRef<Stage<Order>>(stage)
  // Whoever has left the results hears no more answers: another object stands in the place of the question.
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

  /** Answers what came of it, and nothing when a newer question has taken its place. */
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

  const { is, order } = stage
  const isOfList = stage.list === list
  return {
    order,
    paging: isOfList && is !== 'renewing' ? is : 'idle',
    isRenewing: is === 'renewing',
    takePage: async <Answer>(question: () => Promise<Answer>) => {
      const { current } = newest
      if (current.is === 'renewing' || (current.is === 'running' && current.list === list)) return undefined
      return ask({ ...current, is: 'running', list }, question)
    },
    renew: <Answer>(next: Order, question: () => Promise<Answer>) =>
      ask({ is: 'renewing', order: next, standing: newest.current.standing, list }, question),
  } as const
}
