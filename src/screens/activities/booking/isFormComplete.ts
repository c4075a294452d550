import { isValidEmail } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { hasText } from '@/services/utils/texts'

import { type AskedFor, answerTo, openQuestionOf } from './askedQuestions'
import type { ActivityBookingQuestion } from './bookingQuestions'

const isTravelerComplete = (traveler: ActivityTraveler, questions: ActivityBookingQuestion[]) =>
  [traveler.GivenName, traveler.Surname, traveler.Phone, traveler.CountryRegion].every(hasText) &&
  isValidEmail(traveler.Email) &&
  questions.every(({ id, units }) => {
    const { answer, unit } = answerTo(traveler.AdditionalInfo, id) ?? {}
    return answer && (!units || unit)
  })

type Forms = {
  travelers: ActivityTraveler[]
  /** Per traveller. */
  questions: ActivityBookingQuestion[]
  asked: AskedFor
}

export const isFormComplete = ({ travelers, questions, asked }: Forms) =>
  travelers.every(traveler => isTravelerComplete(traveler, questions)) && !openQuestionOf(asked)
