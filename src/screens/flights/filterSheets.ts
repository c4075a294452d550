import { type RefObject, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { useSearchFlightsMutation } from '@/services/api/wenlowApi'
import type { Ticks } from '@/services/store/flightFilterSlice'
import { useAppSelector } from '@/services/store/hooks'

export type FilterSheetProps = { ref: RefObject<SheetRef | null> }

/** What the search of a leg says of all its flights; nothing before it has come. */
export const useFoundFigures = (leg: number) => {
  const [, { filters }] = useSearchFlightsMutation({
    fixedCacheKey: String(leg),
    selectFromResult: ({ data }) => ({ filters: data?.filters }),
  })
  return filters
}

export const useChosenLeg = () => useAppSelector(({ flights }) => flights.nextFlight || 1)

/** A choice that isn't stored yet. It begins anew with `start` whenever `source` is another one. */
export const usePendingChoice = <Choice>(source: unknown, start: Choice) => {
  const [pending, setPending] = useState({ source, choice: start })
  const current = pending.source === source ? pending : { source, choice: start }
  if (current !== pending) setPending(current)
  return [current.choice, (choice: Choice) => setPending({ source, choice })] as const
}

export const allTicked = (found: object | undefined, isTicked = true): Ticks =>
  Object.fromEntries(Object.keys(found ?? {}).map(key => [key, isTicked]))
