import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import { readPopularDestination, type ThemePopularDestination } from '@/services/records/places'
import { listOf, reader, required } from '@/services/records/reader'
import { type Circle, readCircle } from '@/services/records/social'
import {
  type EntityTripLinks,
  type EntityType,
  type GroupPlanReadyNotice,
  type MovedToPlan,
  type NudgeRequest,
  type PlannedTrip,
  type Reaction,
  readOwnVote,
  readPlanItem,
  readPlannedTrip,
  readSharedTrip,
  readTheme,
  readThemeFacility,
  readTraveller,
  readTrip,
  readTripBooking,
  readTripInvite,
  readTripLinks,
  readVotes,
  readVoteTypes,
  readWish,
  type SharedTripItem,
  type ThemeFacility,
  type Trip,
  type TripBooking,
  type TripCreateRequest,
  type TripInvite,
  type TripInviteRequest,
  type TripPlanItem,
  type TripPlanItemCreateRequest,
  type TripPurchasesSummary,
  type TripSetting,
  type TripSummary,
  type TripTheme,
  type TripTraveller,
  type TripTravellerUpdate,
  type TripUpdateRequest,
  type TripVote,
  type TripVotes,
  type TripVotesSummary,
  type UserVote,
  type VoteSide,
  type VoteTypes,
  type WishlistItem,
  type WishlistItemCreateRequest,
  type WishlistItemUpdateRequest,
} from '@/services/records/trips'
import { runQueued } from '@/services/utils/changes'
import { isOutcomeUnknown } from '@/services/utils/failure'

import { readWithRetry, sendChange, sendWithRetry } from './sendChange'
import { path, type ServiceRequest, serviceBaseQuery } from './serviceBaseQuery'
import {
  areInvited,
  hasAnswers,
  hasChanges,
  idOfMoved,
  newcomerOf,
  newTrip,
  withAnswers,
  withChanges,
  withInvited,
  withMoved,
  withNewTrip,
  withPlanMark,
  withVote,
  withVoteCounted,
} from './tripChanges'

const allTrips: ServiceRequest = { url: '/trips', read: listOf(readTrip) }

const travellersOf = (tripId: string): ServiceRequest => ({
  url: path`/trips/${tripId}/travellers`,
  read: listOf(readTraveller),
})

// Wishlist, group plan and the list of an offer's trips all show saved offers.
const savedOffers = ['Trips', 'TripList', 'TripPlan'] as const

const planOf = (tripId: string): ServiceRequest => ({
  url: path`/trips/${tripId}/planner`,
  read: listOf(readPlanItem),
})

const tripOf = (trips: Trip[], id: string) => trips.find(trip => trip.id === id)

const isAmong = (ids: string[], { travellerInfo: { TripInviteId = '' } }: TripTraveller) => ids.includes(TripInviteId)

const withCircleInvited = (trip: Trip, tripId: string): Trip =>
  trip.id === tripId && !trip.inviteSentToCircleAt ? { ...trip, inviteSentToCircleAt: new Date().toISOString() } : trip

type Patch = ThunkAction<unknown, never, unknown, UnknownAction>
type Lifecycle = { dispatch: (patch: Patch) => unknown; queryFulfilled: Promise<unknown> }
type Store = { getState: () => unknown }

/** Updates the cache after a successful change, since the refetch may be slow or fail. */
const patch = ({ dispatch, queryFulfilled }: Lifecycle, write: () => Patch): Promise<void> =>
  queryFulfilled.then(
    () => void dispatch(write()),
    () => undefined,
  )

const changeList = (api: Lifecycle, change: (trips: Trip[]) => Trip[]): Promise<void> =>
  patch(api, () => tripsApi.util.updateQueryData('getTrips', undefined, change))

const changeListed = (api: Lifecycle, { id, ...changes }: TripUpdateRequest): Promise<void> =>
  changeList(api, trips => trips.map(trip => (trip.id === id ? withChanges(trip, changes) : trip)))

