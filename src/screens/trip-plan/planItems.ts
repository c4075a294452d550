import type { ImageSourcePropType } from 'react-native'

import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { capitalize } from '@/services/utils/texts'
import { getDisplayRoomText } from '@/services/utils/travellers'
import { getairlinesLogo } from '@/services/utils/urls'

const screens = {
  stays: 'TripPlanStaysSearch',
  flight: 'TripPlanFlightsSearch',
  activity: 'TripPlanActivitiesSearch',
  car: 'TripPlanCarsSearch',
} as const

type StepScreen = (typeof screens)[EntityType]

/** The screen on which an item's search is confirmed. */
export const getScreenName = (entityType: EntityType): StepScreen =>
  (screens as Partial<Record<string, StepScreen>>)[entityType] ?? 'TripPlanStaysSearch'

export const getEntityDisplayName = (item: TripPlanItem | undefined) => {
  switch (item?.EntityType) {
    case 'stays':
      return item.EntityInfo.DisplayName
    case 'flight':
      return 'Flight'
    case 'activity':
      return item.EntityInfo.title
    case 'car':
      return 'Car Rental'
    default:
      return ''
  }
}

/** "Stay", "Flight", "Activity", "Car" */
export const kindOf = ({ EntityType }: TripPlanItem) => capitalize(EntityType).replace('Stays', 'Stay')

/** What a card shows of an item; a car has no preview. */
export const previewOf = (item: TripPlanItem): { picture?: ImageSourcePropType; text: string } | undefined => {
  const from = (uri: string | undefined) => (uri ? { uri } : undefined)
  switch (item.EntityType) {
    case 'stays':
      return { picture: from(item.EntityInfo.DefaultImage?.FullSize), text: item.EntityInfo.DisplayName }
    case 'flight': {
      const { flightsOptions, searchRequest } = item.EntityInfo
      const carrier = flightsOptions.legs[0]?.selectedFlights[0]?.summary.firstFlight.flightCarrierCode
      const [leg] = searchRequest.legs
      return {
        picture: from(getairlinesLogo(carrier)),
        text: leg ? `${leg.departureLocation} to ${leg.arrivalLocation}` : '',
      }
    }
    case 'activity':
      return { picture: from(item.EntityInfo.images[0]?.variants[0]?.url), text: item.EntityInfo.title }
    default:
      return undefined
  }
}

const datesOf = ({ EntityType, EntityInfo }: TripPlanItem) => {
  const request = (EntityInfo.searchRequest ?? {}) as Partial<Record<string, string>>
  return EntityType === 'stays' ? [request.CheckInDate, request.CheckOutDate] : [request.startDate, request.endDate]
}

/** "Mar 3 - Mar 7 • 1 room • 2 adults" */
export const getDetails = (item: TripPlanItem) => {
  const dates = datesOf(item).map(date => formatCalendarDate(date, 'MMM d'))
  const rooms = item.EntityType === 'stays' ? getDisplayRoomText(item.EntityInfo.searchRequest?.Rooms) : ''
  return [dates.filter(Boolean).join(' - '), rooms].filter(Boolean).join(' • ')
}
