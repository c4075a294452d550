import {
  addToLocalGroupPlan,
  addToLocalWishlist,
  clearLocalWishlistAndGroupPlan,
  removeFromLocalGroupPlan,
  removeFromLocalWishlist,
} from './staysSlice'
import { store } from './store'

// Marks of recently saved offers, for code outside components. Separate from the slice to avoid a circular import.

export const addItemToLocalWishlist = (offerId: string) => {
  store.dispatch(addToLocalWishlist(offerId))
}

export const removeItemFromLocalWishlist = (offerId: string) => {
  store.dispatch(removeFromLocalWishlist(offerId))
}

export const addItemToLocalGroupPlan = (offerId: string) => {
  store.dispatch(addToLocalGroupPlan(offerId))
}

export const removeItemFromLocalGroupPlan = (offerId: string) => {
  store.dispatch(removeFromLocalGroupPlan(offerId))
}

export const clearLocalWishlistAndGroupPlanState = () => {
  store.dispatch(clearLocalWishlistAndGroupPlan())
}

export const resetLocalWishlistState = clearLocalWishlistAndGroupPlanState
