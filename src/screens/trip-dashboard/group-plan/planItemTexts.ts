import carPicture from '@assets/pictures/CarBooked.webp'
import type { ImageSourcePropType } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { convertTimeStringTo12HourFormat, formatCalendarDate, getNumberOfNights } from '@/services/utils/dates'
import { offerOf } from '@/services/utils/offers'
import { formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'

import { dateRangeText } from '../shared/dateRangeText'

const SHORT = 'MMM dd'
const day = (text: string | null | undefined) => formatCalendarDate(text, SHORT)
const days = (from: string | null | undefined, to: string | null | undefined) =>
  [day(from), day(to)].filter(Boolean).join(' - ')

type RowTexts = { picture?: ImageSourcePropType | string; title: string; price: string; dates: string }

/** Texts of a checkout row that differ from the offer's own. */
const detailsOf = (item: TripPlanItem): Partial<RowTexts> & Pick<RowTexts, 'price'> => {
  switch (item.EntityType) {
    case 'activity':
      return { price: `From ${formatToDollar(item.EntityInfo.pricing.summary.fromPriceBeforeDiscount, true)}PP` }
    case 'car': {
      const { Price = 0, Total = 0 } = item.EntityInfo.Rates[0] ?? {}
      return {
        picture: carPicture,
        price: `${formatToDollar(Math.floor(Price), true)} - Total ${formatToDollar(Math.ceil(Total), true)}`,
      }
    }
    case 'flight': {
      const { pricingInfo, flightsOptions, searchRequest } = item.EntityInfo
      const flight = flightsOptions.legs[0]?.selectedFlights[0]
      const segments = flight?.legs ?? []
      const carrier = flight?.summary.firstFlight
      const routes = searchRequest.legs.map(leg => `${leg.departureLocation} > ${leg.arrivalLocation}`)
      const isOneWay = searchRequest.tripType === 'OneWay'
      const last = flightsOptions.legs.at(-1)?.selectedFlights[0]?.legs.at(-1)
      return {
        title: segments.length
          ? [routes.join(', '), carrier?.flightCarrierName || carrier?.flightCarrierCode].filter(Boolean).join('\n')
          : '',
        price: `${formatToDollar(pricingInfo.farePerPerson, true)} • ${segments[0]?.seatsAvailable ?? 0} seats left`,
        dates: days(segments[0]?.originDetails.date, isOneWay ? undefined : last?.destinationDetails.date),
      }
    }
    default: {
      const { LowestPackagePrice: total, searchRequest } = item.EntityInfo
      const nights = Math.max(1, getNumberOfNights(searchRequest?.CheckInDate, searchRequest?.CheckOutDate))
      const perNight = formatToDollar(Math.ceil(total / nights), true)
      return {
        price: total ? `${perNight} Per Night • ${formatToDollar(Math.round(total), true)} for ${nights} nights` : '',
      }
    }
  }
}

export const rowTextsOf = (item: TripPlanItem): RowTexts => {
  const { picture, name, from, to } = offerOf(item)
  return { picture, title: name, dates: days(from, to), ...detailsOf(item) }
}

/** "Mar 5 - Mar 9, 2027" */
export const cardDatesOf = (item: TripPlanItem) => {
  const { from, to } = offerOf(item)
  return dateRangeText(from, to)
}

/** "09:05:00" → "9:05AM" */
export const flightTime = (time: string | undefined) => convertTimeStringTo12HourFormat(time).replace(' ', '')

export const stopsText = (stops = 0) => (stops ? counted(stops, 'stop') : 'nonstop')
