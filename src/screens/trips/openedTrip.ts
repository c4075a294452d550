import type { SelectedTrip, Trip } from '@/services/records/trips'

/**
 * The trip to show on the dashboard. Right after its creation this device knows its cover and its setting better than
 * the list does; of any other trip the held one says nothing.
 */
export const openedTrip = (trip: Trip, held: SelectedTrip, newCover?: string): SelectedTrip => ({
  ...trip,
  setting: (held.id === trip.id ? held.setting : undefined) ?? trip.setting ?? {},
  ...(newCover && { image: newCover }),
})
