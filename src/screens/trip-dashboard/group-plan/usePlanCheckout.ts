import { useRef, useState } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { startPlanCheckout } from '@/screens/trip-plan'
import type { TripPlanItem } from '@/services/records/trips'

import { inCheckoutOrder, type PlanSelection } from './planSelection'

export const usePlanCheckout = (plan: TripPlanItem[]) => {
  const sheet = useRef<SheetRef>(null)
  const [selectedTripsIds, setSelected] = useState<PlanSelection>({})

  const mark = (isSelected: boolean) =>
    setSelected(before => ({ ...before, ...Object.fromEntries(plan.map(({ Id }) => [Id, isSelected])) }))
  const handleCheckAllTrips = () => mark(true)

  return {
    sheet,
    selectedTripsIds,
    selected: plan.filter(({ Id }) => selectedTripsIds[Id]),
    handleCheckAllTrips,
    handleUnCheckAllTrips: () => mark(false),
    handleTripsSelect: (id: string) => setSelected(before => ({ ...before, [id]: !before[id] })),
    bookAll: () => {
      handleCheckAllTrips()
      sheet.current?.present()
    },
    /** Takes the plan item's id, since the plan may hold one hotel for several dates. */
    onBookNow: (id: string) => {
      setSelected({ [id]: true })
      sheet.current?.present()
    },
    handleTripPlanCheckoutContinue: () => {
      startPlanCheckout(inCheckoutOrder(plan.filter(({ Id }) => selectedTripsIds[Id])))
      sheet.current?.close()
    },
    handleTripPlanItemClick: (id: string) => startPlanCheckout(plan.filter(({ Id }) => Id === id)),
  }
}

export type PlanCheckout = ReturnType<typeof usePlanCheckout>
