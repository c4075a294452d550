/*
 * Lets the user look up a destination for activities in a sheet. Typed text goes to
 * `getLocations`, a pick goes to the parent through `setDestinationValue`, and the parent's new
 * `destinationValue` comes back and closes the sheet. `ActivityService` supplies the recent
 * choices.
 */
import { type Ref, useEffect } from 'react'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { ActivityService } from '@/services/api/ActivityService'
import type { ActivityDestination } from '@/services/records/activities'
import { LookupSheet } from '@/ui/places/LookupSheet'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'

type Props = {
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  title?: string
  getLocations: (text: string) => Promise<{ data?: ActivityDestination[] }>
  setDestinationValue: (destination: ActivityDestination) => void
  /** The sheet closes when this changes. */
  destinationValue?: ActivityDestination
}

export const ActivitiesDestinationSheet = ({
  ref,
  snapPoints,
  title,
  getLocations,
  setDestinationValue,
  destinationValue,
}: Props) => {
  // Gives this component a ref of its own for closing the sheet, while the parent can still open
  // it through `ref`.
  const sheet = useForwardedSheetRef(ref)
  useEffect(() => {
    // Compared by reference: handing back the very same object doesn't run this again, so the
    // sheet isn't closed from here.
    if (destinationValue) sheet.current?.close()
  }, [destinationValue, sheet])

  return (
    <LookupSheet
      closeLeft
      onPick={setDestinationValue}
      placeholder="Enter destination"
      recent={ActivityService}
      ref={sheet}
      search={async text => (await getLocations(text)).data}
      snapPoints={snapPoints}
      textsOf={({ DestinationId, DestinationName = '', CountryName }) => ({
        id: DestinationId,
        name: DestinationName,
        area: CountryName,
      })}
      title={title}
    />
  )
}
