/*
 * Shows the sort options for stays or cars as radios in a bottom sheet. The props decide which row
 * counts as current, while a local mark follows the keyboard until a row is picked. A pick looks
 * up the row, stores it for stays, reports it to the caller and dismisses the sheet.
 */
import { type Ref, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { useAppDispatch } from '@/services/store/hooks'
import { updateSortBy } from '@/services/store/staysSlice'
import { carSortByList, sortByList } from '@/services/utils/options'
import { BottomSheetModal, Text } from '@/ui'
import { OptionList } from '@/ui/fields/OptionList'
import { Icon } from '@/ui/icon'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { normalize } from '@/ui/theme'

type Props = {
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  /** The current order; both "" for none. */
  sortBy: string
  order: string
  /** Called with the sheet's snap index, −1 when closed. */
  onChange?: (index: number) => void
  /** Both arguments are absent for "Recommended" cars. */
  onSortChange?: (sortBy?: string, order?: string) => void
  /** Lists the options for cars instead of stays. */
  isCarScreen?: boolean
  closeSheet: () => void
}

export const SortBySheet = ({
  ref,
  snapPoints,
  sortBy,
  order,
  onChange,
  onSortChange,
  isCarScreen = false,
  closeSheet,
}: Props) => {
  const dispatch = useAppDispatch()
  const sheet = useForwardedSheetRef(ref)
  const rows = isCarScreen ? carSortByList : sortByList
  // Both fields must match, so "price" with "asc" finds a different row than "price" with "desc".
  // Without a match, as with two empty strings for cars, the first row counts as current.
  const current = (rows.find(row => row.sortBy === sortBy && row.order === order) ?? rows[0])?.id
  const [marked, setMarked] = useState(current)
  // The state only takes its initial value from the props, so a sort order changed from outside
  // has to be copied in here.
  useEffect(() => setMarked(current), [current])

  // Option values are strings while row ids are numbers, hence the conversion: "2" finds the row
  // with id 2. An unknown value ends here, with the sheet still open.
  const choose = (value: string) => {
    const row = rows.find(({ id }) => id === Number(value))
    if (!row) return
    const { id, sortBy: field = '', order: direction = '' } = row
    // Only stays keep their sort order in the store, with missing fields written as empty strings.
    // The callback below gets the row's own fields instead, so there they stay undefined.
    if (!isCarScreen) dispatch(updateSortBy({ id, sortBy: field, order: direction }))
    onSortChange?.(row.sortBy, row.order)
    sheet.current?.dismiss()
  }

  return (
    <BottomSheetModal
      accessibilityLabel="Sort by"
      onChange={index => {
        // Resets a row that was marked with the arrow keys but not chosen.
        if (index < 0) setMarked(current)
        // The caller hears of each index, including the closing one, after the mark has been
        // reset.
        onChange?.(index)
      }}
      ref={sheet}
      snapPoints={snapPoints}
    >
      <View style={styles.content}>
        <View style={styles.close}>
          <Icon accessibilityLabel="Close" name="Close" onPress={closeSheet} size={normalize(18)} />
        </View>
        <Text h5 role="heading" style={styles.title}>
          Sort by
        </Text>
        <OptionList
          autoFocus
          isLast
          label="Sort by"
          onChange={value => setMarked(Number(value))}
          onPick={choose}
          options={rows.map(({ id, name }) => ({ label: name, value: String(id) }))}
          value={String(marked)}
          withRadios
        />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: normalize(16) },
  close: { left: normalize(14), position: 'absolute', top: normalize(12), zIndex: 1 },
  title: { fontWeight: '700', marginBottom: normalize(24), marginTop: normalize(12), textAlign: 'center' },
})
