import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { ThemeMark } from '@/screens/explore'
import { useGetThemeDestinationsQuery } from '@/services/api/hotelsApi'
import type { Place } from '@/services/records/places'
import { themeIconData } from '@/services/utils/themeIconData'
import { BottomSheetModal, Text } from '@/ui'
import { PlaceRow } from '@/ui/places/PlaceRow'
import { PlaceSearchField } from '@/ui/places/PlaceSearchField'
import { detailsOf, withoutUnread } from '@/ui/places/pickedPlace'
import { normalize } from '@/ui/theme'

type Props = {
  /** The sheet doesn't close itself after a choice. */
  ref?: Ref<SheetRef>
  snapPoints: SnapPoint[]
  themeId: number
  onPick: (place: Place) => void
}

/** Suggested destinations of a theme, with a place search. */
export const ThemeDestinationSheet = ({ ref, snapPoints, themeId, onPick }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const { currentData: destinations = [] } = useGetThemeDestinationsQuery(themeId)
  const [isSearching, setSearching] = useState(false)
  const theme = themeIconData.find(({ id }) => id === String(themeId))

  return (
    <BottomSheetModal
      accessibilityLabel="Destination"
      closeLeft
      onDismissAction={() => setSearching(false)}
      ref={ref}
      snapPoints={snapPoints}
      withCloseButton
    >
      <SheetScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}
        keyboardShouldPersistTaps="handled"
      >
        <PlaceSearchField
          delay={350}
          isFocused
          onPick={(row, details) => onPick(detailsOf(row, details))}
          onUseChange={setSearching}
          placeholder="Enter destination"
        />
        {destinations.length && !isSearching ? (
          <View>
            <Text h6_1 role="heading" style={styles.heading}>
              Suggested Locations for Theme
            </Text>
            {destinations.map(({ DestinationId, Id, id, CityName, Destination, Place }) => (
              <PlaceRow
                area={Destination}
                key={DestinationId ?? Id ?? id}
                mark={<ThemeMark {...theme} />}
                name={CityName || (Destination.split(',')[0] ?? '')}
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
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(36) },
  heading: { fontWeight: '700', padding: normalize(8) },
})
