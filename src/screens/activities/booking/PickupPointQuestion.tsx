import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { ActivityLogistics, ActivityQuestionAnswer } from '@/services/records/activities'
import { Input, RadioButton } from '@/ui'
import { Dropdown, type DropdownProps } from '@/ui/fields/Dropdown'
import { normalize } from '@/ui/theme'

import { formatLabel } from './ActivityTravelerQuestionsForm'
import type { ActivityBookingQuestion, TransitMode } from './bookingQuestions'
import { LATER, MEET, type PickupChoice, pickupChoicesOf } from './pickup'

type Props = {
  question: ActivityBookingQuestion
  logistics?: ActivityLogistics
  transitMode?: TransitMode
  answer?: ActivityQuestionAnswer
  handlePickupChange: (answer: string, unit: string, additionalInfo?: { reference: string }) => void
}

const REFERENCE = 'LOCATION_REFERENCE'

/** Answers that need no point or address. */
const COMPLETE = [LATER, MEET]

const chosenBy = (choices: PickupChoice[], answer: string | undefined) =>
  choices.find(({ value, points }) => value === answer || points?.some(point => point.value === answer))

export const PickupPointQuestion = ({ question, logistics, transitMode, answer: given, handlePickupChange }: Props) => {
  const answer = given ?? { question: question.id }
  const choices = pickupChoicesOf(question, logistics, transitMode)
  const [picked, setPicked] = useState<string>()
  const only = choices.length === 1 ? choices[0] : undefined
  const chosen = only ?? choices.find(({ value }) => value === picked) ?? chosenBy(choices, answer.answer)
  const place = (chosen?.value === MEET ? answer.additionalInfo?.reference : answer.answer) ?? ''
  const typed = answer.unit === 'FREETEXT' ? place : ''

  const choose = ({ value }: PickupChoice) => {
    setPicked(value)
    handlePickupChange(COMPLETE.includes(value) ? value : '', REFERENCE)
  }
  // A single choice is marked without a press.
  const unsaved = only && COMPLETE.includes(only.value) && only.value !== answer.answer ? only.value : undefined
  const store = useEffectEvent((value: string) => handlePickupChange(value, REFERENCE))
  useEffect(() => {
    if (unsaved) store(unsaved)
  }, [unsaved])

  const choosePoint = (reference: string) => {
    if (chosen?.value === MEET) handlePickupChange(MEET, REFERENCE, { reference })
    else handlePickupChange(reference, REFERENCE)
  }

  return (
    <View role={transitMode ? undefined : 'radiogroup'} style={styles.choices}>
      {choices.map(choice => {
        const isChosen = choice.value === chosen?.value
        return (
          <View key={choice.value} style={styles.choice}>
            {transitMode ? null : (
              <RadioButton checked={isChosen} label={choice.label} onPress={() => choose(choice)} />
            )}
            {isChosen && choice.points ? (
              <DropdownKeyboard
                headerName={formatLabel(question.id)}
                numberOfLines={3}
                onChange={choosePoint}
                options={choice.points}
                placeholderText="Select Pickup Point"
                searchPlaceholder="Search pickup points..."
                sheetHeight="75%"
                showSearch
                value={place}
              />
            ) : null}
            {isChosen && choice.isTyped ? (
              <Input
                onChange={text => handlePickupChange(text, 'FREETEXT')}
                placeholder={question.hint ?? question.label}
                value={typed}
              />
            ) : null}
          </View>
        )
      })}
    </View>
  )
}

/** Applies the marked option only when "Done" is pressed. */
export const DropdownKeyboard = ({ onChange, ...field }: DropdownProps<string>) => (
  <Dropdown {...field} onDone={onChange} />
)

const styles = StyleSheet.create({ choices: { gap: normalize(12) }, choice: { gap: normalize(8) } })