const changeTravellers = (
  api: Lifecycle,
  tripId: string,
  change: (travellers: TripTraveller[]) => TripTraveller[],
): Promise<void> => patch(api, () => tripsApi.util.updateQueryData('getTripsTravellers', tripId, change))

const changeWishlist = (
  api: Lifecycle,
  tripId: string,
  change: (items: WishlistItem[]) => WishlistItem[],
): Promise<void> => patch(api, () => tripsApi.util.updateQueryData('getTripList', tripId, change))

const changePlan = (api: Lifecycle, tripId: string, change: (items: TripPlanItem[]) => TripPlanItem[]): Promise<void> =>
  patch(api, () => tripsApi.util.updateQueryData('getTripPlanner', tripId, change))

const changeVotes = async (api: Lifecycle, tripId: string, vote: TripVote): Promise<void> => {
  let earlier: VoteSide | undefined
  await patch(api, () =>
    tripsApi.util.updateQueryData('getUserVotes', tripId, votes => {
      earlier = votes.find(({ tripListId }) => tripListId === vote.tripListId)?.voteType.voteType
      return withVote(votes, vote)
    }),
  )
  await changeWishlist(api, tripId, items => withVoteCounted(items, vote, earlier))
}

const clearVotes = (api: Lifecycle, tripId: string) => {
  void patch(api, () => tripsApi.util.updateQueryData('getUserVotes', tripId, () => []))
  const VoteCounts = { totalLikes: 0, totalDislikes: 0 }
  void changeWishlist(api, tripId, items => items.map(item => ({ ...item, VoteCounts })))
}

const wishOf = ({ getState }: Store, tripId: string, id: string): WishlistItem | undefined =>
  tripsApi.endpoints.getTripList
    .select(tripId)(getState() as never)
    .data?.find(({ TripListId }) => TripListId === id)

const cachedPlan = ({ getState }: Store, tripId: string): TripPlanItem[] | undefined =>
  tripsApi.endpoints.getTripPlanner.select(tripId)(getState() as never).data

const planItemOf = (api: Store, tripId: string, id: string) => cachedPlan(api, tripId)?.find(({ Id }) => Id === id)

const cachedTravellers = ({ getState }: Store, tripId: string): TripTraveller[] =>
  tripsApi.endpoints.getTripsTravellers.select(tripId)(getState() as never).data ?? []

/** Requests for saved offers carry only the item's id, so the trip is looked up in the cache. */
const tripHolding = (api: Store, id: string): string => {
  const state = api.getState() as never
  const { endpoints, util } = tripsApi
  const linked = util.selectCachedArgsForQuery(state, 'getUserTrips').flatMap(offer => {
    const { tripList, tripPlanner } = endpoints.getUserTrips.select(offer)(state).data ?? noLinks
    return [
      ...tripList.filter(({ tripListId }) => tripListId === id),
      ...tripPlanner.filter(({ tripPlannerId }) => tripPlannerId === id),
    ]
  })
  return (
    util.selectCachedArgsForQuery(state, 'getTripList').find(tripId => wishOf(api, tripId, id)) ??
    util.selectCachedArgsForQuery(state, 'getTripPlanner').find(tripId => planItemOf(api, tripId, id)) ??
    linked[0]?.tripId ??
    id
  )
}

/** `userId` finds the record of an update that carries no ids. */
export type TravellerChange = { tripId: string; userId?: string; body: TripTravellerUpdate }

const noLinks: EntityTripLinks = { tripList: [], tripPlanner: [] }

const moveToPlan = async (api: Store & Lifecycle, wishId: string, moved: Promise<{ data: MovedToPlan }>) => {
  const tripId = tripHolding(api, wishId)
  const planItemId = await moved.then(({ data }) => idOfMoved(data)).catch(() => undefined)
  const wish = wishOf(api, tripId, wishId)
  if (!wish || !planItemId) return
  void changePlan(api, tripId, items => withMoved(items, wish, planItemId))
  void changeWishlist(api, tripId, items => withPlanMark(items, wish.EntityId, true))
}

