/*
 * Bottom sheet that hands its caller a place, taken either from the suggestions for a theme or
 * from a search. Both ways end in `onPick`, after which the caller has to dismiss the sheet
 * through the ref it passed. While the search field reports use, the suggestions are hidden;
 * dismissing the sheet brings them back.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { PlaceRow, PlaceSearchField, ThemeMark, withoutUnread } from '@/screens/explore'
import { useGetThemeDestinationsQuery } from '@/services/api/hotelsApi'
import type { Place } from '@/services/records/places'
import { themeIconData } from '@/services/utils/themeIconData'
import { BottomSheetModal, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

type Props = {
  /** Opens and closes the sheet: it doesn't close itself after a choice. */
  ref?: Ref<SheetRef>
  snapPoints: SnapPoint[]
  themeId: number
  /**
   * A search result comes with its full details if they are there, otherwise as a place with just
   * a name and an address.
   */
  onPick: (place: Place) => void
}

/** Suggests the places that suit a theme, and finds any other one. */
export const ThemeDestinationSheet = ({ ref, snapPoints, themeId, onPick }: Props) => {
  const sheet = useRef<SheetRef>(null)
  // Passes the modal's handle on to the caller, while the sheet keeps a ref of its own for the
  // Close icon.
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])
  // `currentData` is undefined while another theme's request is loading, so the previous theme's
  // places don't linger. The empty default then hides the heading along with the list.
  const { currentData: destinations = [] } = useGetThemeDestinationsQuery(themeId)
  const [isSearching, setSearching] = useState(false)
  // The icon ids are strings, so theme 7 is looked up as '7'. Without a match this is undefined,
  // and spreading it into `ThemeMark` adds no props.
  const theme = themeIconData.find(({ id }) => id === String(themeId))

  return (
    <BottomSheetModal
      accessibilityLabel="Destination"
      onDismissAction={() => setSearching(false)}
      ref={sheet}
      snapPoints={snapPoints}
    >
      <SheetScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.close}>
          <Icon accessibilityLabel="Close" name="Close" onPress={() => sheet.current?.dismiss()} size={normalize(24)} />
        </View>
        <PlaceSearchField
          delay={350}
          isFocused
          onPick={({ description, structured_formatting: texts }, details) =>
            onPick(details ?? { name: texts?.main_text, formatted_address: description })
          }
          onUseChange={setSearching}
          placeholder="Enter destination"
        />
        {destinations.length && !isSearching ? (
          <View>
            <Text h6_1 role="heading" style={styles.heading}>
              Suggested Locations for Theme
            </Text>
            {destinations.map(({ Id, CityName, Destination, Place }) => (
              <PlaceRow
                area={Destination}
                key={Id}
                mark={<ThemeMark {...theme} />}
                name={CityName || (Destination?.split(',')[0] ?? '')}
                onPress={() => onPick(withoutUnread(Place))}
              />
            ))}
          </View>
        ) : null}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(40), paddingHorizontal: normalize(16) },
  close: { alignSelf: 'flex-start', marginBottom: normalize(14) },
  heading: { fontWeight: '700', padding: normalize(8) },
})
