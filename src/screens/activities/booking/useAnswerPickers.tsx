import { addYears, format } from 'date-fns'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { hasLargeHeight } from '@/services/utils/device'
import { BottomSheetModal, Button } from '@/ui'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { TimePickerSheet } from '@/ui/datePicker/TimePickerSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

type Question = { label: string; onPick: (answer: string) => void }

export type AnswerPickers = {
  /** `onPick` is called each time the wheel settles while the sheet is open. */
  openDatePicker: (question: Question) => void
  openTimePicker: (question: Question) => void
}

const YEARS_AHEAD = 30

/** The date sheet and the time sheet, which all booking questions share. */
export const useAnswerPickers = () => {
  const { bottom } = useSafeAreaInsets()
  const dateSheet = useRef<SheetRef>(null)
  const timeSheet = useRef<SheetRef>(null)
  const [dateQuestion, setDateQuestion] = useState<Question>()
  const [timeQuestion, setTimeQuestion] = useState<Question>()
  const [day, setDay] = useState(() => new Date())

  /** The wheel can settle after its sheet has closed; that must not change an answer. */
  const resetCurrentTraveler = () => setDateQuestion(undefined)

  const pickers: AnswerPickers = {
    openDatePicker: question => {
      setDateQuestion(question)
      dateSheet.current?.present()
    },
    openTimePicker: question => {
      setTimeQuestion(question)
      timeSheet.current?.present()
    },
  }

  const sheets = (
    <>
      <BottomSheetModal
        accessibilityLabel={dateQuestion?.label}
        closeLeft
        enableContentPanningGesture={false}
        onChange={index => {
          if (index < 0) resetCurrentTraveler()
        }}
        ref={dateSheet}
        withCloseButton
      >
        <View style={[styles.sheet, { paddingBottom: bottom + normalize(12) }]}>
          <InlineDatePicker
            maximumDate={addYears(new Date(), YEARS_AHEAD)}
            onChange={picked => {
              setDay(picked)
              dateQuestion?.onPick(format(picked, 'MM/dd/yyyy'))
            }}
            value={day}
          />
          <Button fullWidth onPress={() => dateSheet.current?.close()} text="Done" />
        </View>
      </BottomSheetModal>
      <TimePickerSheet
        onTimeSelection={time => timeQuestion?.onPick(format(time, 'HH:mm'))}
        ref={timeSheet}
        snapPoints={[hasLargeHeight ? '50%' : '55%']}
        title={timeQuestion?.label ?? 'Pick-up'}
      />
    </>
  )
  return { pickers, sheets }
}

const styles = StyleSheet.create({
  // The close glyph lies above the wheel.
  sheet: { gap: normalize(12), paddingHorizontal: normalize(16), paddingTop: normalize(30) },
})
