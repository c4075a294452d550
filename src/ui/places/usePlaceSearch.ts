import { useEffect, useRef, useState } from 'react'

import { currentPosition } from '@/platform/position'
import { PlaceService } from '@/services/api/PlaceService'
import type { Place, PlaceSuggestion } from '@/services/records/places'
import { PermissionUtils } from '@/services/utils/PermissionUtils'

const SHORTEST_TEXT = 3
const FAILED = 'Places can’t be searched right now.'
const NOT_FOUND = 'No places found.'
const NO_POSITION = 'Your location isn’t available.'

type Options = {
  /** Milliseconds without a key press before a text is looked up. */
  delay: number
  onPick: (row: PlaceSuggestion, details: Place | undefined) => void
}

type Outcome = { rows: PlaceSuggestion[]; note?: string }

const nothing: Outcome = { rows: [] }

const outcomeOf = (found: PlaceSuggestion[] | string): Outcome => {
  if (typeof found === 'string') return { rows: [], note: found }
  return { rows: found, note: found.length ? undefined : NOT_FOUND }
}

const findPosition = async () => {
  if (!(await PermissionUtils.getPermissionsForLocation())) return undefined
  return currentPosition().catch(() => undefined)
}

/** Looks places up while somebody types, and fetches the details of the one that is chosen. */
export const usePlaceSearch = ({ delay, onPick }: Options) => {
  const [text, setText] = useState('')
  const [outcome, setOutcome] = useState(nothing)
  const [isSearching, setSearching] = useState(false)
  const [picked, setPicked] = useState<string>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // An answer counts only for the newest question.
  const question = useRef(0)

  const stop = () => {
    question.current += 1
    clearTimeout(timer.current)
    PlaceService.cancel()
    setSearching(false)
    setPicked(undefined)
  }

  useEffect(
    () => () => {
      clearTimeout(timer.current)
      PlaceService.cancel()
    },
    [],
  )

  /** The look-up gives places, or says why there can't be any. */
  const ask = async (search: () => Promise<PlaceSuggestion[] | string | undefined>) => {
    const asked = question.current
    setSearching(true)
    try {
      const found = await search()
      if (asked === question.current && found) setOutcome(outcomeOf(found))
    } catch (error) {
      console.warn('Places could not be searched:', error)
      if (asked === question.current) setOutcome({ rows: [], note: FAILED })
    }
    if (asked === question.current) setSearching(false)
  }

  const type = (next: string) => {
    stop()
    setText(next)
    const words = next.trim()
    if (words.length < SHORTEST_TEXT) return setOutcome(nothing)
    timer.current = setTimeout(() => void ask(() => PlaceService.search(words)), delay)
  }

  const searchNearby = () => {
    stop()
    void ask(async () => {
      const position = await findPosition()
      return position ? PlaceService.nearby(position) : NO_POSITION
    })
  }

  const pick = async (row: PlaceSuggestion) => {
    stop()
    const asked = question.current
    setPicked(row.place_id)
    try {
      const details = await PlaceService.details(row.place_id)
      if (asked !== question.current) return
      type('')
      onPick(row, details)
    } catch (error) {
      console.warn('A place could not be loaded:', error)
      if (asked !== question.current) return
      setPicked(undefined)
      setOutcome(({ rows }) => ({ rows, note: FAILED }))
    }
  }

  return {
    text,
    type,
    rows: outcome.rows,
    note: outcome.note,
    isSearching,
    /** Whose details are being fetched. */
    picked,
    pick,
    searchNearby,
    /** The text is long enough for a search. */
    isInUse: text.trim().length >= SHORTEST_TEXT,
  }
}
