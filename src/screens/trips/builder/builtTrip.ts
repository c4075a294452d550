/*
 * Turns the Trip Builder's state into the body of the update request, and that body into the trip
 * object kept locally. Missing answers become null or a default on the way. The two functions
 * depend on each other: a field left out of a resumed trip's body tells `copyOfTrip` to keep the
 * held value.
 */
import {
  GroupPayTypeOption,
  type SelectedTrip,
  type TripSetting,
  type TripUpdateRequest,
} from '@/services/records/trips'
import type { RootState } from '@/services/store/store'

type TripsState = RootState['trips']

/**
 * A solo traveler gets SplitBill and one adult whatever the draft says. A group without these
 * answers gets the same, and `||` also turns 0 adults into 1. The owner counts as going unless the
 * answer is exactly false.
 */
const settingOf = ({ editTrip: { setting }, isSoloTraveler }: TripsState): TripSetting => ({
  GroupType: setting.GroupType ?? null,
  GroupPayType: (!isSoloTraveler && setting.GroupPayType) || GroupPayTypeOption.SplitBill,
  TravelOptions: setting.TravelOptions ?? [],
  BudgetType: setting.BudgetType ?? null,
  AdultsCount: (!isSoloTraveler && setting.AdultsCount) || 1,
  ChildrenCount: setting.ChildrenCount ?? null,
  IsOwnerGoing: setting.IsOwnerGoing !== false,
})

/** Request body for the trip with this id. */
export const builtTrip = (state: TripsState, id: string, coverImage: string) => {
  const { name, location = null, startDate = null, endDate = null } = state.editTrip
  // The circle whose page started the trip comes before the one in the draft: with 'c2' in the
  // state and 'c1' in the draft, 'c2' is sent. An empty id becomes null.
  const circleId = (state.isFromCircleDetails ? state.circleId : state.editTrip.circleId) || null
  const { themeId } = state.tripsSearchParams
  const answers = { id, name, location, startDate, endDate, setting: settingOf(state) }
  // A new trip sends its empty values too, with '' for no cover and null for no circle.
  if (!state.pushToTripBuilderTrip.id) return { ...answers, coverImage, circleId, themeId } satisfies TripUpdateRequest
  // For a resumed trip only changed values are sent: the service keeps absent fields.
  return {
    ...answers,
    ...(coverImage && { coverImage }),
    ...(circleId && { circleId }),
    ...(themeId && { themeId }),
  } satisfies TripUpdateRequest
}

/** Local copy of the trip until the trip list has loaded. */
export const copyOfTrip = (
  { id, coverImage, themeId, name, location, startDate, endDate, setting }: ReturnType<typeof builtTrip>,
  held: SelectedTrip,
): SelectedTrip => ({
  ...(held.id === id
    ? held
    : { code: `T-${id.slice(0, 12).toUpperCase()}`, planner: { plannerId: null }, status: 'Planning' }),
  id,
  name,
  location,
  startDate,
  endDate,
  setting,
  ...(coverImage !== undefined && { image: coverImage }),
  ...(themeId !== undefined && { themeId }),
})
