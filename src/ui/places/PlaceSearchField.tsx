import { type RefObject, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Place, PlaceSuggestion } from '@/services/records/places'
import { counted } from '@/services/utils/texts'
import { Input, LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { LiveText } from '@/ui/text/LiveText'
import { colorPalette, normalize } from '@/ui/theme'

import { PlaceRow } from './PlaceRow'
import { usePlaceSearch } from './usePlaceSearch'

type Props = {
  placeholder?: string
  /** Debounce in milliseconds. */
  delay?: number
  /** Also offers places near the device. */
  withCurrentLocation?: boolean
  /** Focuses the field shortly after it becomes true. */
  isFocused?: boolean
  /** Keeps the text for the next mount. */
  typed?: RefObject<string>
  /** Called with whether the text is long enough for a search. */
  onUseChange?: (isInUse: boolean) => void
  /** `details` is undefined if the service no longer knows the place. */
  onPick: (row: PlaceSuggestion, details: Place | undefined) => void
}

/** Place search with its suggestions, for the scrolling list of a sheet. */
export const PlaceSearchField = ({
  placeholder = 'Enter destination or event address',
  delay = 1000,
  withCurrentLocation = false,
  isFocused,
  typed,
  onUseChange,
  onPick,
}: Props) => {
  const search = usePlaceSearch({
    delay,
    start: typed?.current,
    onPick: (row, details) => {
      onUseChange?.(false)
      onPick(row, details)
    },
  })
  const { rows, note, text, isSearching, picked } = search
  useEffect(() => {
    if (typed) typed.current = text
  }, [text, typed])

  return (
    <View>
      <Input
        icon="Search"
        iconRight={
          isSearching ? (
            <View style={styles.control}>
              <LoadingSpinner color={colorPalette.cyan[900]} />
            </View>
          ) : text ? (
            <View style={styles.control}>
              <Icon
                accessibilityLabel="Clear text"
                color={colorPalette.black[500]}
                name="Close"
                onPress={() => {
                  search.type('')
                  onUseChange?.(false)
                }}
                size={normalize(18)}
              />
            </View>
          ) : undefined
        }
        isFocused={isFocused}
        onChange={next => {
          search.type(next)
          onUseChange?.(next.trim().length >= 3)
        }}
        placeholder={placeholder}
        returnKeyType="search"
        value={text}
      />
      <View aria-live="polite" style={styles.rows}>
        {withCurrentLocation && !search.isInUse ? (
          <PlaceRow name="Near Current Location" onPress={search.searchNearby} />
        ) : null}
        {note ? (
          <Text body_2 style={styles.note}>
            {note}
          </Text>
        ) : null}
        <LiveText>{note ?? (rows.length ? `${counted(rows.length, 'place')} found` : '')}</LiveText>
        {rows.map(row => {
          const { structured_formatting: texts, description, vicinity } = row
          const name = texts?.main_text ?? description ?? row.name ?? vicinity ?? ''
          const area = texts?.secondary_text ?? vicinity
          return (
            <PlaceRow
              // The address of a nearby city is its name again.
              area={area === name ? undefined : area}
              isLoading={picked === row.place_id}
              key={row.place_id}
              name={name}
              onPress={() => search.pick(row)}
            />
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', width: 44 },
  rows: { marginTop: normalize(8) },
  note: { color: colorPalette.black[500], paddingHorizontal: normalize(8), paddingVertical: normalize(12) },
})
