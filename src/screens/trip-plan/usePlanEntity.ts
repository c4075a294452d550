import type { EntityType, TripEntities } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/** The offer at a position of the plan's checkout; undefined for another type, or once the checkout has ended. */
export const usePlanEntity = <Type extends EntityType>(position: number, type: Type) =>
  useAppSelector(({ bulkBooking }) => {
    const item = bulkBooking.bookingData[position - 1]
    return item?.EntityType === type ? (item.EntityInfo as TripEntities[Type]) : undefined
  })
