import { addYears, format, isBefore, parse, startOfToday, subYears } from 'date-fns'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { hasLargeHeight } from '@/services/utils/device'
import { BottomSheetModal, Button, Text } from '@/ui'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { TimePickerSheet } from '@/ui/datePicker/TimePickerSheet'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

type Question = { label: string; onPick: (answer: string) => void }
type DateQuestion = Question & {
  /** As people have answered so far. */
  answer?: string
  /** Asks for a birthday, not for a day to come. */
  isPast?: boolean
}

export type AnswerPickers = {
  /** Each day on which the wheel comes to rest is an answer, until the sheet closes. */
  openDatePicker: (question: DateQuestion) => void
  openTimePicker: (question: Question) => void
}

const YEARS_AHEAD = 30
const FULL_AGE = 18
const DAY_PATTERN = 'MM/dd/yyyy'

/** The two sheets that all questions for a day or a time share. */
export const useAnswerPickers = () => {
  const { bottom } = useSafeAreaInsets()
  const dateSheet = useRef<SheetRef>(null)
  const timeSheet = useRef<SheetRef>(null)
  const [dateQuestion, setDateQuestion] = useState<DateQuestion>()
  const [timeQuestion, setTimeQuestion] = useState<Question>()
  const [day, setDay] = useState(() => new Date())
  const [isAnswered, setAnswered] = useState(false)
  const today = new Date()

  /** The answer that stands, else the day picked last. Nobody who books was born today. */
  const firstDay = ({ answer, isPast }: DateQuestion) => {
    if (answer) return parse(answer, DAY_PATTERN, today)
    return isPast && !isBefore(day, startOfToday()) ? subYears(today, FULL_AGE) : day
  }

  /** What the wheel still does after its sheet has closed answers nobody's question. */
  const resetCurrentTraveler = () => setDateQuestion(undefined)

  const pickers: AnswerPickers = {
    openDatePicker: question => {
      setDateQuestion(question)
      setDay(firstDay(question))
      setAnswered(Boolean(question.answer))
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
          <Text h4 role="heading" style={styles.title}>
            {dateQuestion?.label}
          </Text>
          <InlineDatePicker
            maximumDate={dateQuestion?.isPast ? today : addYears(today, YEARS_AHEAD)}
            minimumDate={dateQuestion?.isPast ? undefined : today}
            onChange={picked => {
              setDay(picked)
              setAnswered(true)
              dateQuestion?.onPick(format(picked, DAY_PATTERN))
            }}
            value={day}
          />
          {/* A day that only stands there is no answer. */}
          <Button disabled={!isAnswered} fullWidth onPress={() => dateSheet.current?.close()} text="Done" />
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
  sheet: { gap: normalize(12), paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', textAlign: 'center' },
})
