import { StyleSheet, View } from 'react-native'

import { RequiredField } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { updateActivityBookerInfo2 } from '@/services/store/activitiesSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { convertToCamelCase } from '@/services/utils/texts'
import { Dropdown, Input } from '@/ui'
import { normalize } from '@/ui/theme'

import { answerTo } from './askedQuestions'
import type { ActivityBookingQuestion } from './bookingQuestions'
import type { AnswerPickers } from './useAnswerPickers'

type Props = Pick<AnswerPickers, 'openDatePicker'> & {
  bookingQuestions: ActivityBookingQuestion[]
  bookerInfo: Partial<ActivityTraveler>
  /** Index of the traveller, from 0. */
  id: number
}

/** "HEIGHT" → "Height" */
export const formatLabel = (id: string) => convertToCamelCase(id.replaceAll('_', ' '))

export const ActivityTravelerQuestionsForm = ({ bookingQuestions, bookerInfo, id, openDatePicker }: Props) => {
  const dispatch = useAppDispatch()

  const store = (question: string, answer: string, unit?: string) => {
    const data = { AdditionalInfo: [{ question, answer, ...(unit && { unit }) }] }
    dispatch(updateActivityBookerInfo2({ key: id, data }))
  }

  return (
    <View style={styles.form}>
      {bookingQuestions.map(({ id: question, label, type, units }) => {
        const { answer = '', unit } = answerTo(bookerInfo.AdditionalInfo, question) ?? {}
        const isDate = type === 'DATE'
        const askDay = () => openDatePicker({ label, onPick: day => store(question, day) })
        return (
          <RequiredField key={question} label={label}>
            <View style={styles.row}>
              <View style={styles.field}>
                <Input
                  editable={!isDate}
                  onChange={text => store(question, text, unit)}
                  onInputPress={isDate ? askDay : undefined}
                  placeholder={label}
                  value={answer}
                />
              </View>
              {units ? (
                <View style={styles.unit}>
                  <Dropdown
                    headerName={formatLabel(question)}
                    onChange={chosen => store(question, answer, chosen)}
                    onDone={chosen => store(question, answer, chosen)}
                    options={units.map(name => ({ label: name, value: name }))}
                    placeholderText={formatLabel(question)}
                    value={unit}
                  />
                </View>
              ) : null}
            </View>
          </RequiredField>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14) },
  row: { flexDirection: 'row', gap: normalize(10) },
  field: { flex: 1 },
  unit: { minWidth: 110 },
})
