import { useEffect, useRef, useState } from 'react'

import { useLatestRequest } from '@/ui/forms/useAction'

export const FAILED = "Places can't be searched right now."
const NOT_FOUND = 'No places found.'

type Options = {
  /** Minimum length of a text. */
  shortest?: number
  /** Debounce in milliseconds. */
  pause?: number
}

/** The results, or a message in their place. */
export type Found<Row> = Row[] | string | undefined

type Outcome<Row> = { rows: Row[]; note?: string }

const nothing = { rows: [] }

/** Debounced search; the latest request wins. */
export const useLookup = <Row>(
  search: (text: string) => Promise<Found<Row>>,
  { shortest = 1, pause = 1000 }: Options = {},
) => {
  const [{ rows, note }, setOutcome] = useState<Outcome<Row>>(nothing)
  const request = useLatestRequest()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const stop = () => {
    clearTimeout(timer.current)
    request.cancel()
  }
  const run = (send: () => Promise<Found<Row>>) => {
    stop()
    void request.run(send, {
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
    isSearching: request.isRunning,
    run,
    stop,
    type: (text: string) => {
      stop()
      const words = text.trim()
      setOutcome(before => ({ rows: before.rows }))
      timer.current = setTimeout(
        () => (words.length < shortest ? setOutcome(nothing) : run(() => search(words))),
        pause,
      )
    },
    clear: () => {
      stop()
      setOutcome(nothing)
    },
    /** Shows a message above the current results. */
    showNote: (text: string) => setOutcome(before => ({ rows: before.rows, note: text })),
  }
}
