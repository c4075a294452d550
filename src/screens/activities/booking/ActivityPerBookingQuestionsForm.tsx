import { useEffect, useEffectEvent } from 'react'

import { type AskedFor, checkFormValidation, formOf } from './askedQuestions'
import { BookingQuestion } from './BookingQuestion'
import { Section } from './Section'
import { TransferModeQuestion } from './TransferModeQuestion'
import type { AnswerPickers } from './useAnswerPickers'

type Props = { asked: AskedFor; pickers: AnswerPickers; onFormValidation: (isAnswered: boolean) => void }

/** What the supplier asks once for the whole booking. */
export const ActivityPerBookingQuestionsForm = ({ asked, pickers, onFormValidation }: Props) => {
  const { transfers, others } = formOf(asked)
  const { logistics } = asked
  const isAnswered = checkFormValidation(asked)
  const report = useEffectEvent(onFormValidation)
  useEffect(() => report(isAnswered), [isAnswered])

  return (
    <>
      {transfers.map(transfer => (
        <TransferModeQuestion key={transfer.direction} logistics={logistics} pickers={pickers} transfer={transfer} />
      ))}
      {others.length ? (
        <Section>
          {others.map(question => (
            <BookingQuestion key={question.id} logistics={logistics} pickers={pickers} question={question} />
          ))}
        </Section>
      ) : null}
    </>
  )
}
