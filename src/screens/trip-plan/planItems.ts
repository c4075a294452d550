import type { ImageSourcePropType } from 'react-native'

import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { offerOf } from '@/services/utils/offers'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { getairlinesLogo } from '@/services/utils/urls'

const screens = {
  stays: 'TripPlanStaysSearch',
  flight: 'TripPlanFlightsSearch',
  activity: 'TripPlanActivitiesSearch',
  car: 'TripPlanCarsSearch',
} as const

export const getScreenName = (entityType: EntityType) => screens[entityType]

const displayNames: Partial<Record<EntityType, string>> = { flight: 'Flight', car: 'Car Rental' }

export const getEntityDisplayName = (item: TripPlanItem | undefined) =>
  item ? (displayNames[item.EntityType] ?? offerOf(item).name) : ''

/** Undefined for a car, which has no preview. */
export const previewOf = (item: TripPlanItem): { picture?: ImageSourcePropType | string; text: string } | undefined => {
  if (item.EntityType === 'car') return undefined
  if (item.EntityType !== 'flight') {
    const { picture, name } = offerOf(item)
    return { picture, text: name }
  }
  const { flightsOptions, searchRequest } = item.EntityInfo
  const carrier = flightsOptions.legs[0]?.selectedFlights[0]?.summary.firstFlight.flightCarrierCode
  const [leg] = searchRequest.legs
  return { picture: getairlinesLogo(carrier), text: leg ? `${leg.departureLocation} to ${leg.arrivalLocation}` : '' }
}

/** "Mar 3 - Mar 7 • 1 room • 2 adults" */
export const getDetails = (item: TripPlanItem) => {
  const { from, to } = offerOf(item)
  const dates = [from, to].map(date => formatCalendarDate(date, 'MMM d'))
  const rooms = item.EntityType === 'stays' ? getDisplayRoomText(item.EntityInfo.searchRequest?.Rooms) : ''
  return [dates.filter(Boolean).join(' - '), rooms].filter(Boolean).join(' • ')
}
