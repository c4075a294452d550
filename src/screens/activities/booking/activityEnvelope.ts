import type { ActivityBookableItem, ActivityLanguageGuide, ActivityProductDetail } from '@/services/records/activities'
import type { ActivityBookingRequest, BookingEnvelope } from '@/services/records/bookings'
import type { ActivityEntity } from '@/services/records/trips'
import type { RootState } from '@/services/store/store'
import { dayText } from '@/services/utils/dates'
import { CHANNEL, defaultPaymentConfiguration } from '@/services/utils/payments'

import { type AskedFor, answersToSend } from './askedQuestions'
import { paxMixOf } from './party'

type Order = {
  activity: ActivityProductDetail
  ticket: ActivityBookableItem
  guides: ActivityLanguageGuide[]
  LanguageCode: string
  asked: AskedFor
  state: RootState['activities']
  /** The plan item being booked. */
  planned?: ActivityEntity
}

export const activityEnvelope = (order: Order): BookingEnvelope => {
  const { activity, ticket, guides, LanguageCode, asked, state, planned } = order
  const { productCode } = activity
  const { bookerInfo2, travelers, specialRequirement, selectedActivityDate } = state
  const { recommendedRetailPrice } = ticket.totalPrice.price
  // An activity saved to a trip keeps the destination and dates of its own search.
  const { selectedDestination, searchRequest } = planned ?? state.selectedActivity
  const date = searchRequest ? { from: searchRequest.startDate, to: searchRequest.endDate } : state.date
  const BookingRequest: ActivityBookingRequest = {
    productCode,
    currency: 'USD',
    paxMix: paxMixOf(travelers),
    selectedProductOption: { ...ticket, ...(guides.length > 0 && { languageGuides: guides }) },
    selectedLanguageGuide: guides.find(({ language }) => language === LanguageCode) ?? guides[0],
    bookerInfo: bookerInfo2,
    date,
    travelers,
    destination: selectedDestination,
    specialRequirement: specialRequirement || 'NO',
    selectedActivityDate: dayText(selectedActivityDate),
    channel: CHANNEL,
    shopperLocale: defaultPaymentConfiguration.shopperLocale,
    ...(asked.questions.length > 0 && { perBookingQuestions: answersToSend(asked) }),
  }
  return {
    Amount: recommendedRetailPrice,
    Currency: 'USD',
    CountryCode: 'US',
    BookingType: 'ACTIVITY',
    BookingReferenceId: productCode,
    BookingRequest,
    BookingTravelers: bookerInfo2,
    BookingEntityId: productCode,
    BookingEntityInfo: activity,
  }
}
