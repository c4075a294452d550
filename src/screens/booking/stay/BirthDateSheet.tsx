import { subYears } from 'date-fns'
import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { dayText, readDay } from '@/services/utils/dates'
import { Button, Text } from '@/ui'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { type Guest, isChild } from './guests'

type PickerProps = {
  guest: Guest
  /** Called with the chosen day as "yyyy-MM-dd". */
  onConfirm: (birthDate: string) => void
  onCancel: () => void
}

type Props = Partial<Pick<PickerProps, 'guest'>> & Omit<PickerProps, 'guest'> & { ref: Ref<SheetRef> }

/** Asks for a guest's birthday. */
export const BirthDateSheet = ({ guest, ref, ...answers }: Props) => (
  <BottomSheetModal accessibilityLabel="Birthday" enableContentPanningGesture={false} ref={ref}>
    {guest ? <Picker guest={guest} {...answers} /> : null}
  </BottomSheetModal>
)

const Picker = ({ guest, onConfirm, onCancel }: PickerProps) => {
  const { bottom } = useSafeAreaInsets()
  const today = new Date()
  const date18YearsAgo = subYears(today, 18)
  const latest = isChild(guest) ? today : date18YearsAgo
  const [day, setDay] = useState(() => (guest.BirthDate ? readDay(guest.BirthDate) : latest))

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + normalize(12) }]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Birthday
      </Text>
      <InlineDatePicker
        maximumDate={latest}
        minimumDate={isChild(guest) ? date18YearsAgo : undefined}
        onChange={setDay}
        value={day}
      />
      <View>
        <Button fullWidth onPress={() => onConfirm(dayText(day))} text="Confirm" />
        <Button fullWidth onPress={onCancel} text="Cancel" type="tertiary" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: normalize(12), paddingHorizontal: normalize(16), paddingTop: normalize(12) },
})
