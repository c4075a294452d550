import { useFocusEffect } from '@react-navigation/native'
import { type Ref, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { ExploreService } from '@/services/api/ExploreService'
import type { PickedPlace, Place, PlaceSuggestion, PlaceType } from '@/services/records/places'
import { BottomSheetModal, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { pickedPlace, storedPlaces } from './pickedPlace'
import { PlaceRow } from './PlaceRow'
import { PlaceSearchField } from './PlaceSearchField'

type Props = {
  /** Opens and closes the sheet: it doesn't close itself after a choice. */
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  /** Which recent places it shows and extends; none without it. */
  type?: PlaceType
  setDestinationValue: (place: PickedPlace) => void
  /** Milliseconds without a key press before a text is looked up. */
  delay?: number
}

/** Finds a destination by its name or address, near the device or among those picked lately. */
export const PlacesSearchSheet = ({ ref, snapPoints, type, setDestinationValue, delay = 1000 }: Props) => {
  const [recent, setRecent] = useState<PickedPlace[]>([])

  useFocusEffect(
    // The library runs the effect again whenever it gets another function.
    useCallback(() => {
      let isCurrent = true
      setRecent([])
      void ExploreService.getRecentPlaces(type).then(places => {
        if (isCurrent) setRecent(storedPlaces(places))
      })
      return () => {
        isCurrent = false
      }
    }, [type]),
  )

  const pick = (row: PlaceSuggestion, details: Place | undefined) => {
    const place = pickedPlace(row, details)
    setDestinationValue(place)
    void ExploreService.saveRecentPlaces(place, type)
  }

  const clear = async () => {
    if (!type) return
    try {
      await ExploreService.clearRecentPlaces(type)
      setRecent([])
    } catch (error) {
      console.warn('The recent places could not be cleared:', error)
    }
  }

  return (
    <BottomSheetModal accessibilityLabel="Destination" closeLeft ref={ref} snapPoints={snapPoints} withCloseButton>
      <SheetScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <PlaceSearchField delay={delay} onPick={pick} withCurrentLocation />
        {recent.length ? (
          <View>
            <View style={styles.heading}>
              <Text h6_1 role="heading" style={styles.bold}>
                Recent Locations
              </Text>
              <Text body_1 onPress={() => void clear()} style={[styles.bold, styles.clear]}>
                Clear
              </Text>
            </View>
            {recent.map((place, index) => {
              const { structured_formatting: texts, vicinity } = place
              return (
                <PlaceRow
                  area={texts?.secondary_text ?? vicinity}
                  key={place.place_id ?? index}
                  name={texts?.main_text ?? place.name ?? place.description ?? vicinity ?? ''}
                  onPress={() => setDestinationValue(place)}
                />
              )
            })}
          </View>
        ) : null}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(40), paddingHorizontal: normalize(16), paddingTop: normalize(36) },
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: normalize(16),
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(8),
  },
  bold: { fontWeight: '700' },
  clear: { color: colorPalette.error[900] },
})
