import type { Trip } from '@/services/records/trips'

export enum TripsTabId {
  ALL = 1,
  ACTIVE,
  UPCOMING,
  PLANNING,
  PAST,
}

/** Server status of each tab's trips. ALL shows every status but "Past". */
export const statusOfTab = {
  [TripsTabId.ALL]: '',
  [TripsTabId.ACTIVE]: 'Active',
  [TripsTabId.UPCOMING]: 'Upcoming',
  [TripsTabId.PLANNING]: 'Planning',
  [TripsTabId.PAST]: 'Past',
} as const

const tabs = [TripsTabId.ALL, TripsTabId.ACTIVE, TripsTabId.UPCOMING, TripsTabId.PLANNING, TripsTabId.PAST]

export const tripsOfTab = (trips: Trip[], tab: TripsTabId) =>
  trips.filter(({ status }) => (tab === TripsTabId.ALL ? status !== 'Past' : status === statusOfTab[tab]))

export const getTabsWithDisabledState = (trips: Trip[] = []) =>
  tabs.map(id => ({
    id,
    label: TripsTabId[id],
    disabled: id !== TripsTabId.ALL && tripsOfTab(trips, id).length === 0,
  }))
