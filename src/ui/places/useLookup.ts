import { useEffect, useRef, useState } from 'react'

const PAUSE_MS = 1000

type Outcome<Row> = { rows: Row[]; hasFailed?: boolean; isEmpty?: boolean }

/** Asks a service for what is typed, once somebody has paused. Only the newest question counts. */
export const useLookup = <Row>(search: (text: string) => Promise<Row[] | undefined>) => {
  const [outcome, setOutcome] = useState<Outcome<Row>>({ rows: [] })
  const [isSearching, setSearching] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const question = useRef(0)

  const stop = () => {
    question.current += 1
    clearTimeout(timer.current)
    setSearching(false)
  }
  useEffect(() => () => clearTimeout(timer.current), [])

  const ask = async (text: string) => {
    const asked = question.current
    setSearching(true)
    const found = await search(text).then(
      (rows = []) => ({ rows, isEmpty: !rows.length }),
      (error: unknown) => {
        console.warn('A look-up failed:', error)
        return { rows: [], hasFailed: true }
      },
    )
    if (asked !== question.current) return
    setSearching(false)
    setOutcome(found)
  }

  return {
    ...outcome,
    isSearching,
    type: (text: string) => {
      stop()
      setOutcome(({ rows }) => ({ rows }))
      timer.current = setTimeout(() => (text.trim() ? void ask(text.trim()) : setOutcome({ rows: [] })), PAUSE_MS)
    },
    reset: () => {
      stop()
      setOutcome({ rows: [] })
    },
  }
}
