import {
  addToLocalGroupPlan,
  addToLocalWishlist,
  clearLocalWishlistAndGroupPlan,
  forgetReleases,
  type Listed,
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

/**
 * Call it before requesting offers, and the returned function with the response. An offer that was removed before the
 * request, but is listed as saved, was saved again by another member, so its removal no longer hides the mark.
 */
export const watchSavedAgain = () => {
  const { releasedWishlistItems, releasedGroupPlanItems } = store.getState().stays
  return (offers: Listed[] = []) => {
    const listed = (ids: string[], mark: 'isAddedToWishlist' | 'isAddedToGroupPlan') =>
      ids.filter(id => offers.some(offer => offer[mark] && String(offer.ID) === id))
    const wishlist = listed(releasedWishlistItems, 'isAddedToWishlist')
    const groupPlan = listed(releasedGroupPlanItems, 'isAddedToGroupPlan')
    if (wishlist.length || groupPlan.length) store.dispatch(forgetReleases({ wishlist, groupPlan }))
  }
}
