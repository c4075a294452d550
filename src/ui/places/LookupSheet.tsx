import { type Ref, useRef } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { counted } from '@/services/utils/texts'
import { BottomSheetModal, LoadingSpinner, Text } from '@/ui'
import { SheetSearchField } from '@/ui/fields/SheetSearchField'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { LiveText } from '@/ui/text/LiveText'
import { colorPalette, normalize } from '@/ui/theme'

import { afterChoice } from './afterChoice'
import { PlaceRow } from './PlaceRow'
import { type PlaceTexts, RecentLocations } from './RecentLocations'
import { useLookup } from './useLookup'
import { type RecentPlaces, useRecentLocations } from './useRecentLocations'

type Props<Row> = {
  /** The sheet also closes itself after a choice. */
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  title?: string
  /** Places the close button on the left. */
  closeLeft?: boolean
  placeholder: string
  search: (text: string) => Promise<Row[] | undefined>
  /** Recent places, shown while there are no results. */
  recent: RecentPlaces<Row>
  /** Reads the recent places on mount only, not on every focus. */
  readsRecentOnce?: boolean
  /** Shows the heading of the recent places even without entries. */
  keepsHeading?: boolean
  textsOf: (row: Row) => PlaceTexts
  onPick: (row: Row) => void
}

/** Search sheet for airports, car locations or cities, with the recent ones. */
export const LookupSheet = <Row,>({
  ref,
  snapPoints,
  title,
  closeLeft = false,
  placeholder,
  search,
  recent,
  readsRecentOnce = false,
  keepsHeading,
  textsOf,
  onPick,
}: Props<Row>) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useForwardedSheetRef(ref)
  const { entries, clear: clearRecent } = useRecentLocations(recent, !readsRecentOnce)
  const { rows, note, isSearching, type, clear } = useLookup(search)
  // Restores the text when the sheet opens again.
  const typed = useRef('')

  const pick = (row: Row) => {
    Keyboard.dismiss()
    onPick(row)
    afterChoice(() => sheet.current?.close())
  }
  const pickFound = (row: Row) => {
    typed.current = ''
    clear()
    pick(row)
  }

  return (
    <BottomSheetModal
      accessibilityLabel={title ?? placeholder}
      closeLeft={closeLeft}
      ref={sheet}
      snapPoints={snapPoints}
      withCloseButton
    >
      <SheetScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}
        keyboardShouldPersistTaps="handled"
      >
        <Text h4 role="heading" style={[styles.title, closeLeft && Boolean(title) && styles.belowClose]}>
          {title}
        </Text>
        <SheetSearchField
          iconRight={
            isSearching ? (
              <View style={styles.spinner}>
                <LoadingSpinner color={colorPalette.cyan[900]} />
              </View>
            ) : undefined
          }
          isFocused
          onChange={text => {
            typed.current = text
            type(text)
          }}
          placeholder={placeholder}
          returnKeyType="search"
          start={() => typed.current}
        />
        <View aria-live="polite" style={styles.rows}>
          {note ? (
            <Text body_2 style={styles.note}>
              {note}
            </Text>
          ) : null}
          <LiveText>{note ?? (rows.length ? `${counted(rows.length, 'place')} found` : '')}</LiveText>
          {rows.map(row => {
            const { id, name, area } = textsOf(row)
            return <PlaceRow area={area} key={id} name={name} onPress={() => pickFound(row)} />
          })}
        </View>
        {rows.length ? null : (
          <RecentLocations
            entries={entries}
            keepsHeading={keepsHeading}
            onClear={clearRecent}
            onPick={pick}
            textsOf={textsOf}
          />
        )}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', marginBottom: normalize(14), minHeight: normalize(24), paddingRight: normalize(50) },
  belowClose: { marginTop: normalize(28) },
  spinner: { alignItems: 'center', width: 44 },
  rows: { marginTop: normalize(8) },
  note: { color: colorPalette.black[500], paddingHorizontal: normalize(8), paddingVertical: normalize(12) },
})
