import type { PlannedTrip } from '@/services/records/trips'

/** A trip that has the offer, with the id of its entry. */
export type Link = { tripId: string; id: string }

type Selection = Record<string, boolean>

/** The requests after which exactly the selected trips have the offer. */
export const changesOf = (selection: Selection, links: Link[]) => {
  const linkOf = (tripId: string) => links.find(link => link.tripId === tripId)
  const tripIds = Object.keys(selection)
  return {
    toAdd: tripIds.filter(tripId => selection[tripId] && !linkOf(tripId)),
    toRemove: tripIds.flatMap(tripId => (!selection[tripId] && linkOf(tripId)) || []),
  }
}

export const canSave = (selection: Selection, links: Link[]) =>
  Object.values(selection).some(Boolean) || changesOf(selection, links).toRemove.length > 0

export const namesOf = (tripIds: string[], trips: PlannedTrip[]) =>
  tripIds.map(id => trips.find(({ tripId }) => tripId === id)?.tripName ?? '').filter(Boolean)

export const exploredFirst = (trips: PlannedTrip[], exploredId: string) => {
  const explored = exploredId ? trips.find(({ id, tripId }) => id === exploredId || tripId === exploredId) : undefined
  return { explored, ordered: explored ? [explored, ...trips.filter(trip => trip !== explored)] : trips }
}

export const selectionAmong = (trips: PlannedTrip[], selection: Selection): Selection =>
  Object.fromEntries(Object.entries(selection).filter(([id]) => trips.some(({ tripId }) => tripId === id)))

type Outcome = {
  added: string[]
  removed: string[]
  /** Trips whose request failed. */
  missed: string[]
  failure?: unknown
  /** At least one trip has the offer now. */
  isHeld: boolean
}

type Calls = {
  add: (tripId: string) => Promise<unknown>
  remove: (linkId: string) => Promise<unknown>
  /** Refetches which trips have the offer. */
  reload: () => Promise<Link[]>
}

/** Sends the changes. After a failure it refetches the links, since a request whose response was lost may have worked. */
export const saveToTrips = async (
  selection: Selection,
  links: Link[],
  { add, remove, reload }: Calls,
): Promise<Outcome> => {
  const { toAdd, toRemove } = changesOf(selection, links)
  const calls = [
    ...toAdd.map(tripId => ({ tripId, isAdding: true, call: add(tripId) })),
    ...toRemove.map(({ tripId, id }) => ({ tripId, isAdding: false, call: remove(id) })),
  ]
  const results = await Promise.allSettled(calls.map(({ call }) => call))
  const failed = results.find(result => result.status === 'rejected')
  const held =
    failed &&
    (await reload()
      .then(now => new Set(now.map(({ tripId }) => tripId)))
      .catch(() => undefined))

  const isDone = calls.map(({ tripId, isAdding }, index) =>
    held ? held.has(tripId) === isAdding : results[index]?.status === 'fulfilled',
  )
  const done = (wasAdding: boolean) =>
    calls.filter(({ isAdding }, index) => isAdding === wasAdding && isDone[index]).map(({ tripId }) => tripId)
  const [added, removed] = [done(true), done(false)]
  return {
    added,
    removed,
    isHeld: added.length > 0 || links.some(({ tripId }) => !removed.includes(tripId)),
    missed: calls.filter((_, index) => !isDone[index]).map(({ tripId }) => tripId),
    failure: failed?.reason,
  }
}
