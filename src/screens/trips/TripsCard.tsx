import EmptyImage from '@assets/marks/EmptyImage.png'
import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'

import { useAuthContext } from '@/services/contexts/AuthContext'
import type { Trip } from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { truncateText } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { TripsStatusCard } from './TripsStatusCard'

type Props = {
  tripsDetail: Trip
  /** Hides the circle's name and picture, for the circle's own page. */
  circle?: boolean
}

const LONGEST_CIRCLE = 20

const day = (date: string) => formatCalendarDate(date, 'MM/dd/yy')

/** Not pressable by itself: the list item is. */
export const TripsCard = ({ tripsDetail, circle = false }: Props) => {
  const { name, image, startDate, endDate, status } = tripsDetail
  return (
    <View style={styles.card}>
      <View style={styles.cover}>
        <Image
          contentFit="cover"
          recyclingKey={image}
          source={image ? { uri: getImageCDNUrl(image) } : EmptyTripCard}
          style={StyleSheet.absoluteFill}
          transition={150}
        />
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)']} style={StyleSheet.absoluteFill} />
        <Text h4 numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        {startDate && endDate ? <Text body_1 style={styles.dates}>{`${day(startDate)} - ${day(endDate)}`}</Text> : null}
      </View>
      <View style={styles.bar}>
        <Travellers trip={tripsDetail} isOnCircle={circle} />
        <View>
          <TripsStatusCard status={status} />
        </View>
      </View>
    </View>
  )
}

const Travellers = ({ trip, isOnCircle }: { trip: Trip; isOnCircle: boolean }) => {
  const { circleId, circleName, circlePhoto, planner, numberOfTravellersGoing } = trip
  const isOwn = useAuthContext().auth.user?.userId === planner.plannerId
  const plannerName = isOwn ? 'You' : planner.profileInfo?.profileName
  const photo = circleId ? circlePhoto : planner.profileInfo?.profilePhoto
  const hasPicture = !isOnCircle && (!circleId || Boolean(circlePhoto))
  return (
    <View style={styles.travellers}>
      {hasPicture ? (
        <Avatar localImg={EmptyImage} size={30} uri={getImageCDNUrl(photo)} />
      ) : (
        <Icon color={colorPalette.black[500]} name="Acquaintances" size={isOnCircle ? 16 : 24} />
      )}
      {circleId && circleName && !isOnCircle ? (
        <Text body_2 numberOfLines={1} style={[styles.people, styles.shrinking]}>
          {truncateText(circleName, LONGEST_CIRCLE)}
        </Text>
      ) : null}
      <Text body_2 numberOfLines={1} style={[styles.people, !circleId && styles.shrinking]}>
        {circleId ? `${circleName && !isOnCircle ? '• ' : ''}${numberOfTravellersGoing} Going` : plannerName}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    boxShadow: '0 2px 10px rgba(2, 29, 73, 0.12)',
  },
  cover: {
    // Keeps the white texts readable while the picture loads, or can't be loaded.
    backgroundColor: colorPalette.black[500],
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    height: 182,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    padding: normalize(16),
  },
  name: { color: colorPalette.white, fontWeight: '700' },
  dates: { color: colorPalette.white, fontWeight: '500', marginTop: normalize(4) },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: normalize(16),
    paddingVertical: 10,
  },
  travellers: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 5 },
  people: { flexShrink: 0, fontWeight: '500' },
  shrinking: { flexShrink: 1 },
})
