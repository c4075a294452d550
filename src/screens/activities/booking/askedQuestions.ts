import type { ActivityLogistics, ActivityQuestionAnswer } from '@/services/records/activities'

import {
  type ActivityBookingQuestion,
  ActivityBookingQuestions,
  ActivityPerBookingQuestionSortOrder,
  ActivityTransferApplicableModes,
  ActivityTransferArrivalQuestions,
  ActivityTransferDepartureQuestions,
  RequiredArrivalQuestions,
  RequiredDepartureQuestions,
  type TransferMode,
} from './bookingQuestions'
import { LATER, pickupChoicesOf, transitModeOf } from './pickup'

type Direction = keyof typeof ActivityTransferApplicableModes

export type AskedFor = {
  questions: ActivityBookingQuestion[]
  answers?: ActivityQuestionAnswer[]
  logistics?: ActivityLogistics
  /** Without it no transfer mode is offered. */
  pickupIncluded: boolean
}

// Collected by the traveller forms and the special requirements field.
const ASKED_ELSEWHERE = ['FULL_NAMES_FIRST', 'FULL_NAMES_LAST', 'SPECIAL_REQUIREMENTS', 'AGEBAND']

const rankOf = ({ id }: ActivityBookingQuestion) => ActivityPerBookingQuestionSortOrder.indexOf(id)

export const questionsOf = (ids: string[] = []) => {
  const asked = ids
    .filter(id => !ASKED_ELSEWHERE.includes(id))
    .flatMap(id => ActivityBookingQuestions.find(question => question.id === id) ?? [])
  return {
    perTraveler: asked.filter(({ group, required }) => group === 'PER_TRAVELER' && required === 'MANDATORY'),
    perBooking: asked.filter(({ group }) => group === 'PER_BOOKING').sort((one, other) => rankOf(one) - rankOf(other)),
  }
}

export const answerTo = (answers: ActivityQuestionAnswer[] | undefined, id: string) =>
  answers?.find(({ question }) => question === id)

const isGiven = (answers: ActivityQuestionAnswer[] | undefined, id: string) => Boolean(answerTo(answers, id)?.answer)

const directions = {
  ARRIVAL: {
    title: 'Arrival Details',
    modeQuestion: 'TRANSFER_ARRIVAL_MODE',
    required: RequiredArrivalQuestions,
    /** A mode is offered if the product asks one of its questions. */
    offeredFor: {
      AIR: ['TRANSFER_AIR_ARRIVAL_AIRLINE', 'TRANSFER_AIR_ARRIVAL_FLIGHT_NO'],
      SEA: ['TRANSFER_PORT_ARRIVAL_TIME', 'TRANSFER_PORT_CRUISE_SHIP'],
      RAIL: ['TRANSFER_RAIL_ARRIVAL_LINE', 'TRANSFER_RAIL_ARRIVAL_STATION'],
    },
  },
  DEPARTURE: {
    title: 'Departure Details',
    modeQuestion: 'TRANSFER_DEPARTURE_MODE',
    required: RequiredDepartureQuestions,
    offeredFor: {
      AIR: ['TRANSFER_AIR_DEPARTURE_AIRLINE', 'TRANSFER_AIR_DEPARTURE_FLIGHT_NO'],
      SEA: ['TRANSFER_PORT_DEPARTURE_TIME', 'TRANSFER_PORT_CRUISE_SHIP'],
      RAIL: ['TRANSFER_RAIL_DEPARTURE_LINE', 'TRANSFER_RAIL_DEPARTURE_STATION'],
    },
  },
}

const has = (questions: ActivityBookingQuestion[], id: string) => questions.some(question => question.id === id)

const canDecideLater = (logistics: ActivityLogistics | undefined) => {
  const { allowCustomTravelerPickup = false, locations = [] } = logistics?.travelerPickup ?? {}
  return (
    allowCustomTravelerPickup &&
    locations.some(({ pickupType }) => ['HOTEL', 'LOCATION', 'OTHER'].includes(pickupType)) &&
    locations.some(({ pickupType, location }) => pickupType === 'OTHER' && location.reference === LATER)
  )
}

/** A location question without any choice has no field, so it must not block the booking. */
const hasField = (question: ActivityBookingQuestion, logistics?: ActivityLogistics, mode?: TransferMode) =>
  question.type !== 'LOCATION_REF_OR_FREE_TEXT' ||
  pickupChoicesOf(question, logistics, transitModeOf(question, mode)).length > 0

