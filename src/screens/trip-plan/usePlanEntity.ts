import type { EntityType, TripEntities } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'

/** The offer at a place of the walk, if it is of that kind. It is gone once the walk has ended. */
export const usePlanEntity = <Type extends EntityType>(position: number, type: Type) =>
  useAppSelector(({ bulkBooking }) => {
    const item = bulkBooking.bookingData[position - 1]
    return item?.EntityType === type ? (item.EntityInfo as TripEntities[Type]) : undefined
  })
