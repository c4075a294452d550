import { type RefObject, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { useSearchFlightsMutation } from '@/services/api/wenlowApi'
import type { Ticks } from '@/services/store/flightFilterSlice'
import { useAppSelector } from '@/services/store/hooks'

export type FilterSheetProps = { ref: RefObject<SheetRef | null> }

/** Figures of the whole search response of a leg; undefined before it has arrived. */
export const useFoundFigures = (leg: number) => {
  const [, { filters }] = useSearchFlightsMutation({
    fixedCacheKey: String(leg),
    selectFromResult: ({ data }) => ({ filters: data?.filters }),
  })
  return filters
}

export const useChosenLeg = () => useAppSelector(({ flights }) => flights.nextFlight || 1)

/** Unapplied choice; resets to `start` whenever `source` changes. */
export const usePendingChoice = <Choice>(source: unknown, start: Choice) => {
  const [pending, setPending] = useState({ source, choice: start })
  const current = pending.source === source ? pending : { source, choice: start }
  if (current !== pending) setPending(current)
  return [current.choice, (choice: Choice) => setPending({ source, choice })] as const
}

export const allTicked = (found: object | undefined, isTicked = true): Ticks =>
  Object.fromEntries(Object.keys(found ?? {}).map(key => [key, isTicked]))
