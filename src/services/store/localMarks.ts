import {
  addToLocalGroupPlan,
  addToLocalWishlist,
  clearLocalWishlistAndGroupPlan,
  removeFromLocalGroupPlan,
  removeFromLocalWishlist,
} from './staysSlice'
import { store } from './store'

// Marks of offers just saved to a trip, for code outside the screens. They stand apart from the slice because
// the store imports the slices.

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
