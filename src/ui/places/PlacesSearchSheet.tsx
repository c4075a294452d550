import { type Ref, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { ExploreService } from '@/services/api/ExploreService'
import type { PickedPlace, Place, PlaceSuggestion, PlaceType } from '@/services/records/places'
import { BottomSheetModal } from '@/ui'
import { normalize } from '@/ui/theme'

import { PlaceSearchField } from './PlaceSearchField'
import { pickedPlace, storedPlaces } from './pickedPlace'
import { RecentLocations } from './RecentLocations'
import { type RecentPlaces, useRecentLocations } from './useRecentLocations'

type Props = {
  /** The caller closes the sheet after a choice. */
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  /** List of recent places to show and extend; none if absent. */
  type?: PlaceType
  setDestinationValue: (place: PickedPlace) => void
}

const recentOf = (type: PlaceType | undefined): RecentPlaces<PickedPlace> => ({
  getRecentSearchedLocations: async () => storedPlaces(await ExploreService.getRecentPlaces(type)),
  clearRecentSearchedLocations: () => ExploreService.clearRecentPlaces(type),
})

/** Search sheet for destinations, with places nearby and recent ones. */
export const PlacesSearchSheet = ({ ref, snapPoints, type, setDestinationValue }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const [service] = useState(() => recentOf(type))
  const { entries, clear } = useRecentLocations(service)

  // Restores the text when the sheet opens again.
  const typed = useRef('')
  const [recentPicks, setRecentPicks] = useState(0)

  const pick = (row: PlaceSuggestion, details: Place | undefined) => {
    const place = pickedPlace(row, details)
    setDestinationValue(place)
    if (details) void ExploreService.saveRecentPlaces(place, type)
  }

  return (
    <BottomSheetModal accessibilityLabel="Destination" closeLeft ref={ref} snapPoints={snapPoints} withCloseButton>
      <SheetScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}
        keyboardShouldPersistTaps="handled"
      >
        {/* Remounted by the choice of a recent place, which drops a pending response for a suggestion. */}
        <PlaceSearchField key={recentPicks} onPick={pick} typed={typed} withCurrentLocation />
        <RecentLocations
          entries={entries}
          onClear={clear}
          onPick={place => {
            setRecentPicks(recentPicks + 1)
            setDestinationValue(place)
          }}
          textsOf={({ place_id, name, description, vicinity, structured_formatting: texts }) => ({
            id: place_id ?? description ?? '',
            name: texts?.main_text ?? name ?? description ?? vicinity ?? '',
            area: texts?.secondary_text ?? vicinity,
          })}
        />
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(36) },
})
