/*
 * Chooses between two sheets for picking a destination: a list of the theme's popular ones, or a
 * city search with recent entries. Both hand the picked row to the same setter, so the caller has
 * to tell the two row types apart.
 */
import type { Ref } from 'react'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { ExploreService } from '@/services/api/ExploreService'
import type { CityOption, ThemePopularDestination } from '@/services/records/places'
import { LookupSheet } from '@/ui/places/LookupSheet'

import { PopularDestinationsSheet } from './PopularDestinationsSheet'

/**
 * The flag decides the loader's type: popular destinations load without an argument, cities by the
 * typed text. Flag and loader must therefore be passed as a matching pair.
 */
type Props = {
  ref?: Ref<SheetRef>
  snapPoints: SnapPoint[]
  title?: string
  setDestinationValue: (row: CityOption | ThemePopularDestination) => void
} & (
  | { isPopularDestinationActive: true; getLocations: () => Promise<ThemePopularDestination[]> }
  | { isPopularDestinationActive: false; getLocations: (text: string) => Promise<CityOption[]> }
)

/**
 * Recent entries lacking either text are dropped, because the sheet shows `text` as the name and
 * `text2` as the area.
 */
const recentCities = {
  getRecentSearchedLocations: async () =>
    (await ExploreService.getRecentSearchedLocations()).filter(({ text, text2 }) => text && text2),
  clearRecentSearchedLocations: ExploreService.clearRecentSearchedLocations,
}

/** Picks one of the theme's popular destinations, or any city. */
export const ThemeDestinationSheet = ({ ref, snapPoints, title, setDestinationValue, ...props }: Props) =>
  props.isPopularDestinationActive ? (
    <PopularDestinationsSheet {...props} onPick={setDestinationValue} ref={ref} snapPoints={snapPoints} title={title} />
  ) : (
    <LookupSheet
      closeLeft
      onPick={setDestinationValue}
      placeholder="Enter destination"
      recent={recentCities}
      ref={ref}
      search={props.getLocations}
      snapPoints={snapPoints}
      textsOf={({ cityId, text, text2 }) => ({ id: cityId, name: text, area: text2 })}
      title={title}
    />
  )
