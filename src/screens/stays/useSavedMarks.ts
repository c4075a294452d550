import type { HotelResult } from '@/services/records/hotels'
import { useAppSelector } from '@/services/store/hooks'

type MarkedHotel = Partial<Pick<HotelResult, 'ID' | 'isAddedToWishlist' | 'isAddedToGroupPlan'>>

/** Where a listed hotel is saved, as the service says or as this device has just done. */
export const useSavedMarks = ({ ID, isAddedToWishlist = false, isAddedToGroupPlan = false }: MarkedHotel) => {
  const id = String(ID)
  const isWishedHere = useAppSelector(({ stays }) => stays.localWishlistItems.includes(id))
  const isPlannedHere = useAppSelector(({ stays }) => stays.localGroupPlanItems.includes(id))
  return { isWished: isAddedToWishlist || isWishedHere, isPlanned: isAddedToGroupPlan || isPlannedHere }
}
