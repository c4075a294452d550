import { StyleSheet, View } from 'react-native'

import { ActivityCard } from '@/screens/activities'
import { CarItem } from '@/screens/cars'
import { HotelCard } from '@/screens/stays'
import { ProductTab } from '@/services/records/routes'
import type { EntityType, TripPlanItem } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { getNumberOfNights } from '@/services/utils/dates'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { useSearchForTrip } from '../shared/useTripSearch'
import { cardDatesOf } from './planItemTexts'
import { TripPlanFlightCard } from './TripPlanFlightCard'

type CardProps = {
  item: TripPlanItem
  isPlanner: boolean
  purchased: boolean
  /** Starts the checkout of this item alone. */
  onPress: () => void
  onMore: () => void
}

const searches: Record<EntityType, ProductTab> = {
  stays: ProductTab.Stays,
  flight: ProductTab.Flights,
  activity: ProductTab.Activities,
  car: ProductTab.Cars,
}

type Props = CardProps & {
  onBookNow: () => void
  /** True while the item is being removed. */
  isLeaving: boolean
}

export const PlanItem = ({ onBookNow, isLeaving, ...props }: Props) => {
  const searchForTrip = useSearchForTrip()
  const themeId = useAppSelector(({ trips }) => trips.selectedTrip.themeId)
  const { item } = props
  // A flight without legs has nothing to show.
  if (item.EntityType === 'flight' && !item.EntityInfo.flightsOptions.legs.length) return null

  return (
    <View style={[styles.item, isLeaving && styles.leaving]}>
      <ItemCard {...props} />
      <View style={styles.actions}>
        <Text
          body_1
          onPress={() => searchForTrip({ tab: searches[item.EntityType], themeId })}
          role="link"
          style={styles.link}
        >
          Search Other Options
        </Text>
        <Button fullWidthRow onPress={onBookNow} text="Book Now" />
      </View>
    </View>
  )
}

const ItemCard = ({ item, isPlanner, purchased, onPress, onMore }: CardProps) => {
  const displayDate = cardDatesOf(item)
  switch (item.EntityType) {
    case 'flight': {
      const { searchRequest, flightsOptions, pricingInfo } = item.EntityInfo
      return (
        <TripPlanFlightCard
          displayDate={displayDate}
          isOwner={isPlanner}
          legs={flightsOptions.legs}
          onPlusPress={onMore}
          pricingPerPerson={pricingInfo.farePerPerson}
          purchased={purchased}
          purchaseFlights={onPress}
          tripType={searchRequest.tripType}
        />
      )
    }
    case 'stays': {
      const { CheckInDate, CheckOutDate } = item.EntityInfo.searchRequest ?? {}
      return (
        <HotelCard
          displayDate={displayDate}
          hidePlusSign
          hotel={item.EntityInfo}
          numberOfNights={getNumberOfNights(CheckInDate, CheckOutDate) || 1}
          onPlusPress={onMore}
          onPress={onPress}
          purchased={purchased}
          showMore={isPlanner}
        />
      )
    }
    case 'car':
      return (
        <CarItem
          displayDate={displayDate}
          item={item.EntityInfo}
          onPlusPress={onMore}
          onPress={onPress}
          purchased={purchased}
          showMore={isPlanner}
        />
      )
    default:
      return (
        <ActivityCard
          activity={item.EntityInfo}
          displayDate={displayDate}
          hidePlusSign
          onCardPress={onPress}
          onPlusPress={onMore}
          purchased={purchased}
          showMore={isPlanner}
          tagDescription="Sightseeing & Tours"
        />
      )
  }
}

const styles = StyleSheet.create({
  item: { gap: normalize(8) },
  leaving: { opacity: 0.4, pointerEvents: 'none' },
  actions: { alignItems: 'center', flexDirection: 'row', gap: normalize(16) },
  // A touch target as high as a button.
  link: { color: colorPalette.cyan[900], fontWeight: '700', paddingVertical: normalize(12) },
})
