import airway from '@assets/marks/airway.png'
import { Image, type ImageSource } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { HotelSearchRequest } from '@/services/records/hotels'
import type {
  ActivityEntity,
  CarEntity,
  EntityType,
  FlightEntity,
  StayEntity,
  TripEntity,
} from '@/services/records/trips'
import { getNumberOfNights } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { truncateText } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { FormatFlightAddToTripPlanDesc } from './FormatFlightAddToTripPlanDesc'

type Props = {
  offer: Partial<TripEntity>
  entityType: EntityType
  searchRequest?: object | null
  /** Lines of a stay's name, in place of the limit of characters. */
  nameLines?: number
}

export const OfferSummary = ({ offer, entityType, searchRequest, nameLines }: Props) => {
  switch (entityType) {
    case 'flight':
      return <Flight flight={offer as Partial<FlightEntity>} />
    case 'car':
      return <Car car={offer as Partial<CarEntity>} />
    case 'activity':
      return <Activity activity={offer as Partial<ActivityEntity>} />
    default:
      return <Stay nameLines={nameLines} request={searchRequest ?? {}} stay={offer as Partial<StayEntity>} />
  }
}

type StayProps = { stay: Partial<StayEntity>; request: HotelSearchRequest; nameLines?: number }

const Stay = ({ stay, request, nameLines }: StayProps) => {
  const { DisplayName, Address, CityName, CountryCode, LowestPackagePrice = 0, DefaultImage } = stay
  const nights = getNumberOfNights(request.CheckInDate, request.CheckOutDate)
  return (
    <Summary picture={from(DefaultImage?.FullSize)}>
      <Name lines={nameLines} text={DisplayName} />
      <Detail text={`${Address ?? ''} ${CityName ?? ''}, ${CountryCode ?? ''}`} />
      <Price text={`${formatToDollar(LowestPackagePrice / Math.max(1, nights))} Per Night`} />
      {nights > 1 ? <Detail text={`${formatToDollar(LowestPackagePrice)} for ${nights} night(s)`} /> : null}
    </Summary>
  )
}

const Flight = ({ flight }: { flight: Partial<FlightEntity> }) => (
  <Summary picture={airway}>
    <FormatFlightAddToTripPlanDesc flight={flight} />
    <Price text={`${formatToDollar(flight.pricingInfo?.farePerPerson)} Per Person`} />
    <Detail text={`Total: ${formatToDollar(flight.pricingInfo?.totalFare)}`} />
  </Summary>
)

const Activity = ({ activity }: { activity: Partial<ActivityEntity> }) => (
  <Summary picture={from(activity.images?.[0]?.variants[0]?.url)}>
    <Name text={activity.title} />
    <Detail text={activity.destinations?.[0]?.destinationName ?? ''} />
    <Price text={`From ${formatToDollar(activity.pricing?.summary.fromPrice)}PP`} />
  </Summary>
)

const Car = ({ car }: { car: Partial<CarEntity> }) => {
  const place = car.Locations?.find(({ Id }) => String(Id) === String(car.PickupLocationId))
  const [rate] = car.Rates ?? []
  return (
    <Summary isWide picture={from(car.Logo)}>
      <Image contentFit="contain" contentPosition="left" source={from(car.Operator?.Logo)} style={styles.operator} />
      <Name text={car.Name} />
      <Detail text={`${place?.Ad1 ?? ''}, ${place?.Country ?? ''}`} />
      <Price text={formatToDollar(rate?.Price)} />
      <Detail text={`Total: ${formatToDollar(rate?.Total)}`} />
    </Summary>
  )
}

const from = (uri: string | undefined) => (uri ? { uri } : undefined)

type SummaryProps = { picture?: ImageSource | number; isWide?: boolean; children: ReactNode }

const Summary = ({ picture, isWide = false, children }: SummaryProps) => (
  <View style={styles.summary}>
    {picture ? (
      <Image
        contentFit={isWide ? 'contain' : 'cover'}
        source={picture}
        style={[styles.picture, isWide && styles.wide]}
      />
    ) : null}
    <View style={styles.details}>{children}</View>
  </View>
)

const Name = ({ text, lines }: { text?: string; lines?: number }) => (
  <Text h6 numberOfLines={lines ?? 3} style={styles.bold}>
    {lines ? text : truncateText(text)}
  </Text>
)

const Detail = ({ text }: { text: string }) => (
  <Text body_2 style={styles.detail}>
    {text}
  </Text>
)

const Price = ({ text }: { text: string }) => (
  <Text body_1 style={styles.bold}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', gap: normalize(14), paddingVertical: normalize(12) },
  picture: { borderRadius: 10, height: normalize(80), width: normalize(80) },
  wide: { borderRadius: 0, width: normalize(130) },
  details: { flex: 1, gap: normalize(3), minWidth: 0 },
  operator: { height: normalize(15), width: normalize(40) },
  bold: { fontWeight: '700' },
  detail: { color: colorPalette.black[500] },
})
