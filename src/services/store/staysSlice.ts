import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { HotelSearchFilter, HotelSearchRequest } from '@/services/records/hotels'

const MOST_ROOM_TRAVELERS = 8

/** Row of the sort sheet, which also sorts cars by other fields. */
interface StaysSort {
  id: number
  sortBy: string
  order: string
}

/** Lead guest of a room. */
interface RoomTraveler {
  GivenName: string
  Surname: string
  Email: string
  Phone: string
}

interface StaysState {
  /** Search request of the open hotel. */
  searchRequestDtoRed: HotelSearchRequest
  /** Price slider values per night; [0, 0] until it is first shown. */
  filters: { priceRange: { values: [number, number] } }
  /** Absent for "preferred". */
  sort?: StaysSort
  /** A new search has started, so the old filters and sort are reset. */
  shouldFiltersReset: boolean
  /** Filters of the last search. A map uses `selectedFilters` of the explore context instead. */
  mapFilters: HotelSearchFilter
  roomTravelers: RoomTraveler[]
  /** Ids of offers saved in this run, so that hearts fill before the lists reload. */
  localWishlistItems: string[]
  localGroupPlanItems: string[]
  /** Ids of offers removed from all trips, which stale lists may still mark. */
  releasedWishlistItems: string[]
  releasedGroupPlanItems: string[]
}

/** Offer ids. */
interface Releases {
  wishlist: string[]
  groupPlan: string[]
}

const emptyTraveler: RoomTraveler = { GivenName: '', Surname: '', Email: '', Phone: '' }

const initialState: StaysState = {
  searchRequestDtoRed: {},
  filters: { priceRange: { values: [0, 0] } },
  sort: { id: 1, sortBy: '', order: '' },
  shouldFiltersReset: false,
  mapFilters: {},
  roomTravelers: [emptyTraveler],
  localWishlistItems: [],
  localGroupPlanItems: [],
  releasedWishlistItems: [],
  releasedGroupPlanItems: [],
}

const add = (marks: string[], id: string) => {
  if (!marks.includes(id)) marks.push(id)
}

const without = (marks: string[], id: string) => marks.filter(mark => mark !== id)

export const staysSlice = createSlice({
  name: 'stays',
  initialState,
  reducers: {
    setSearchRequestDtoAction: (state, { payload }: PayloadAction<HotelSearchRequest>) => {
      state.searchRequestDtoRed = payload
    },
    setPriceRange: (state, { payload }: PayloadAction<StaysState['filters']['priceRange']>) => {
      state.filters.priceRange = payload
    },
    updateSortBy: (state, { payload }: PayloadAction<StaysSort>) => {
      state.sort = payload.sortBy === 'preferred' ? undefined : payload
    },
    setShouldFiltersReset: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldFiltersReset = payload
    },
    setMapFilters: (state, { payload }: PayloadAction<HotelSearchFilter>) => {
      state.mapFilters = payload
    },
    addRoomTraveler: state => {
      if (state.roomTravelers.length < MOST_ROOM_TRAVELERS) state.roomTravelers.push(emptyTraveler)
    },
    removeRoomTraveler: (state, { payload: index }: PayloadAction<number>) => {
      state.roomTravelers = state.roomTravelers.filter((_, room) => room !== index)
    },
    initEmailPhone: (state, { payload }: PayloadAction<Partial<RoomTraveler>>) => {
      for (const traveler of state.roomTravelers) Object.assign(traveler, payload)
    },
    addToLocalWishlist: (state, { payload: id }: PayloadAction<string>) => {
      add(state.localWishlistItems, id)
      state.releasedWishlistItems = without(state.releasedWishlistItems, id)
    },
    removeFromLocalWishlist: (state, { payload: id }: PayloadAction<string>) => {
      state.localWishlistItems = without(state.localWishlistItems, id)
    },
    addToLocalGroupPlan: (state, { payload: id }: PayloadAction<string>) => {
      add(state.localGroupPlanItems, id)
      state.releasedGroupPlanItems = without(state.releasedGroupPlanItems, id)
    },
    removeFromLocalGroupPlan: (state, { payload: id }: PayloadAction<string>) => {
      state.localGroupPlanItems = without(state.localGroupPlanItems, id)
    },
    releaseFromWishlists: (state, { payload: id }: PayloadAction<string>) => add(state.releasedWishlistItems, id),
    releaseFromGroupPlans: (state, { payload: id }: PayloadAction<string>) => add(state.releasedGroupPlanItems, id),
    /** Drops releases of offers that a later response lists as saved. */
    forgetReleases: (state, { payload: { wishlist, groupPlan } }: PayloadAction<Releases>) => {
      state.releasedWishlistItems = state.releasedWishlistItems.filter(id => !wishlist.includes(id))
      state.releasedGroupPlanItems = state.releasedGroupPlanItems.filter(id => !groupPlan.includes(id))
    },
    clearLocalWishlistAndGroupPlan: state => {
      state.localWishlistItems = []
      state.localGroupPlanItems = []
      state.releasedWishlistItems = []
      state.releasedGroupPlanItems = []
    },
  },
})

export const {
  setSearchRequestDtoAction,
  setPriceRange,
  updateSortBy,
  setShouldFiltersReset,
  setMapFilters,
  addRoomTraveler,
  removeRoomTraveler,
  initEmailPhone,
  releaseFromWishlists,
  releaseFromGroupPlans,
  forgetReleases,
  addToLocalWishlist,
  removeFromLocalWishlist,
  addToLocalGroupPlan,
  removeFromLocalGroupPlan,
  clearLocalWishlistAndGroupPlan,
} = staysSlice.actions

export type Listed = {
  ID?: number | string
  isAddedToWishlist?: boolean
  isAddedToGroupPlan?: boolean
}

/** Whether an offer is saved, by the service or by this run. */
export const savedMarksOf = (state: StaysState, { ID, isAddedToWishlist, isAddedToGroupPlan }: Listed) => {
  const id = String(ID)
  const isIn = (local: string[], released: string[], isListed = false) =>
    local.includes(id) || (isListed && !released.includes(id))
  return {
    isWished: isIn(state.localWishlistItems, state.releasedWishlistItems, isAddedToWishlist),
    isPlanned: isIn(state.localGroupPlanItems, state.releasedGroupPlanItems, isAddedToGroupPlan),
  }
}
