import type {
  ActivityLocation,
  ActivityLogistics,
  ActivityProductDetail,
  ActivityQuestionAnswer,
} from '@/services/records/activities'
import type { ActivityBookingRequest } from '@/services/records/bookings'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'
import { formatActivityTravelers } from '@/services/utils/travellers'

import { centerOf, directionsTo, type KnownPlace, placeText } from '../places'
import { answerTo } from './askedQuestions'
import { ActivityBookingQuestions } from './bookingQuestions'
import { ActivityLanguageCode } from './languages'
import { LATER, MEET } from './pickup'
import { startTimeText } from './tickets'

/** The parts of an activity booking that are shown; each may be absent. */
export type BookedActivity = {
  Amount?: number
  BookingRequest?: Partial<ActivityBookingRequest>
  BookingEntityInfo?: Partial<ActivityProductDetail>
}

const guideText = (language: string | undefined) => {
  const name = ActivityLanguageCode[language ?? '']
  return name ? [`${name} - Tour guide`] : []
}

/** Live guides of the booked option, without audio and written guides. */
const guidesOf = ({ BookingRequest, BookingEntityInfo }: BookedActivity) => {
  const code = BookingRequest?.selectedProductOption?.productOptionCode
  const option = code && BookingEntityInfo?.productOptions?.find(({ productOptionCode }) => productOptionCode === code)
  return option ? option.languageGuides.filter(({ type }) => type === 'GUIDE') : []
}

const ticketGuides = (booking: BookedActivity) => {
  const chosen = booking.BookingRequest?.selectedLanguageGuide?.language
  return guidesOf(booking)
    .filter(({ language }) => !chosen || language === chosen)
    .flatMap(({ language }) => guideText(language))
    .join(', ')
}

export const bookedGuide = (booking: BookedActivity) => {
  const { language } = booking.BookingRequest?.selectedLanguageGuide ?? guidesOf(booking)[0] ?? {}
  return guideText(language)[0] ?? ''
}

/** "Sat, Jun 1 2024 at 9:30 AM" */
export const dayAndTimeOf = ({ selectedActivityDate, selectedProductOption }: Partial<ActivityBookingRequest>) => {
  const day = formatCalendarDate(selectedActivityDate, 'EEE, MMM d yyyy')
  const time = startTimeText(selectedProductOption?.startTime)
  return day && time ? `${day} at ${time}` : day
}

export const ticketSummary = (booking: BookedActivity) => {
  const { BookingRequest: request = {}, BookingEntityInfo: product = {} } = booking
  const { title, ticketInfo, supplier, cancellationPolicy } = product
  return {
    title,
    travelerInfo: formatActivityTravelers(request.travelers ?? {}),
    dayAndTime: dayAndTimeOf(request),
    languageGuide: ticketGuides(booking),
    digitalTicket: ticketInfo?.ticketTypes.includes('MOBILE_ONLY') ? 'Digital ticket' : undefined,
    supplierName: supplier?.name || 'a business',
    isOwnPolicy: cancellationPolicy?.type === 'CUSTOM',
    cancellationPolicyDescription: cancellationPolicy?.description ?? '',
  }
}

export type TicketSummary = ReturnType<typeof ticketSummary>

const SHOWN_PARTS = [
  'street_number',
  'route',
  'neighborhood',
  'locality',
  'administrative_area_level_1',
  'country',
  'postal_code',
]

const fullAddressOf = ({ provider, address }: ActivityLocation) => {
  if (provider !== 'TRIPADVISOR') {
    return address
      .filter(({ types }) => types.some(type => SHOWN_PARTS.includes(type)))
      .map(({ short_name }) => short_name)
      .join(', ')
  }
  const { street, administrativeArea, state, country, postcode } = address
  const parts = [street, administrativeArea, state, country, postcode]
  // Absent parts stay as empty places between the commas.
  return parts.some(Boolean) ? parts.join(', ') : ''
}

const TRANSFER_MODES = ['TRANSFER_ARRIVAL_MODE', 'TRANSFER_DEPARTURE_MODE']

type MeetingPlace = { fullAddress: string; name?: string; center?: { lat: number; lng: number } }

/** The place of the pick-up answer; without a pick-up question the product's start point. */
export const meetingPlaceOf = (
  answers: ActivityQuestionAnswer[] | undefined,
  logistics: ActivityLogistics | undefined,
): MeetingPlace | undefined => {
  const given = answerTo(answers, 'PICKUP_POINT')
  if (!given) {
    const [start] = logistics?.start ?? []
    // Transfers by rail and to the departure have no pick-up question, but don't begin at the start point.
    if (!start || answers?.some(({ question }) => TRANSFER_MODES.includes(question))) return undefined
    const { description, location } = start
    return { fullAddress: description || placeText(location), name: location.name, center: centerOf(location) }
  }
  const { answer, unit, additionalInfo } = given
  if (!answer || answer === LATER) return undefined
  if (unit === 'FREETEXT') return { fullAddress: answer }
  const isMeeting = answer === MEET
  const reference = isMeeting ? additionalInfo?.reference : answer
  const points = (isMeeting ? logistics?.start : logistics?.travelerPickup?.locations) ?? []
  const place = points.find(({ location }) => location.reference === reference)?.location as
    | ActivityLocation
    | undefined
  return place && reference
    ? { fullAddress: fullAddressOf(place), name: place.name, center: centerOf(place) }
    : undefined
}

const placeOf = (
  { answer, unit, additionalInfo }: ActivityQuestionAnswer,
  logistics: ActivityLogistics | undefined,
) => {
  if (unit !== 'LOCATION_REFERENCE') return undefined
  const reference = additionalInfo?.reference ?? answer
  const points: { location?: KnownPlace }[] = [
    ...(logistics?.start ?? []),
    ...(logistics?.end ?? []),
    ...((logistics?.travelerPickup?.locations ?? []) as { location?: KnownPlace }[]),
  ]
  return points.find(({ location }) => location && placeText(location) && location.reference === reference)?.location
}

const answerText = ({ question, answer = '' }: ActivityQuestionAnswer) => {
  if (answer === 'OTHER') return 'I will decide later'
  return (
    (question.includes('TIME') && /^\d+:\d+$/.test(answer) && convertTimeStringTo12HourFormat(`${answer}:00`)) || answer
  )
}

export const readAnswer = (given: ActivityQuestionAnswer, logistics: ActivityLogistics | undefined) => {
  const place = placeOf(given, logistics)
  return {
    label: ActivityBookingQuestions.find(({ id }) => id === given.question)?.label ?? 'Unknown Question',
    text: place ? placeText(place) : answerText(given),
    center: directionsTo(place),
  }
}
