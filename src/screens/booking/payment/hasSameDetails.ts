import type { BookingEnvelope } from '@/services/records/bookings'

/** What users enter before their booking is created. A stay's guests and a car's driver are sent later. */
const detailsOf = ({ BookingType, BookingRequest: request }: BookingEnvelope) => {
  switch (BookingType) {
    case 'HOTEL':
      return {}
    case 'FLIGHT': {
      const { passengers, contactDetails } = request
      return { passengers, contactDetails }
    }
    case 'CAR_RENTAL':
      return { extras: request.carBookingRequest.SpecialRequests }
    case 'ACTIVITY': {
      const { bookerInfo, perBookingQuestions, specialRequirement, selectedLanguageGuide } = request
      return { bookerInfo, perBookingQuestions, specialRequirement, language: selectedLanguageGuide?.language }
    }
  }
}

/** Sorted, since answers are stored in the order of their last change. Empty parts are left out. */
const textOf = (value: unknown): string => {
  if (!value || typeof value !== 'object') return value ? JSON.stringify(value) : ''
  const parts = Object.entries(value).flatMap(([name, part]) => {
    const text = textOf(part)
    return text ? (Array.isArray(value) ? text : `${name}:${text}`) : []
  })
  return parts.length ? `{${parts.sort().join()}}` : ''
}

/** Compares the details of two bookings of the same offer. */
export const hasSameDetails = (one: BookingEnvelope, other: BookingEnvelope) =>
  textOf(detailsOf(one)) === textOf(detailsOf(other))
