import { useEffect, useEffectEvent, useState } from 'react'

import { currentPosition } from '@/platform/position'
import { PlaceService } from '@/services/api/PlaceService'
import type { Place, PlaceSuggestion } from '@/services/records/places'
import { PermissionUtils } from '@/services/utils/PermissionUtils'
import { useLatestRequest } from '@/ui/forms/useAction'

import { FAILED, useLookup } from './useLookup'

const SHORTEST_TEXT = 3
const NO_POSITION = "Your location isn't available."

type Options = {
  /** Debounce in milliseconds. */
  delay: number
  /** Initial text, which is searched again. */
  start?: string
  onPick: (row: PlaceSuggestion, details: Place | undefined) => void
}

const findPosition = async () => {
  if (!(await PermissionUtils.getPermissionsForLocation())) return undefined
  return currentPosition().catch(() => undefined)
}

const findNearby = async () => {
  const position = await findPosition()
  return position ? PlaceService.nearby(position) : NO_POSITION
}

/** Searches places while typing, and loads the details of the picked one. */
export const usePlaceSearch = ({ delay, start = '', onPick }: Options) => {
  const [text, setText] = useState(start)
  const lookup = useLookup<PlaceSuggestion>(PlaceService.search, { shortest: SHORTEST_TEXT, pause: delay })
  const detailsRequest = useLatestRequest()
  const [picked, setPicked] = useState<string>()

  const type = (next: string) => {
    detailsRequest.cancel()
    setText(next)
    if (next) lookup.type(next)
    else lookup.clear()
  }
  const searchStart = useEffectEvent(() => {
    if (start) lookup.type(start)
  })
  useEffect(() => searchStart(), [])

  return {
    text,
    type,
    rows: lookup.rows,
    note: lookup.note,
    isSearching: lookup.isSearching,
    /** Id of the place whose details are loading. */
    picked: detailsRequest.isRunning ? picked : undefined,
    pick: (row: PlaceSuggestion) => {
      lookup.stop()
      setPicked(row.place_id)
      void detailsRequest.run(() => PlaceService.details(row.place_id), {
        onDone: details => {
          type('')
          onPick(row, details)
        },
        onFailure: () => lookup.showNote(FAILED),
      })
    },
    searchNearby: () => {
      detailsRequest.cancel()
      lookup.run(findNearby)
    },
    isInUse: text.trim().length >= SHORTEST_TEXT,
  }
}
