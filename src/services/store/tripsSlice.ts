import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit'

import { withChanges } from '@/services/api/tripChanges'
import { type TravellerChange, tripsApi } from '@/services/api/tripsApi'
import type { TripAttempt } from '@/services/api/useFindOrCreateTrip'
import type { HotelSearchFilter, HotelSearchRequest } from '@/services/records/hotels'
import type {
  EntityType,
  SelectedTrip,
  Trip,
  TripEntity,
  TripSetting,
  TripUpdateRequest,
} from '@/services/records/trips'

/** Search by theme; the theme form adds dates, destination and rooms. */
export type TripsSearchParams = HotelSearchRequest & {
  themeId: number | null
  filter: HotelSearchFilter & { facilitisFilter: string[] }
}

/** A local cover photo. */
export interface CoverPhoto {
  croppedImage: string
  /** The uncropped photo, for another crop. */
  imageUrl?: string
  imageExtension?: string
}

type TripDraft = Partial<Pick<Trip, 'name' | 'location' | 'startDate' | 'endDate' | 'circleId'>> & {
  cover?: CoverPhoto
  isLocationDisabled?: boolean
  isDatesDisabled?: boolean
  setting: Partial<TripSetting>
}

/** An existing trip that the Trip Builder completes. */
interface ResumedTrip {
  id: string
  name: string
  location: Trip['location']
  startDate: string | null
  endDate: string | null
  adults: number
  children: number
}

type SaveScreen = 'AddToTripList' | 'AddToTripPlan'

/** Parameters to reopen a save screen after its new trip was created. */
interface SourceScreen {
  sourceScreen: SaveScreen | null
  entityId?: string | number | null
  searchRequest?: object | null
  entityType?: EntityType | null
  description?: string | null
}

/** Pending request. */
type SentChange = { trip: TripUpdateRequest } | { answers: TravellerChange }

interface TripsState {
  tripsSearchParams: TripsSearchParams
  isSoloTraveler: boolean
  tripsList: Trip[] | undefined
  selectedTrip: SelectedTrip
  /** Pending changes by request, in order. */
  sentChanges: Record<string, SentChange>
  /** The trip that is being deleted, or was last. */
  deletion?: { id: string; isDone: boolean }
  /** The traveller's answer for the selected trip. The planner's is in the trip's setting. */
  userGoingStatus: boolean | null
  tripTheme: string
  entity: Partial<TripEntity>
  existingTripsDraft: Record<string, boolean>
  /** Id of the trip for searches, saves and bookings, or "". */
  tripExploreId: string
  /** A circle was linked to the selected trip but not invited yet. */
  showLinkedCircleNotifciation: boolean
  isFromSearchOtherOptions: boolean
  isFromTripDetail: boolean
  isFromCircleDetails: boolean
  circleId: string
  tripName: string
  sourceScreen: SaveScreen | null
  sourceEntityId: string | number | null
  sourceSearchRequest: object | null
  sourceEntityType: EntityType | null
  sourceDescription: string | null
  pushToTripBuilderTrip: ResumedTrip
  editTrip: TripDraft
  /** Last attempt to create the trip, for a retry. */
  tripAttempt: TripAttempt | undefined
  /** Id of the running write, or "". A write whose id was replaced is stale. */
  tripWrite: string
}

/** Applies a saved change to the open trip, if it is still open. */
const changeSelected = (state: TripsState, { id, ...changes }: TripUpdateRequest) => {
  if (state.selectedTrip.id === id) state.selectedTrip = withChanges(state.selectedTrip, changes)
}

/** State of one run of the Trip Builder. */
const emptyCreation = {
  isFromCircleDetails: false,
  circleId: '',
  sourceScreen: null,
  sourceEntityId: null,
  sourceSearchRequest: null,
  sourceEntityType: null,
  sourceDescription: null,
  pushToTripBuilderTrip: {
    id: '',
    name: '',
    location: null,
    startDate: null,
    endDate: null,
    adults: 0,
    children: 0,
  },
  editTrip: { setting: {} },
  tripAttempt: undefined,
  tripWrite: '',
} satisfies Partial<TripsState>

const initialState: TripsState = {
  ...emptyCreation,
  tripsSearchParams: { themeId: null, filter: { facilitisFilter: [] } },
  isSoloTraveler: false,
  tripsList: [],
  selectedTrip: {},
  sentChanges: {},
  userGoingStatus: null,
  tripTheme: '',
  entity: {},
  existingTripsDraft: {},
  tripExploreId: '',
  showLinkedCircleNotifciation: false,
  isFromSearchOtherOptions: false,
  isFromTripDetail: false,
  tripName: '',
}

const { updateTrips, updateTripSetting, updateTripTraveller, deleteTrip } = tripsApi.endpoints

