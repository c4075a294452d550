import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { dayText } from '@/services/utils/dates'
import { Button, Text } from '@/ui'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

type Props = {
  ref: Ref<SheetRef>
  /** Initial day of the picker. */
  start: Date
  latest: Date
  earliest?: Date
  /** Called with the chosen day as "yyyy-MM-dd". */
  onConfirm: (birthDate: string) => void
  onCancel: () => void
}

export const BirthDateSheet = ({ ref, ...question }: Props) => (
  <BottomSheetModal accessibilityLabel="Birthday" enableContentPanningGesture={false} ref={ref}>
    <Picker {...question} />
  </BottomSheetModal>
)

const Picker = ({ start, latest, earliest, onConfirm, onCancel }: Omit<Props, 'ref'>) => {
  const { bottom } = useSafeAreaInsets()
  const [day, setDay] = useState(start)

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + normalize(12) }]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Birthday
      </Text>
      <InlineDatePicker maximumDate={latest} minimumDate={earliest} onChange={setDay} value={day} />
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
