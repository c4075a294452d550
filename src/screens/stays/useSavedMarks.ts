import { useAppSelector } from '@/services/store/hooks'

type Marked = { ID?: number | string; isAddedToWishlist?: boolean; isAddedToGroupPlan?: boolean }

/** Where a listed offer is saved, as the service says or as this device has just done. */
export const useSavedMarks = ({ ID, isAddedToWishlist = false, isAddedToGroupPlan = false }: Marked) => {
  const id = String(ID)
  const isWishedHere = useAppSelector(({ stays }) => stays.localWishlistItems.includes(id))
  const isPlannedHere = useAppSelector(({ stays }) => stays.localGroupPlanItems.includes(id))
  return { isWished: isAddedToWishlist || isWishedHere, isPlanned: isAddedToGroupPlan || isPlannedHere }
}
