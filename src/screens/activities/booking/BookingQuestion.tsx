import { RequiredField } from '@/screens/booking'
import type { ActivityLogistics, ActivityQuestionAnswer } from '@/services/records/activities'
import { updateActivityPerBookingQuestions } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { Input } from '@/ui'

import { answerTo } from './askedQuestions'
import type { ActivityBookingQuestion, TransferMode } from './bookingQuestions'
import { PickupPointQuestion } from './PickupPointQuestion'
import { transitModeOf } from './pickup'
import type { AnswerPickers } from './useAnswerPickers'

type BookingQuestionProps = {
  question: ActivityBookingQuestion
  logistics?: ActivityLogistics
  /** The chosen transfer mode; absent for questions outside the transfer blocks. */
  arrivalMode?: TransferMode
  pickers: AnswerPickers
}

export const BookingQuestion = ({ question, logistics, arrivalMode, pickers }: BookingQuestionProps) => {
  const dispatch = useAppDispatch()
  const { id, label, type } = question
  const given = useAppSelector(({ activities }) => answerTo(activities.perBookingQuestions, id))
  const answer = given?.answer ?? ''

  const handleInputChange = (
    text: string,
    unit?: string,
    additionalInfo?: ActivityQuestionAnswer['additionalInfo'],
  ) => {
    const next = { question: id, answer: text, ...(unit && { unit }), ...(additionalInfo && { additionalInfo }) }
    dispatch(updateActivityPerBookingQuestions({ data: [next] }))
  }

  const openPicker = {
    TIME: () => pickers.openTimePicker({ label, onPick: handleInputChange }),
    DATE: () => pickers.openDatePicker({ label, onPick: handleInputChange }),
  }
  const open = type === 'TIME' || type === 'DATE' ? openPicker[type] : undefined

  return (
    <RequiredField label={label}>
      {type === 'LOCATION_REF_OR_FREE_TEXT' ? (
        <PickupPointQuestion
          answer={given}
          handlePickupChange={handleInputChange}
          logistics={logistics}
          question={question}
          transitMode={transitModeOf(question, arrivalMode)}
        />
      ) : (
        <Input
          editable={!open}
          onChange={text => handleInputChange(text)}
          onInputPress={open}
          placeholder={label}
          value={answer}
        />
      )}
    </RequiredField>
  )
}