const removeFromPlan = (api: Store & Lifecycle, planItemId: string) => {
  const tripId = tripHolding(api, planItemId)
  const entityId = planItemOf(api, tripId, planItemId)?.EntityId
  void changePlan(api, tripId, items => items.filter(({ Id }) => Id !== planItemId))
  void changeWishlist(api, tripId, items => withPlanMark(items, entityId, false))
}

const inviteCircle = (api: Store & Lifecycle, tripId: string) => {
  const state = api.getState() as never
  const { getTrips, getTripsCircles } = tripsApi.endpoints
  const { circleId, planner } = tripOf(getTrips.select()(state).data ?? [], tripId) ?? {}
  const { Members = [] } =
    getTripsCircles
      .select()(state)
      .data?.find(({ Id }) => Id === circleId) ?? {}
  const others = Members.filter(({ UserId }) => UserId !== planner?.plannerId)
  void changeList(api, trips => trips.map(trip => withCircleInvited(trip, tripId)))
  void changeTravellers(api, tripId, travellers => withInvited(travellers, others.map(newcomerOf)))
}

/** Themes, trips, travellers, wishlists, votes and group plans. */
export const tripsApi = createApi({
  reducerPath: 'tripsApi',
  // The default delays a refetch until all running queries have ended.
  invalidationBehavior: 'immediately',
  baseQuery: serviceBaseQuery(settings.services.trips, { keepsChanges: true }),
  tagTypes: [
    'Trips',
    'GetTrips',
    'GetTravellers',
    'TripList',
    'GetVotes',
    'TripPlan',
    'UserVotes',
    'GetTripsPurchases',
  ],
  endpoints: build => ({
    getTripsThemes: build.query<TripTheme[], void>({ query: () => ({ url: '/themes', read: listOf(readTheme) }) }),
    getTripsFacilities: build.query<ThemeFacility[], string | number>({
      query: themeId => ({ url: path`/themes/${themeId}/facilities`, read: listOf(readThemeFacility) }),
    }),
    getPopularDestions: build.query<ThemePopularDestination[], string | number>({
      query: themeId => ({ url: path`/themes/${themeId}/destinations`, read: listOf(readPopularDestination) }),
    }),

    getTrips: build.query<Trip[], void>({
      query: () => allTrips,
      providesTags: ['GetTrips'],
    }),
    getSharedTrips: build.query<SharedTripItem[], string>({
      query: userId => ({ url: path`/trips/shared-trips?userId=${userId}`, read: listOf(readSharedTrip) }),
      providesTags: ['GetTrips'],
    }),
    getTripsByCircleId: build.query<Trip[], string>({
      query: circleId => ({ url: path`/trips/circle/${circleId}/trips`, read: listOf(readTrip) }),
    }),
    getMyTrip: build.query<PlannedTrip[], void>({
      query: () => ({ url: '/trips/planner', read: listOf(readPlannedTrip) }),
      providesTags: ['Trips'],
    }),
    /** `plannerId` fills the cached trip until the list has reloaded. */
    createTripByName: build.mutation<{ tripId: string }, TripCreateRequest & { plannerId?: string }>({
      query: ({ name }) => ({
        url: '/trips',
        method: 'POST',
        body: { name },
        read: reader<{ tripId: string }>({ tripId: required }),
      }),
      onQueryStarted: async ({ name, plannerId }, api) => {
        const made = await api.queryFulfilled.catch(() => undefined)
        if (made) await changeList(api, trips => withNewTrip(trips, newTrip(made.data.tripId, name, plannerId)))
      },
      invalidatesTags: ['Trips', 'GetTrips'],
    }),
    updateTrips: build.mutation<unknown, TripUpdateRequest>({
      queryFn: (body, _api, _options, call) =>
        sendChange<Trip[]>(call, body.id, { url: '/trips', method: 'PUT', body }, allTrips, trips =>
          hasChanges(tripOf(trips, body.id), body),
        ),
      onQueryStarted: (body, api) => changeListed(api, body),
      invalidatesTags: ['Trips', 'GetTrips'],
    }),
    updateTripSetting: build.mutation<unknown, { id: string; dto: Partial<TripSetting> }>({
      queryFn: ({ id, dto }, _api, _options, call) =>
        sendChange<Trip[]>(call, id, { url: path`/trips/${id}/setting`, method: 'PUT', body: dto }, allTrips, trips =>
          hasChanges(tripOf(trips, id), { setting: dto }),
        ),
      onQueryStarted: ({ id, dto }, api) => changeListed(api, { id, setting: dto }),
      invalidatesTags: ['GetTrips'],
    }),
    deleteTrip: build.mutation<unknown, string>({
      queryFn: (tripId, _api, _options, call) =>
        sendChange<Trip[]>(
          call,
          tripId,
          { url: path`/trips/${tripId}`, method: 'DELETE' },
          allTrips,
          trips => !tripOf(trips, tripId),
        ),
      onQueryStarted: (tripId, api) => {
        void changeList(api, trips => trips.filter(({ id }) => id !== tripId))
        void patch(api, () =>
          tripsApi.util.updateQueryData('getMyTrip', undefined, trips => trips.filter(trip => trip.tripId !== tripId)),
        )
      },
      invalidatesTags: ['Trips', 'TripList', 'GetTrips'],
    }),
    softDeleteTrip: build.mutation<unknown, Pick<Trip, 'id'>>({
      query: body => ({ url: '/trips/softDelete', method: 'PUT', body }),
    }),

    getTripsCircles: build.query<Circle[], void>({
      query: () => ({ url: '/trips/circles', read: listOf(readCircle) }),
    }),
    inviteToTrip: build.mutation<unknown, string>({
      queryFn: (tripId, _api, _options, call) =>
        sendChange<Trip[]>(call, tripId, { url: path`/trips/${tripId}/circles`, method: 'POST' }, allTrips, trips =>
          Boolean(tripOf(trips, tripId)?.inviteSentToCircleAt),
        ),
      onQueryStarted: (tripId, api) => inviteCircle(api, tripId),
      invalidatesTags: ['GetTravellers', 'GetTrips'],
    }),
    postInviteTripMembers: build.mutation<unknown, { tripId: string; body: TripInviteRequest }>({
      queryFn: ({ tripId, body }, api, _options, call) => {
        const request = { url: path`/trips/${tripId}/invites`, method: 'POST', body }
        const known = cachedTravellers(api, tripId)
        // Only new entries of the list show whether a request without a response has arrived.
        const newcomers = body.Invitees.filter(invitee => !areInvited(known, [invitee]))
        return sendChange<TripTraveller[]>(
          call,
          tripId,
          request,
          travellersOf(tripId),
          travellers => newcomers.length > 0 && areInvited(travellers, newcomers),
        )
      },
      onQueryStarted: ({ tripId, body }, api) =>
        changeTravellers(api, tripId, travellers => withInvited(travellers, body.Invitees)),
      invalidatesTags: ['GetTravellers', 'GetTrips'],
    }),
    getTripInvitesByTimeStamp: build.query<TripInvite[], string>({
      // The caller has encoded the time.
      query: time => ({ url: `/trips/invites/?timeStamp=${time}`, read: listOf(readTripInvite) }),
    }),
    getTripsTravellers: build.query<TripTraveller[], string>({
      query: travellersOf,
      providesTags: ['GetTravellers'],
    }),
    updateTripTraveller: build.mutation<unknown, TravellerChange>({
      queryFn: ({ tripId, userId, body }, _api, _options, call) => {
        const request = { url: path`/trips/${tripId}/traveller`, method: 'PUT', body }
        return sendChange<TripTraveller[]>(call, tripId, request, travellersOf(tripId), travellers =>
          hasAnswers(travellers, body, userId),
        )
      },
      onQueryStarted: ({ tripId, userId, body }, api) =>
        changeTravellers(api, tripId, travellers => travellers.map(one => withAnswers(one, body, userId))),
      invalidatesTags: ['GetTravellers', 'GetTrips'],
    }),
    deleteTripTraveller: build.mutation<unknown, { tripId: string; ids: string[] }>({
      queryFn: ({ tripId, ids }, _api, _options, call) => {
        const url = path`/trips/${tripId}/invites` + `?${ids.map(id => path`ids=${id}`).join('&')}`
        return sendChange<TripTraveller[]>(call, tripId, { url, method: 'DELETE' }, travellersOf(tripId), found =>
          found.every(traveller => !isAmong(ids, traveller)),
        )
      },
      onQueryStarted: ({ tripId, ids }, api) =>
        changeTravellers(api, tripId, travellers => travellers.filter(one => !isAmong(ids, one))),
      invalidatesTags: ['GetTravellers', 'GetTrips'],
    }),

    getTripList: build.query<WishlistItem[], string>({
      query: tripId => ({ url: path`/trips/tripList/${tripId}`, read: listOf(readWish) }),
      providesTags: ['TripList'],
    }),
    createTripList: build.mutation<unknown, WishlistItemCreateRequest>({
      queryFn: (body, _api, _options, call) =>
        runQueued(body.tripId, async () => call({ url: '/trips/tripList', method: 'POST', body })),
      invalidatesTags: savedOffers,
    }),
    updateTripList: build.mutation<unknown, { id: string; payload: WishlistItemUpdateRequest }>({
      query: ({ id, payload }) => ({ url: path`/trips/tripList/${id}`, method: 'PUT', body: payload }),
    }),
    softDeleteTriplist: build.mutation<unknown, string>({
      queryFn: (tripListId, api, _options, call) =>
        runQueued(tripHolding(api, tripListId), () =>
          sendWithRetry(call, { url: path`/trips/tripList/${tripListId}`, method: 'DELETE' }),
        ),
      onQueryStarted: (tripListId, api) =>
        changeWishlist(api, tripHolding(api, tripListId), items =>
          items.filter(({ TripListId }) => TripListId !== tripListId),
        ),
      invalidatesTags: savedOffers,
    }),

    getTripPlanner: build.query<TripPlanItem[], string>({
      query: planOf,
      providesTags: ['TripPlan'],
    }),
    createTripPlan: build.mutation<unknown, { tripId: string; body: TripPlanItemCreateRequest }>({
      queryFn: ({ tripId, body }, _api, _options, call) =>
        runQueued(tripId, async () => call({ url: path`/trips/${tripId}/planner`, method: 'POST', body })),
      invalidatesTags: savedOffers,
    }),
    moveTriplistToTripPlan: build.mutation<MovedToPlan, string>({
      queryFn: (tripListId, api, _options, call) => {
        const tripId = tripHolding(api, tripListId)
        const wish = wishOf(api, tripId, tripListId)
        return runQueued(tripId, async () => {
          const earlier = cachedPlan(api, tripId)
          const { data, error } = await call({ url: path`/trips/tripPlanner/${tripListId}`, method: 'POST' })
          if (!error) return { data: data as MovedToPlan }
          if (!wish || !earlier || !isOutcomeUnknown(error)) return { error }
          // After a lost response, a second request could add the stay twice.
          const items = (await readWithRetry(call, planOf(tripId))) as TripPlanItem[] | undefined
          // The plan may have held the same hotel for other dates before.
          const isNew = ({ Id }: TripPlanItem) => earlier.every(item => item.Id !== Id)
          const moved = items?.find(item => item.EntityId === wish.EntityId && isNew(item))
          return moved ? { data: { Id: moved.Id } } : { error }
        })
      },
      onQueryStarted: (tripListId, api) => moveToPlan(api, tripListId, api.queryFulfilled),
      invalidatesTags: savedOffers,
    }),
    deleteTripPlan: build.mutation<unknown, string>({
      queryFn: (tripPlannerId, api, _options, call) =>
        runQueued(tripHolding(api, tripPlannerId), () =>
          sendWithRetry(call, { url: path`/trips/${tripPlannerId}/planner`, method: 'DELETE' }),
        ),
      onQueryStarted: (tripPlannerId, api) => removeFromPlan(api, tripPlannerId),
      invalidatesTags: savedOffers,
    }),
    notifyGroupPlanReady: build.mutation<GroupPlanReadyNotice, string>({
      queryFn: async (tripId, { getState }, _options, call) => {
        const known = tripOf(tripsApi.endpoints.getTrips.select()(getState() as never).data ?? [], tripId)
        const { data, error } = await call({ url: path`/trips/${tripId}/notify-group-plan-ready`, method: 'POST' })
        if (!error) return { data: data as GroupPlanReadyNotice }
        if (!known || !isOutcomeUnknown(error)) return { error }
        // A lost response: a changed time proves that the notification was sent.
        const trips = (await readWithRetry(call, allTrips)) as Trip[] | undefined
        const LastGroupPlanReadySentOn = trips && tripOf(trips, tripId)?.lastGroupPlanReadySentOn
        return LastGroupPlanReadySentOn && LastGroupPlanReadySentOn !== known.lastGroupPlanReadySentOn
          ? { data: { LastGroupPlanReadySentOn } }
          : { error }
      },
      onQueryStarted: async (tripId, api) => {
        const sent = await api.queryFulfilled.catch(() => undefined)
        if (!sent) return
        const lastGroupPlanReadySentOn = sent.data?.LastGroupPlanReadySentOn ?? new Date().toISOString()
        await changeList(api, trips =>
          trips.map(trip => (trip.id === tripId ? { ...trip, lastGroupPlanReadySentOn } : trip)),
        )
      },
      invalidatesTags: ['GetTrips'],
    }),
    getUserTrips: build.query<EntityTripLinks, { entityType: EntityType; entityId: string | number }>({
      query: ({ entityType, entityId }) => ({ url: path`/trips/user/${entityType}/${entityId}`, read: readTripLinks }),
      providesTags: ['Trips'],
    }),

    getVoteTypes: build.query<VoteTypes, void>({ query: () => ({ url: '/trips/voteTypes', read: readVoteTypes }) }),
    getVoteTypeById: build.query<Reaction & { voteType: VoteSide }, string>({
      query: id => path`/trips/voteType/${id}`,
    }),
    createVoteType: build.mutation<unknown, Reaction & { voteType: VoteSide }>({
      query: body => ({ url: '/trips/voteType', method: 'POST', body }),
      invalidatesTags: ['UserVotes'],
    }),
    createTripVote: build.mutation<unknown, { tripId: string; body: TripVote }>({
      // Idempotent: a user has one vote per item.
      queryFn: ({ tripId, body }, _api, _options, call) =>
        runQueued(tripId, () => sendWithRetry(call, { url: path`/trips/${tripId}/vote`, method: 'POST', body })),
      onQueryStarted: ({ tripId, body }, api) => changeVotes(api, tripId, body),
      invalidatesTags: ['TripList', 'UserVotes'],
    }),
    /** Takes a trip's id, or a wishlist item's id for its voters. */
    getVotes: build.query<TripVotes, string>({ query: id => ({ url: path`/trips/${id}/votes`, read: readVotes }) }),
    getTripVotes: build.query<TripVotes, string>({ query: id => ({ url: path`/trips/${id}/votes`, read: readVotes }) }),
    getTripVotesByTripId: build.query<TripVotes, string>({
      query: id => ({ url: path`/trips/${id}/votes`, read: readVotes }),
      providesTags: ['GetVotes'],
    }),
    getUserVotes: build.query<UserVote[], string>({
      query: tripId => ({ url: path`/trips/${tripId}/user/votes`, read: listOf(readOwnVote) }),
      providesTags: ['UserVotes'],
    }),
    resetVotes: build.mutation<unknown, string>({
      queryFn: (tripId, _api, _options, call) =>
        runQueued(tripId, () => sendWithRetry(call, { url: path`/trips/${tripId}/votes`, method: 'DELETE' })),
      onQueryStarted: (tripId, api) => clearVotes(api, tripId),
      invalidatesTags: ['GetVotes', 'TripList', 'UserVotes'],
    }),

    /** Without a user id, the user's own bookings. A new `pressId` never shows a cached response. */
    getTripsBookings: build.query<TripBooking[], { tripid: string; userid?: string; pressId?: string }>({
      query: ({ tripid, userid = '' }) => ({
        url: path`/trips/${tripid}/bookings/${userid}`,
        read: listOf(readTripBooking),
      }),
      providesTags: ['GetTripsPurchases'],
    }),
    getTripsSummary: build.query<TripSummary, string>({
      query: tripId => path`/trips/${tripId}/summary`,
      // Shows counts of travellers, items and votes.
      providesTags: ['GetTravellers', 'TripList', 'UserVotes'],
    }),
    getTripsVotesSummary: build.query<TripVotesSummary, string>({
      query: tripId => path`/trips/${tripId}/votes/summary`,
    }),
    getTripsPurchasesSummary: build.query<TripPurchasesSummary, string>({
      query: tripId => path`/trips-purchases/${tripId}/summary`,
    }),
    nudgeTripTravelers: build.mutation<unknown, { tripId: string; body: NudgeRequest }>({
      query: ({ tripId, body }) => ({ url: path`/trips/${tripId}/nudge`, method: 'POST', body }),
    }),
  }),
})

