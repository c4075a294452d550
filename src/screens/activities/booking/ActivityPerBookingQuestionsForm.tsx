import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { normalize } from '@/ui/theme'

import { type AskedFor, formOf } from './askedQuestions'
import { BookingQuestion } from './BookingQuestion'
import { TransferModeQuestion } from './TransferModeQuestion'
import type { AnswerPickers } from './useAnswerPickers'

/** What the supplier asks once for the whole booking. */
export const ActivityPerBookingQuestionsForm = ({ asked, pickers }: { asked: AskedFor; pickers: AnswerPickers }) => {
  const { transfers, others } = formOf(asked)
  const { logistics } = asked
  return (
    <>
      {transfers.map(transfer => (
        <TransferModeQuestion key={transfer.direction} logistics={logistics} pickers={pickers} transfer={transfer} />
      ))}
      {others.length ? (
        <View style={[checkoutStyles.section, styles.others]}>
          {others.map(question => (
            <BookingQuestion key={question.id} logistics={logistics} pickers={pickers} question={question} />
          ))}
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({ others: { gap: normalize(14) } })
