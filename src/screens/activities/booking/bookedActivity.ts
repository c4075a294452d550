import type {
  ActivityLocation,
  ActivityLogistics,
  ActivityProductDetail,
  ActivityQuestionAnswer,
} from '@/services/records/activities'
import type { ActivityBookingRequest } from '@/services/records/bookings'
import { convertTimeStringTo12HourFormat, formatCalendarDate } from '@/services/utils/dates'

import { centerOf, directionsTo, type KnownPlace, placeText } from '../places'
import { answerTo } from './askedQuestions'
import { ActivityBookingQuestions } from './bookingQuestions'
import { ActivityLanguageCode } from './languages'
import { LATER, MEET } from './pickup'
import { startTimeText } from './tickets'

type Request = Partial<ActivityBookingRequest>
type Product = Partial<ActivityProductDetail>

const guideText = (language: string | undefined) => {
  const name = ActivityLanguageCode[language ?? '']
  return name ? [`${name} - Tour guide`] : []
}

const guidesOf = ({ productOptions }: Product, { selectedProductOption }: Request) => {
  const code = selectedProductOption?.productOptionCode
  return (code && productOptions?.find(({ productOptionCode }) => productOptionCode === code)?.languageGuides) || []
}

/** In which languages the booked guide speaks; "" when nobody does. */
export const ticketGuides = (product: Product, request: Request) => {
  const chosen = request.selectedLanguageGuide?.language
  return guidesOf(product, request)
    .filter(({ type, language }) => type === 'GUIDE' && (!chosen || language === chosen))
    .flatMap(({ language }) => guideText(language))
    .join(', ')
}

/** The language that a booking was made for. */
export const bookedGuide = (product: Product, request: Request) => {
  const { selectedLanguageGuide: chosen } = request
  const first = guidesOf(product, request).find(({ type }) => type === 'GUIDE')
  return guideText(chosen ? chosen.language : first?.language)[0] ?? ''
}

/** "Sat, Jun 1 2024 at 9:30 AM" */
export const dayAndTime = ({ selectedActivityDate, selectedProductOption }: Request) => {
  const day = formatCalendarDate(selectedActivityDate, 'EEE, MMM d yyyy')
  const time = startTimeText(selectedProductOption?.startTime)
  return day && time ? `${day} at ${time}` : day
}

export const isDigital = ({ ticketInfo }: Product) => ticketInfo?.ticketTypes?.includes('MOBILE_ONLY') ?? false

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
  if (!address) return ''
  if (provider !== 'TRIPADVISOR') {
    return address
      .filter(({ types }) => types.some(type => SHOWN_PARTS.includes(type)))
      .map(({ short_name }) => short_name)
      .join(', ')
  }
  const { street, administrativeArea, state, country, postcode } = address
  return [street, administrativeArea, state, country, postcode].filter(Boolean).join(', ')
}

type MeetingPlace = { fullAddress: string; name?: string; center?: { lat: number; lng: number } }

/** Where the group is picked up, as it has answered. Who wasn't asked comes to the place where all activities start. */
export const meetingPlaceOf = (
  answers: ActivityQuestionAnswer[] | undefined,
  logistics: ActivityLogistics | undefined,
): MeetingPlace | undefined => {
  const { answer, unit, additionalInfo } = answerTo(answers, 'PICKUP_POINT') ?? {}
  if (answer === LATER) return { fullAddress: 'I will decide later' }
  if (!answer) {
    const [start] = logistics?.start ?? []
    return start && { fullAddress: start.description || placeText(start.location), name: start.location?.name, center: centerOf(start.location) }
  }
  if (unit === 'FREETEXT') return { fullAddress: answer }
  const isMeeting = answer === MEET
  const starts = logistics?.start ?? []
  const onlyStart = starts.length === 1 ? starts[0]?.location?.reference : undefined
  const wanted = isMeeting ? (additionalInfo?.reference ?? onlyStart) : answer
  const points = (isMeeting ? starts : logistics?.travelerPickup?.locations) ?? []
  const place = points.find(({ location }) => location?.reference === wanted)?.location as ActivityLocation | undefined
  return place && wanted ? { fullAddress: fullAddressOf(place), name: place.name, center: centerOf(place) } : undefined
}

/** The place that an answer stands for, wherever the product names it. */
const placeOf = ({ answer, unit, additionalInfo }: ActivityQuestionAnswer, logistics: ActivityLogistics | undefined) => {
  if (unit !== 'LOCATION_REFERENCE') return undefined
  const reference = additionalInfo?.reference ?? answer
  const points: { location?: KnownPlace }[] = [
    ...(logistics?.start ?? []),
    ...(logistics?.end ?? []),
    ...((logistics?.travelerPickup?.locations ?? []) as { location?: KnownPlace }[]),
  ]
  return points.find(({ location }) => location?.name && location.reference === reference)?.location
}

const answerText = ({ question, answer = '' }: ActivityQuestionAnswer) => {
  if (answer === 'OTHER') return 'I will decide later'
  return (question.includes('TIME') && /^\d+:\d+$/.test(answer) && convertTimeStringTo12HourFormat(`${answer}:00`)) || answer
}

/** An answer as people read it. */
export const readAnswer = (given: ActivityQuestionAnswer, logistics: ActivityLogistics | undefined) => {
  const place = placeOf(given, logistics)
  return {
    label: ActivityBookingQuestions.find(({ id }) => id === given.question)?.label ?? 'Unknown Question',
    text: place ? placeText(place) : answerText(given),
    center: directionsTo(place),
  }
}