export const tripsSlice = createSlice({
  name: 'trips',
  initialState,
  reducers: {
    setThemeId: (state, { payload }: PayloadAction<number | null>) => {
      state.tripsSearchParams.themeId = payload
    },
    setTags: (state, { payload }: PayloadAction<string[]>) => {
      state.tripsSearchParams.filter.facilitisFilter = payload
    },
    setTripDetails: (state, { payload }: PayloadAction<Partial<TripsSearchParams>>) => {
      Object.assign(state.tripsSearchParams, payload)
    },
    setCurrentTripName: (state, { payload }: PayloadAction<string>) => {
      state.tripName = payload
    },
    setSoloTraveler: (state, { payload }: PayloadAction<boolean>) => {
      state.isSoloTraveler = payload
    },
    setTripsList: (state, { payload }: PayloadAction<Trip[] | undefined>) => {
      state.tripsList = payload
    },
    // Stored unchanged, since the dashboard compares it by identity with the listed trip.
    setSelectedTrip: (state, { payload }: PayloadAction<SelectedTrip>) => {
      // An answer or a new circle belongs to one trip only.
      if (payload.id !== state.selectedTrip.id) {
        state.userGoingStatus = null
        state.showLinkedCircleNotifciation = false
      }
      state.selectedTrip = payload
    },
    setUserGoingStatus: (state, { payload }: PayloadAction<boolean | null>) => {
      state.userGoingStatus = payload
    },
    setEntity: (state, { payload }: PayloadAction<Partial<TripEntity>>) => {
      state.entity = payload
    },
    setExistingTrips: ({ existingTripsDraft }, { payload: tripId }: PayloadAction<string>) => {
      existingTripsDraft[tripId] = !existingTripsDraft[tripId]
    },
    resetExistingTrips: state => {
      state.existingTripsDraft = {}
    },
    setTripExploreId: (state, { payload }: PayloadAction<string>) => {
      state.tripExploreId = payload
    },
    setTripTheme: (state, { payload }: PayloadAction<string>) => {
      state.tripTheme = payload
    },
    setShowLinkedCircleNotification: (state, { payload }: PayloadAction<boolean>) => {
      state.showLinkedCircleNotifciation = payload
    },
    setIsFromSearchOtherOptions: (state, { payload }: PayloadAction<boolean>) => {
      state.isFromSearchOtherOptions = payload
    },
    setIsFromTripDetail: (state, { payload }: PayloadAction<boolean>) => {
      state.isFromTripDetail = payload
    },
    setIsFromCircleDetails: (state, { payload }: PayloadAction<boolean>) => {
      state.isFromCircleDetails = payload
    },
    setCircleId: (state, { payload }: PayloadAction<string>) => {
      state.circleId = payload
    },
    setSourceScreen: (state, { payload }: PayloadAction<SourceScreen>) => {
      state.sourceScreen = payload.sourceScreen
      state.sourceEntityId = payload.entityId || null
      state.sourceSearchRequest = payload.searchRequest || null
      state.sourceEntityType = payload.entityType || null
      state.sourceDescription = payload.description || null
    },
    setEditTrip: (state, { payload }: PayloadAction<TripDraft>) => {
      state.editTrip = payload
    },
    setTripAttempt: (state, { payload }: PayloadAction<TripAttempt>) => {
      state.tripAttempt = payload
    },
    setTripWrite: (state, { payload }: PayloadAction<string>) => {
      state.tripWrite = payload
    },
    setPushToTripBuilderTrip: (state, { payload }: PayloadAction<Partial<ResumedTrip>>) => {
      state.pushToTripBuilderTrip = {
        id: payload.id || '',
        name: payload.name || '',
        location: payload.location || null,
        startDate: payload.startDate || null,
        endDate: payload.endDate || null,
        adults: payload.adults || 0,
        children: payload.children || 0,
      }
    },
    resetTripCreationState: state => {
      Object.assign(state, emptyCreation)
      state.tripsSearchParams.themeId = null
    },
  },
  extraReducers: builder =>
    builder
      .addMatcher(updateTrips.matchPending, ({ sentChanges }, { meta }) => {
        sentChanges[meta.requestId] = { trip: meta.arg.originalArgs }
      })
      .addMatcher(updateTripSetting.matchPending, ({ sentChanges }, { meta }) => {
        const { id, dto } = meta.arg.originalArgs
        sentChanges[meta.requestId] = { trip: { id, setting: dto } }
      })
      .addMatcher(updateTripTraveller.matchPending, ({ sentChanges }, { meta }) => {
        sentChanges[meta.requestId] = { answers: meta.arg.originalArgs }
      })
      .addMatcher(
        isAnyOf(updateTrips.matchFulfilled, updateTripSetting.matchFulfilled),
        (state, { meta: { requestId } }) => {
          const sent = state.sentChanges[requestId]
          if (sent && 'trip' in sent) changeSelected(state, sent.trip)
        },
      )
      .addMatcher(
        isAnyOf(
          ...[updateTrips, updateTripSetting, updateTripTraveller].flatMap(one => [
            one.matchFulfilled,
            one.matchRejected,
          ]),
        ),
        ({ sentChanges }, { meta }) => {
          delete sentChanges[meta.requestId]
        },
      )
      .addMatcher(deleteTrip.matchPending, (state, { meta }) => {
        state.deletion = { id: meta.arg.originalArgs, isDone: false }
      })
      .addMatcher(deleteTrip.matchRejected, state => {
        state.deletion = undefined
      })
      .addMatcher(deleteTrip.matchFulfilled, (state, { meta }) => {
        state.deletion = { id: meta.arg.originalArgs, isDone: true }
        if (state.tripExploreId === meta.arg.originalArgs) state.tripExploreId = ''
      }),
})

export const {
  setThemeId,
  setTags,
  setTripDetails,
  setCurrentTripName,
  setSoloTraveler,
  setTripsList,
  setSelectedTrip,
  setUserGoingStatus,
  setEntity,
  setExistingTrips,
  resetExistingTrips,
  setTripExploreId,
  setTripTheme,
  setShowLinkedCircleNotification,
  setIsFromSearchOtherOptions,
  setIsFromTripDetail,
  setIsFromCircleDetails,
  setCircleId,
  setSourceScreen,
  setEditTrip,
  setTripAttempt,
  setTripWrite,
  setPushToTripBuilderTrip,
  resetTripCreationState,
} = tripsSlice.actions
