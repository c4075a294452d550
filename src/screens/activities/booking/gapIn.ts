import { isValidEmail } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { hasText } from '@/services/utils/texts'

import { type AskedFor, answerTo, openQuestionOf } from './askedQuestions'
import type { ActivityBookingQuestion } from './bookingQuestions'

type ContactField = 'GivenName' | 'Surname' | 'Email' | 'Phone' | 'CountryRegion'

const contactQuestions: [field: ContactField, name: string, isAnswered: (answer: string) => boolean][] = [
  ['GivenName', 'first name', hasText],
  ['Surname', 'last name', hasText],
  ['Email', 'email address', isValidEmail],
  ['Phone', 'mobile number', hasText],
  ['CountryRegion', 'country', hasText],
]

/** "Arrival time" → "arrival time". Those that ask for a height or a weight say much besides. */
const nameOf = ({ id, label, type }: ActivityBookingQuestion) =>
  type === 'NUMBER_AND_UNIT' ? id.toLowerCase() : label.charAt(0).toLowerCase() + label.slice(1)

const gapOf = (traveler: ActivityTraveler, questions: ActivityBookingQuestion[]) => {
  const contact = contactQuestions.find(([field, , isAnswered]) => !isAnswered(traveler[field]))
  if (contact) return { field: contact[0], name: contact[1] }
  const open = questions.find(({ id, units }) => {
    const { answer, unit } = answerTo(traveler.AdditionalInfo, id) ?? {}
    return !answer || (units && !unit)
  })
  return open && { field: open.id, name: nameOf(open) }
}

export type Gap = {
  name: string
  /** The question's place on the page: its id, behind the traveller's place from 0 if each one is asked. */
  at: string
  traveler?: number
}

type Forms = {
  travelers: ActivityTraveler[]
  /** What each traveller is asked besides. */
  questions: ActivityBookingQuestion[]
  asked: AskedFor
}

/** The first thing that the supplier still has to know, in the order of the forms. */
export const gapIn = ({ travelers, questions, asked }: Forms): Gap | undefined => {
  for (const [traveler, one] of travelers.entries()) {
    const gap = gapOf(one, questions)
    if (gap) return { traveler, name: gap.name, at: `${traveler} ${gap.field}` }
  }
  const open = openQuestionOf(asked)
  return open && { name: nameOf(open), at: open.id }
}
