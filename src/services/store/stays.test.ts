import { bookingSlice, storeDestination, storeHotelCounts } from './bookingSlice'
import { watchSavedAgain } from './localMarks'
import {
  addRoomTraveler,
  addToLocalWishlist,
  initEmailPhone,
  releaseFromWishlists,
  removeRoomTraveler,
  savedMarksOf,
  staysSlice,
  updateSortBy,
} from './staysSlice'
import { store } from './store'

type Action = Parameters<typeof staysSlice.reducer>[1]

const after = (...actions: Action[]) => actions.reduce(staysSlice.reducer, staysSlice.getInitialState())

test('stays keep one lead guest for each of at most eight rooms', () => {
  const full = after(...Array.from({ length: 12 }, () => addRoomTraveler()), initEmailPhone({ Email: 'a@example.com' }))
  expect(full.roomTravelers).toHaveLength(8)
  expect(full.roomTravelers[7]).toEqual({ GivenName: '', Surname: '', Email: 'a@example.com', Phone: '' })
  expect(after(removeRoomTraveler(0), removeRoomTraveler(3)).roomTravelers).toEqual([])
})

test('"preferred" clears the order, and an offer is marked once', () => {
  const byPrice = { id: 3, sortBy: 'price', order: 'desc' } as const
  expect(after(updateSortBy(byPrice)).sort).toEqual(byPrice)
  expect(after(updateSortBy({ id: 1, sortBy: 'preferred', order: 'asc' })).sort).toBeUndefined()
  expect(after(addToLocalWishlist('7'), addToLocalWishlist('7')).localWishlistItems).toEqual(['7'])
})

test('a heart is empty once the offer was removed from all trips, despite a stale list, and fills again', () => {
  const hotel = { ID: 7, isAddedToWishlist: true }
  const isWished = (...actions: Action[]) => savedMarksOf(after(...actions), hotel).isWished
  const release = releaseFromWishlists('7')
  expect([isWished(), isWished(release), isWished(release, addToLocalWishlist('7'))]).toEqual([true, false, true])
})

test('a heart fills again when somebody else saves the offer, but not by a list requested before its removal', () => {
  const hotel = { ID: 7, isAddedToWishlist: true }
  const isWished = () => savedMarksOf(store.getState().stays, hotel).isWished
  const takeStale = watchSavedAgain()
  store.dispatch(releaseFromWishlists('7'))
  takeStale([hotel])
  expect(isWished()).toBe(false)
  const takeFresh = watchSavedAgain()
  takeFresh([{ ID: 7, isAddedToWishlist: false }])
  expect(isWished()).toBe(false)
  takeFresh([hotel])
  expect(isWished()).toBe(true)
})

test('a new destination keeps the number of hotels that were found', () => {
  const counted = bookingSlice.reducer(undefined, storeHotelCounts(45))
  const { SearchRequest } = bookingSlice.reducer(counted, storeDestination({ cityId: 1030, text: 'Paris' }))
  expect(SearchRequest.Destination).toMatchObject({ cityId: 1030, text: 'Paris', hotelCounts: 45 })
})
