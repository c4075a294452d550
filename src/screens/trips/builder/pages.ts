import { openScreen } from '@/platform/navigation'
import type { RootState } from '@/services/store/store'

/**
 * Pages of the Trip Builder in order, with their progress in percent and the target after cancelling: the previous
 * screen, the trips tab, or the circle that the trip was started from.
 */
export const pages = {
  TravelersSize: { progress: 10, cancelTo: 'opener' },
  PaymentSelector: { progress: 20, cancelTo: 'trips', isForGroups: true },
  GroupDetails: { progress: 30, cancelTo: 'origin', isForGroups: true },
  TravelDetails: { progress: 33, cancelTo: 'trips' },
  TripNameImage: { progress: 45, cancelTo: 'trips' },
  TripDestinationDate: { progress: 60, cancelTo: 'trips' },
  TripBudget: { progress: 100, cancelTo: 'origin' },
}

export type Page = keyof typeof pages

export const openNextPage = (page: Page, { isSoloTraveler }: RootState['trips']) => {
  const names = Object.keys(pages) as Page[]
  const later = names.slice(names.indexOf(page) + 1)
  const screen = later.find(name => !(isSoloTraveler && 'isForGroups' in pages[name]))
  if (screen) openScreen('TripsStack', { screen })
}
