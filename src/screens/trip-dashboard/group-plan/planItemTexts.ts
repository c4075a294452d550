import carPicture from '@assets/pictures/CarBooked.webp'
import flightPicture from '@assets/pictures/FlightBooked.webp'
import type { ImageSourcePropType } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { convertTimeStringTo12HourFormat, formatCalendarDate, getNumberOfNights } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'

import { fromToDay } from '../shared/fromToDay'

const SHORT = 'MMM dd'
const day = (text: string | null | undefined) => formatCalendarDate(text, SHORT)
const days = (from: string | null | undefined, to: string | null | undefined) =>
  [day(from), day(to)].filter(Boolean).join(' - ')

type RowTexts = { picture?: ImageSourcePropType | string; title: string; price: string; dates: string }

/** What a row of the checkout says about an item of the plan. */
export const rowTextsOf = (item: TripPlanItem): RowTexts => {
  switch (item.EntityType) {
    case 'activity': {
      const { title, images, pricing, searchRequest } = item.EntityInfo
      return {
        picture: images[0]?.variants[0]?.url,
        title,
        price: `From ${formatToDollar(pricing.summary.fromPriceBeforeDiscount, true)}PP`,
        dates: days(searchRequest.startDate, searchRequest.endDate),
      }
    }
    case 'car': {
      const { Name, Rates, searchRequest } = item.EntityInfo
      const { Price = 0, Total = 0 } = Rates[0] ?? {}
      const date = searchRequest.date || undefined
      return {
        picture: carPicture,
        title: Name,
        price: `${formatToDollar(Math.floor(Price), true)} - Total ${formatToDollar(Math.ceil(Total), true)}`,
        dates: days(date?.from, date?.to),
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
        picture: flightPicture,
        title: segments.length
          ? [routes.join(', '), carrier?.flightCarrierName || carrier?.flightCarrierCode].filter(Boolean).join('\n')
          : '',
        price: `${formatToDollar(pricingInfo.farePerPerson, true)} • ${segments[0]?.seatsAvailable ?? 0} seats left`,
        dates: days(segments[0]?.originDetails.date, isOneWay ? undefined : last?.destinationDetails.date),
      }
    }
    default: {
      const { DefaultImage, DisplayName, LowestPackagePrice: total, searchRequest } = item.EntityInfo
      const { CheckInDate, CheckOutDate } = searchRequest ?? {}
      const nights = Math.max(1, getNumberOfNights(CheckInDate, CheckOutDate))
      const perNight = formatToDollar(Math.ceil(total / nights), true)
      return {
        picture: DefaultImage?.FullSize,
        title: DisplayName,
        price: total ? `${perNight} Per Night • ${formatToDollar(Math.round(total), true)} for ${nights} nights` : '',
        dates: days(CheckInDate, CheckOutDate),
      }
    }
  }
}

/** The dates on an item's card: "Mar 5 - Mar 9, 2027". */
export const cardDatesOf = (item: TripPlanItem) => {
  switch (item.EntityType) {
    case 'flight': {
      const legs = item.EntityInfo.flightsOptions.legs
      return fromToDay(legs[0]?.departureDatetime, legs.length > 1 ? legs.at(-1)?.departureDatetime : undefined)
    }
    case 'activity':
      return fromToDay(item.EntityInfo.searchRequest.startDate, item.EntityInfo.searchRequest.endDate)
    case 'car': {
      const date = item.EntityInfo.searchRequest.date || undefined
      return fromToDay(date?.from, date?.to)
    }
    default:
      return fromToDay(item.EntityInfo.searchRequest?.CheckInDate, item.EntityInfo.searchRequest?.CheckOutDate)
  }
}

/** "09:05:00" → "9:05AM" */
export const flightTime = (time: string | undefined) => convertTimeStringTo12HourFormat(time).replace(' ', '')

export const stopsText = (stops = 0) => (stops ? counted(stops, 'stop') : 'nonstop')
