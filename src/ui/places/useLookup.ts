import { useEffect, useRef, useState } from 'react'

import { useLatestRequest } from '@/ui/forms/useAction'

export const FAILED = "Places can't be searched right now."
const NOT_FOUND = 'No places found.'

type Options = {
  /** Letters that a text needs before it is looked up. */
  shortest?: number
  /** Milliseconds without a key press before that. */
  pause?: number
}

/** The places that a service has found, or why there are none. */
export type Found<Row> = Row[] | string | undefined

type Outcome<Row> = { rows: Row[]; note?: string }

const nothing = { rows: [] }

/** Asks a service for what is typed, once somebody has paused. */
export const useLookup = <Row>(
  search: (text: string) => Promise<Found<Row>>,
  { shortest = 1, pause = 1000 }: Options = {},
) => {
  const [{ rows, note }, setOutcome] = useState<Outcome<Row>>(nothing)
  const question = useLatestRequest()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const stop = () => {
    clearTimeout(timer.current)
    question.forget()
  }
  const ask = (look: () => Promise<Found<Row>>) => {
    stop()
    void question.ask(look, {
      onDone: (found = []) => {
        if (typeof found === 'string') setOutcome({ rows: [], note: found })
        else setOutcome({ rows: found, note: found.length ? undefined : NOT_FOUND })
      },
      onFailure: () => setOutcome({ rows: [], note: FAILED }),
    })
  }

  return {
    rows,
    note,
    isSearching: question.isAsking,
    ask,
    stop,
    type: (text: string) => {
      stop()
      const words = text.trim()
      if (words.length < shortest) return setOutcome(nothing)
      setOutcome(before => ({ rows: before.rows }))
      timer.current = setTimeout(() => ask(() => search(words)), pause)
    },
    /** Says something above the places that stand there. */
    tell: (text: string) => setOutcome(before => ({ rows: before.rows, note: text })),
  }
}
