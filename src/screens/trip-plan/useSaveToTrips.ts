import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { goBack, goBackWith, openScreen } from '@/platform/navigation'
import { captureSession } from '@/platform/session'
import { useRefresh } from '@/platform/useRefresh'
import { useGetMyTripQuery, useGetUserTripsQuery } from '@/services/api/tripsApi'
import {
  DashboardTab,
  type PlanTab,
  type SavedParams,
  type ToTripListParams,
  type ToTripPlanParams,
} from '@/services/records/routes'
import type { EntityTripLinks, EntityType } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { retryWhileOffline } from '@/services/utils/changes'
import { failureText } from '@/services/utils/failure'
import { useSave } from '@/ui/forms/useAction'

import { canSave, exploredFirst, type Link, namesOf, saveToTrips, selectionAmong } from './saveToTrips'
import { listOf } from './showSavedToast'
import { useTripSelection } from './useTripSelection'

export type Saved = {
  isAdded: boolean
  names: string[]
  /** The first trip that the offer was added to. */
  tripId?: string
}

type Options = {
  params: ToTripPlanParams
  /** The calling screen, which "New Trip" returns to. */
  screen: 'AddToTripList' | 'AddToTripPlan'
  entityType: EntityType
  linksOf: (reply: EntityTripLinks) => Link[]
  add: (tripId: string) => Promise<unknown>
  remove: (linkId: string) => Promise<unknown>
  /** Updates the saved marks on cards. */
  mark: (isHeld: boolean) => void
  showOutcome: (saved: Saved) => void
  /** Parameters for the screen below. */
  result: SavedParams
  beforeLeaving?: (names: string[]) => void
}

/** Shared by both save screens: the selection of trips, saving it, and the return. */
export const useSaveToTrips = ({
  params: { refreshTrips, notificationPosition: _, ...offer },
  screen,
  entityType,
  linksOf,
  add,
  remove,
  mark,
  showOutcome,
  result,
  beforeLeaving,
}: Options) => {
  const { entityId, isDetailsPage } = offer
  const { save, isSaving } = useSave()
  const planned = useGetMyTripQuery()
  const isKnownOffer = entityId !== null
  const links = useGetUserTripsQuery({ entityId: entityId ?? '', entityType }, { skip: !isKnownOffer })
  const { refetch } = links
  useRefresh(() => {
    planned.refetch()
    if (isKnownOffer) refetch()
  }, refreshTrips)
  // A cached response could tick trips that no longer hold the offer, and saving would add it to them again.
  const [openedAt] = useState(Date.now)
  const held = (links.fulfilledTimeStamp ?? 0) >= openedAt ? links.currentData && linksOf(links.currentData) : undefined
  const exploredId = useAppSelector(({ trips }) => trips.tripExploreId)
  const { explored, ordered } = exploredFirst(planned.data ?? [], exploredId)
  const { selection: ticked, toggle } = useTripSelection(held?.map(({ tripId }) => tripId) ?? [], explored?.tripId)
  // A ticked trip that was deleted on another device can't be unticked, and its request would fail each time.
  const selection = selectionAmong(ordered, ticked)

  const leave = (names: string[]) => {
    beforeLeaving?.(names)
    if (isDetailsPage || entityType === 'flight' || !goBackWith({ ...result, addedTripsNames: names })) goBack()
  }

  const saveSelection = async () => {
    const isSameSession = captureSession()
    const { added, removed, missed, failure, isHeld } = await saveToTrips(selection, held ?? [], {
      add,
      remove,
      reload: async () => linksOf(await retryWhileOffline(() => refetch().unwrap())),
    })
    // The outcome is also reported after the user has left the page.
    if (!isSameSession()) return
    if (added.length || removed.length) mark(isHeld)
    const isAdded = added.length > 0
    const names = namesOf(isAdded ? added : removed, ordered)
    if (names.length) showOutcome({ isAdded, names, tripId: added[0] })
    if (!missed.length) return names
    showAlert(`Not changed: ${listOf(namesOf(missed, ordered))}`, failureText(failure))
  }

  const isKnown = planned.data !== undefined && held !== undefined
  return {
    trips: isKnown ? ordered : undefined,
    selection,
    isFetching: planned.isFetching || links.isFetching,
    error: planned.error ?? links.error,
    onRetry: () => {
      if (planned.error) void planned.refetch()
      if (links.error) void refetch()
    },
    onToggle: toggle,
    onNewTrip: () =>
      openScreen('ExploreStack', {
        screen: 'TripName',
        params: {
          onlyCreateScreen: true,
          fromAddToTripFlow: true,
          sourceScreen: screen,
          sourceParams: offer as ToTripListParams,
        },
      }),
    onSave: () => void save(saveSelection, { onDone: names => names && leave(names) }),
    canSave: isKnown && canSave(selection, held),
    isSaving,
  }
}

export const openTripPlan = (selectedTripId: string | undefined, selectedTripPlanTabId: PlanTab) =>
  openScreen('TabNavigator', {
    screen: 'Trips',
    params: { selectedTripId, selectedTripTabId: DashboardTab.GroupPlan, selectedTripPlanTabId },
  })