export const useCreateTripMutation = tripsApi.useCreateTripByNameMutation

export const {
  useGetTripsThemesQuery,
  useLazyGetTripsThemesQuery,
  useGetTripsFacilitiesQuery,
  useGetPopularDestionsQuery,
  useLazyGetPopularDestionsQuery,
  useGetTripsQuery,
  useLazyGetTripsQuery,
  useGetSharedTripsQuery,
  useGetTripsByCircleIdQuery,
  useGetMyTripQuery,
  useCreateTripByNameMutation,
  useUpdateTripsMutation,
  useUpdateTripSettingMutation,
  useDeleteTripMutation,
  useSoftDeleteTripMutation,
  useGetTripsCirclesQuery,
  useLazyGetTripsCirclesQuery,
  useInviteToTripMutation,
  usePostInviteTripMembersMutation,
  useGetTripInvitesByTimeStampQuery,
  useLazyGetTripInvitesByTimeStampQuery,
  useGetTripsTravellersQuery,
  useUpdateTripTravellerMutation,
  useDeleteTripTravellerMutation,
  useGetTripListQuery,
  useLazyGetTripListQuery,
  useCreateTripListMutation,
  useUpdateTripListMutation,
  useSoftDeleteTriplistMutation,
  useGetTripPlannerQuery,
  useCreateTripPlanMutation,
  useMoveTriplistToTripPlanMutation,
  useDeleteTripPlanMutation,
  useNotifyGroupPlanReadyMutation,
  useGetUserTripsQuery,
  useLazyGetUserTripsQuery,
  useGetVoteTypesQuery,
  useGetVoteTypeByIdQuery,
  useCreateVoteTypeMutation,
  useCreateTripVoteMutation,
  useGetVotesQuery,
  useLazyGetVotesQuery,
  useGetTripVotesQuery,
  useLazyGetTripVotesQuery,
  useGetTripVotesByTripIdQuery,
  useGetUserVotesQuery,
  useLazyGetUserVotesQuery,
  useResetVotesMutation,
  useGetTripsBookingsQuery,
  useLazyGetTripsBookingsQuery,
  useGetTripsSummaryQuery,
  useGetTripsVotesSummaryQuery,
  useGetTripsPurchasesSummaryQuery,
  useNudgeTripTravelersMutation,
} = tripsApi
