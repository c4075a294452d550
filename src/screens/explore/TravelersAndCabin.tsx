/*
 * Pairs two fields, travelers and cabin, with the sheets that edit them. Pressing a field opens
 * its sheet through a ref. The travelers text is read from the flights slice, whereas the cabin
 * comes from the parent and is reported back to it.
 */
import { type ComponentProps, useRef } from 'react'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { useAppSelector } from '@/services/store/hooks'
import { cabinClasses } from '@/services/utils/options'
import { getTotalTravelersInfo } from '@/services/utils/travellers'
import { Input } from '@/ui'

import { CabinSheet } from './CabinSheet'
import { FlightTravelersSheet } from './FlightTravelersSheet'

/**
 * Whatever the travelers sheet needs, apart from its ref, is passed straight through. This
 * component keeps the ref to itself in order to open the sheet.
 */
type Props = Omit<ComponentProps<typeof FlightTravelersSheet>, 'ref'> & {
  cabinClass: number | undefined
  onCabinChange: (cabinClass: number) => void
  cabinHeight?: SnapPoint
}

/**
 * An undefined cabin, or one not in the list, shows the placeholder "Economy"; the sheet gets 0
 * for undefined.
 */
export const TravelersAndCabin = ({ cabinClass, onCabinChange, cabinHeight, ...travelers }: Props) => {
  const passengerInfo = useAppSelector(({ flights }) => flights.passengerInfo)
  const travelersSheet = useRef<SheetRef>(null)
  const cabinSheet = useRef<SheetRef>(null)
  return (
    <>
      <Input
        aria-label="Travelers"
        editable={false}
        icon="Traveler"
        onInputPress={() => travelersSheet.current?.present()}
        placeholder="1 Traveler"
        value={getTotalTravelersInfo(passengerInfo)}
      />
      <Input
        aria-label="Cabin"
        editable={false}
        icon="Seat"
        onInputPress={() => cabinSheet.current?.present()}
        placeholder="Economy"
        value={cabinClasses.find(({ id }) => id === cabinClass)?.name}
      />
      <FlightTravelersSheet {...travelers} ref={travelersSheet} />
      <CabinSheet height={cabinHeight} onChange={onCabinChange} ref={cabinSheet} value={cabinClass ?? 0} />
    </>
  )
}
