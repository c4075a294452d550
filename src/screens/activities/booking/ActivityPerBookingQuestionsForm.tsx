import { type AskedFor, formOf } from './askedQuestions'
import { BookingQuestion } from './BookingQuestion'
import { Section } from './Section'
import { TransferModeQuestion } from './TransferModeQuestion'
import type { AnswerPickers } from './useAnswerPickers'

type Props = {
  asked: AskedFor
  pickers: AnswerPickers
}

export const ActivityPerBookingQuestionsForm = ({ asked, pickers }: Props) => {
  const { transfers, others } = formOf(asked)
  const { logistics } = asked

  return (
    <>
      {transfers.map(transfer => (
        <TransferModeQuestion pickers={pickers} key={transfer.direction} logistics={logistics} transfer={transfer} />
      ))}
      {others.length ? (
        <Section>
          {others.map(question => (
            <BookingQuestion pickers={pickers} key={question.id} logistics={logistics} question={question} />
          ))}
        </Section>
      ) : null}
    </>
  )
}