const SHIP = 'TRANSFER_PORT_CRUISE_SHIP'

/** Splits the questions into the arrival block, the departure block and the others. */
export const formOf = ({ questions, answers, logistics, pickupIncluded }: AskedFor) => {
  const isAsked = (direction: Direction) => has(questions, directions[direction].modeQuestion)
  const modeOf = (direction: Direction) =>
    (answerTo(answers, directions[direction].modeQuestion)?.answer || undefined) as TransferMode | undefined
  const belongsTo = ({ id }: ActivityBookingQuestion): Direction | undefined => {
    if (isAsked('ARRIVAL') && ActivityTransferArrivalQuestions.includes(id)) return 'ARRIVAL'
    return isAsked('DEPARTURE') && ActivityTransferDepartureQuestions.includes(id) ? 'DEPARTURE' : undefined
  }

  const transfers = (['ARRIVAL', 'DEPARTURE'] as const)
    .filter(direction => pickupIncluded && isAsked(direction))
    .map(direction => {
      const { title, modeQuestion, required, offeredFor } = directions[direction]
      const group = questions.filter(question => belongsTo(question) === direction)
      const transitModes = (['AIR', 'SEA', 'RAIL'] as const).filter(name => offeredFor[name].some(id => has(group, id)))
      const modes = [...transitModes, ...(canDecideLater(logistics) ? (['OTHER'] as const) : [])]
      const mode = modes.find(one => one === modeOf(direction))
      // Both directions share the ship question: departure shows it unless arrival does.
      const isShipHere = direction === 'DEPARTURE' && modeOf('ARRIVAL') !== 'SEA'
      const shown =
        mode && mode !== 'OTHER'
          ? questions
              .filter(question => group.includes(question) || (isShipHere && question.id === SHIP))
              .filter(question => required[mode].includes(question.id) && hasField(question, logistics, mode))
          : []
      return {
        direction,
        title,
        modeQuestion,
        mode,
        modes: modes.map(one => ActivityTransferApplicableModes[direction][one]),
        shown,
        asksPickupPoint: has(group, 'PICKUP_POINT'),
      }
    })
    .filter(({ modes }) => modes.length > 0)
  const others = questions.filter(question => !belongsTo(question) && hasField(question, logistics))
  return { transfers, others }
}

export type Transfer = ReturnType<typeof formOf>['transfers'][number]

const idsIn = ({ transfers, others }: ReturnType<typeof formOf>) => [
  ...transfers.flatMap(({ modeQuestion, shown }) => [modeQuestion, ...shown.map(({ id }) => id)]),
  ...others.map(({ id }) => id),
]

export const openQuestionOf = (asked: AskedFor) => {
  const id = idsIn(formOf(asked)).find(one => !isGiven(asked.answers, one))
  return asked.questions.find(question => question.id === id)
}

/** Answers to the questions on the form; others can be left over from another ticket. */
export const answersToSend = (asked: AskedFor) => {
  const form = formOf(asked)
  // The mode "OTHER" stores a pick-up answer without showing its question.
  const isLater = form.transfers.some(({ mode }) => mode === 'OTHER')
  const ids = [...idsIn(form), ...(isLater ? ['PICKUP_POINT'] : [])]
  return (asked.answers ?? []).filter(({ question, answer }) => answer && ids.includes(question))
}

/** The answers to store when the transfer mode changes: those of the previous mode are cleared. */
export const modeChange = (
  { direction, modeQuestion, mode: before, asksPickupPoint }: Transfer,
  mode: TransferMode,
  answers: ActivityQuestionAnswer[] | undefined,
): ActivityQuestionAnswer[] => {
  const other = directions[direction === 'ARRIVAL' ? 'DEPARTURE' : 'ARRIVAL']
  const otherMode = answerTo(answers, other.modeQuestion)?.answer as TransferMode | undefined
  const stillNeeded = otherMode ? other.required[otherMode] : []
  const isLater = mode === 'OTHER' && direction === 'ARRIVAL' && asksPickupPoint
  const cleared = (before ? directions[direction].required[before] : []).filter(
    id => !stillNeeded.includes(id) && !(isLater && id === 'PICKUP_POINT'),
  )
  return [
    { question: modeQuestion, answer: mode },
    ...cleared.map(question => ({ question })),
    ...(isLater ? [{ question: 'PICKUP_POINT', answer: LATER, unit: 'LOCATION_REFERENCE' }] : []),
  ]
}
