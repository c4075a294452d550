/*
 * Shows a sheet of destinations that a text field narrows down without asking for the list again.
 * The outer component loads the list whenever the screen gains focus and owns a ref with the typed
 * text. The inner Choice filters the list as the user types and writes each change to both its own
 * state and that ref. A pick empties the ref before it reaches the parent.
 */
import { useIsFocused } from '@react-navigation/native'
import { type Ref, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import type { ThemePopularDestination } from '@/services/records/places'
import { BottomSheetModal, Input, Text } from '@/ui'
import { PlaceRow } from '@/ui/places/PlaceRow'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  ref?: Ref<SheetRef>
  snapPoints: SnapPoint[]
  title?: string
  /**
   * Called on each focus of the screen, and its answer replaces the whole list. A new function
   * alone doesn't cause a reload.
   */
  getLocations: () => Promise<ThemePopularDestination[]>
  onPick: (destination: ThemePopularDestination) => void
}

/** The popular destinations of a theme, filtered locally. */
export const PopularDestinationsSheet = ({ ref, snapPoints, title, getLocations, onPick }: Props) => {
  const isFocused = useIsFocused()
  // The list stays in place while a reload runs, so the sheet keeps showing the earlier places
  // until the new ones arrive.
  const [destinations, setDestinations] = useState<ThemePopularDestination[]>([])
  // Restores the text when the sheet opens again.
  const typed = useRef('')

  // The effect event calls the latest getLocations without making it a dependency. As a
  // dependency, an inline function from the parent would start a load on each render.
  const load = useEffectEvent(getLocations)
  useEffect(() => {
    if (!isFocused) return
    // Belongs to one run of the effect. Losing focus or unmounting sets it to false, so a late
    // answer can't overwrite the list of a newer load.
    let isCurrent = true
    void load().then(found => {
      if (isCurrent) setDestinations(found)
    })
    return () => {
      isCurrent = false
    }
  }, [isFocused])

  return (
    <BottomSheetModal
      accessibilityLabel={title ?? 'Destination'}
      closeLeft
      ref={ref}
      snapPoints={snapPoints}
      withCloseButton
    >
      <Choice
        destinations={destinations}
        onPick={destination => {
          // After a pick, the next mount of Choice starts with an empty field. Closing the sheet
          // without a pick leaves the text in the ref.
          typed.current = ''
          onPick(destination)
        }}
        title={title}
        typed={typed}
      />
    </BottomSheetModal>
  )
}

// Keeps the text in its own state: a controlled field loses letters when its value comes from outside a phone's sheet.
const Choice = ({
  destinations,
  onPick,
  title,
  typed,
}: Pick<Props, 'onPick' | 'title'> & { destinations: ThemePopularDestination[]; typed: RefObject<string> }) => {
  const { bottom } = useSafeAreaInsets()
  // The ref is read just once, when Choice mounts. Later changes to the ref don't cause a render,
  // which is why the field needs this state too.
  const [text, setText] = useState(() => typed.current)
  const query = text.trim().toLowerCase()
  // An empty query matches each name, so the full list shows before typing. A query of " PAR "
  // becomes "par" and finds "Paris". The message about no places needs a non-empty query, so it
  // doesn't appear over a list that is still empty on opening.
  const found = destinations.filter(({ CityName }) => CityName.toLowerCase().includes(query))
  return (
    <SheetScrollView
      contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}
      keyboardShouldPersistTaps="handled"
    >
      {title ? (
        <Text h4 role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Input
        icon="Search"
        isFocused
        onChange={next => {
          typed.current = next
          setText(next)
        }}
        placeholder="Enter destination"
        value={text}
      />
      <View style={styles.rows}>
        {found.map(destination => (
          <PlaceRow
            area={destination.Destination}
            key={destination.CityId}
            name={destination.CityName}
            onPress={() => onPick(destination)}
          />
        ))}
        {query && found.length === 0 ? (
          <Text body_2 role="status" style={styles.none}>
            No places found.
          </Text>
        ) : null}
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(36) },
  title: { fontWeight: '700', marginBottom: normalize(14) },
  rows: { marginTop: normalize(8) },
  none: { color: colorPalette.black[500], paddingHorizontal: normalize(8), paddingVertical: normalize(12) },
})
