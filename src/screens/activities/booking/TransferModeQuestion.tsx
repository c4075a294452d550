import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import type { ActivityLogistics } from '@/services/records/activities'
import { updateActivityPerBookingQuestions } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { RadioButton } from '@/ui'
import { normalize } from '@/ui/theme'

import { modeChange, type Transfer } from './askedQuestions'
import { BookingQuestion } from './BookingQuestion'
import type { TransferMode } from './bookingQuestions'
import { Section } from './Section'
import type { AnswerPickers } from './useAnswerPickers'

type Props = {
  transfer: Transfer
  logistics?: ActivityLogistics
  pickers: AnswerPickers
}

export const TransferModeQuestion = ({ transfer, logistics, pickers }: Props) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const { title, modes, mode, shown } = transfer

  const handleModeChange = (next: TransferMode) => {
    const data = modeChange(transfer, next, store.getState().activities.perBookingQuestions)
    dispatch(updateActivityPerBookingQuestions({ data }))
  }
  const onlyMode = modes.length === 1 && !mode ? modes[0]?.value : undefined
  const takeOnly = useEffectEvent(handleModeChange)
  useEffect(() => {
    if (onlyMode) takeOnly(onlyMode)
  }, [onlyMode])

  return (
    <Section isRequired title={title}>
      <View aria-label={title} role="radiogroup" style={styles.modes}>
        {modes.map(({ label, value }) => (
          <View key={value} style={styles.mode}>
            <RadioButton checked={value === mode} label={label} onPress={() => handleModeChange(value)} />
            {value === mode && shown.length ? (
              <View style={styles.questions}>
                {shown.map(question => (
                  <BookingQuestion
                    pickers={pickers}
                    arrivalMode={mode}
                    key={question.id}
                    logistics={logistics}
                    question={question}
                  />
                ))}
              </View>
            ) : null}
          </View>
        ))}
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  modes: { gap: normalize(14) },
  mode: { gap: normalize(14) },
  // Aligned with the radio button's label.
  questions: { gap: normalize(14), paddingBottom: normalize(6), paddingLeft: normalize(30) },
})
