import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { HotelDetail, HotelSearchRequest, SearchRoom } from '@/services/records/hotels'
import type { CityOption } from '@/services/records/places'

type StayDates = Required<Pick<HotelSearchRequest, 'CheckInDate' | 'CheckOutDate'>>

interface RoomDetails {
  RoomId: string
  PackageId: string
  SupplierId: number
  Adults: number
  RoomName: string
}

/** The stay booking that is being prepared, from the search to the chosen room. */
interface BookingState extends Omit<RoomDetails, 'SupplierId'> {
  CheckIn: string
  CheckOut: string
  SearchRequest: StayDates & {
    Rooms: SearchRoom[]
    Destination: Partial<CityOption> & { hotelCounts: number }
  }
  SupplierId?: number
  HotelId: number
  HotelName: string
  CityName: string
  CountryName: string
  TRSessionId: string
  /** Not in use: a booking takes its picture, channel and locale from elsewhere. */
  HotelImage: string
  channel: string
  shopperLocale: string
}

const initialState: BookingState = {
  CheckIn: '',
  CheckOut: '',
  SearchRequest: {
    CheckInDate: '',
    CheckOutDate: '',
    Rooms: [{ AdultsCount: 1 }],
    Destination: { text: '', text2: '', value: '', category: '', hotelCounts: 0 },
  },
  RoomName: 'Double Room',
  RoomId: '',
  PackageId: '',
  Adults: 1,
  HotelId: 0,
  HotelName: '',
  CityName: '',
  CountryName: '',
  TRSessionId: '',
  HotelImage: '',
  channel: 'Android',
  shopperLocale: 'en-US',
}

export const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    storeDate: (state, { payload }: PayloadAction<StayDates>) => {
      state.SearchRequest.CheckInDate = state.CheckIn = payload.CheckInDate
      state.SearchRequest.CheckOutDate = state.CheckOut = payload.CheckOutDate
    },
    storeRooms: (state, { payload }: PayloadAction<SearchRoom[]>) => {
      state.SearchRequest.Rooms = payload
    },
    storeDestination: ({ SearchRequest }, { payload }: PayloadAction<Partial<CityOption>>) => {
      const { cityId, text, text2, value, category } = payload
      const { hotelCounts } = SearchRequest.Destination
      SearchRequest.Destination = { cityId, text, text2, value, category, hotelCounts }
    },
    storeHotelCounts: (state, { payload }: PayloadAction<number>) => {
      state.SearchRequest.Destination.hotelCounts = payload
    },
    storeHotelId: (state, { payload }: PayloadAction<number>) => {
      state.HotelId = payload
    },
    storeSessionId: (state, { payload }: PayloadAction<string>) => {
      state.TRSessionId = payload
    },
    storeHotelDetails: (
      state,
      { payload }: PayloadAction<Pick<HotelDetail, 'CityName' | 'CountryName' | 'DisplayName'>>,
    ) => {
      state.CityName = payload.CityName
      state.CountryName = payload.CountryName
      state.HotelName = payload.DisplayName
    },
    storeRoomDetails: (state, { payload }: PayloadAction<RoomDetails>) => {
      const { RoomId, PackageId, SupplierId, Adults, RoomName } = payload
      Object.assign(state, { RoomId, PackageId, SupplierId, Adults, RoomName })
    },
  },
})

export const {
  storeDate,
  storeRooms,
  storeDestination,
  storeHotelCounts,
  storeHotelId,
  storeSessionId,
  storeHotelDetails,
  storeRoomDetails,
} = bookingSlice.actions
