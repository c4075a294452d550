import openBooking from '@assets/marks/open-booking.png'
import carPicture from '@assets/pictures/CarBooked.webp'
import tripPicture from '@assets/pictures/EmptyTrip.webp'
import flightPicture from '@assets/pictures/FlightBooked.webp'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import type { TripBooking } from '@/services/records/trips'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { Greyscale } from '@/ui/status/Greyscale'
import { colorPalette, normalize } from '@/ui/theme'

import { calculateImageDimensions, renderDate, renderLocation, renderTite } from './bookingTexts'
import { KindBadge } from './KindBadge'

const screens = {
  stays: 'BookingDetails',
  activity: 'ActivitiesBookingConfirmed',
  flight: 'FlightBookingConfirmed',
  car: 'ConfirmedCarBookingDetails',
} as const

const renderImg = (item: TripBooking) => {
  switch (item.EntityType) {
    case 'stays':
      return item.EntityInfo.DefaultImage?.FullSize
    case 'activity':
      return item.EntityInfo.images[0]?.variants[0]?.url ?? item.BookingInfo.Image
    case 'flight':
      return flightPicture
    case 'car':
      return carPicture
    default:
      return tripPicture
  }
}

export const TripPlanCard = ({ item, canceled = false }: { item: TripBooking; canceled?: boolean }) => {
  const { EntityType, BookingId } = item
  const title = renderTite(item)
  const date = renderDate(item)
  const location = renderLocation(item)
  const open = () => {
    if (EntityType === 'other') return
    pushScreen('ExploreStack', { screen: screens[EntityType], params: { BookingId, fromTrip: true } })
  }

  return (
    <Pressable
      aria-label={[canceled && 'Canceled', title.trim(), location, date].filter(Boolean).join(', ')}
      onPress={open}
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Greyscale isGrey={canceled} style={styles.picture}>
        <Image contentFit="cover" source={renderImg(item)} style={StyleSheet.absoluteFill} />
        {EntityType === 'flight' || EntityType === 'other' ? (
          <View style={[StyleSheet.absoluteFill, canceled ? styles.darker : styles.dark]} />
        ) : (
          <LinearGradient
            colors={['transparent', 'rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.7)']}
            style={StyleSheet.absoluteFill}
          />
        )}
        {canceled ? (
          <View style={styles.pill}>
            <Text style={styles.pillText}>Canceled</Text>
          </View>
        ) : null}
        <View style={styles.exit}>
          <Image source={openBooking} style={styles.exitMark} />
        </View>
        <View style={styles.texts}>
          {EntityType === 'car' ? <OperatorLogo uri={item.EntityInfo.Operator.Logo} /> : null}
          {EntityType === 'flight' ? <AirlineLogo uri={item.BookingInfo.Image} /> : null}
          <Text h5 numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {location ? (
            <View style={styles.location}>
              <Icon color={colorPalette.cyan[900]} name="Explore" size={18} />
              <Text h6 numberOfLines={1} style={styles.place}>
                {location}
              </Text>
            </View>
          ) : null}
          {date ? (
            <Text body_2 style={styles.date}>
              {date}
            </Text>
          ) : null}
        </View>
      </Greyscale>
      {/* Outside the greyscale filter, so that it keeps its colour. */}
      <View pointerEvents="none" style={styles.badge}>
        <KindBadge size={normalize(58)} type={EntityType} />
      </View>
    </Pressable>
  )
}

const OperatorLogo = ({ uri }: { uri: string | undefined }) =>
  uri ? (
    <View style={styles.operator}>
      <Image contentFit="contain" source={uri} style={styles.filling} />
    </View>
  ) : null

const AirlineLogo = ({ uri }: { uri: string | undefined }) => {
  const [{ width, height }, setSize] = useState({ width: 120, height: 50 })
  return uri ? (
    <Image
      contentFit="contain"
      contentPosition="left"
      onError={({ error }) => console.warn('Error getting image size:', error)}
      onLoad={({ source }) => setSize(calculateImageDimensions(source.width, source.height))}
      source={uri}
      style={{ height: normalize(height), width: normalize(width) }}
    />
  ) : null
}

/** The shadow keeps white text readable on bright photos. */
const onPicture = {
  color: colorPalette.white,
  textShadowColor: 'rgba(0, 0, 0, 0.7)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 8,
}

const styles = StyleSheet.create({
  card: { borderRadius: 15, marginBottom: normalize(20), minHeight: normalize(220), overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  picture: {
    backgroundColor: colorPalette.black[500],
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingTop: normalize(82),
  },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  darker: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  badge: { left: normalize(12), position: 'absolute', top: normalize(12) },
  pill: {
    alignItems: 'center',
    backgroundColor: colorPalette.error[900],
    borderRadius: 100,
    height: normalize(25),
    justifyContent: 'center',
    left: normalize(80),
    position: 'absolute',
    top: normalize(28),
    width: normalize(83),
  },
  pillText: { color: colorPalette.white, fontSize: normalize(14), fontWeight: '700' },
  exit: {
    alignItems: 'center',
    backgroundColor: 'rgba(46, 46, 48, 0.45)',
    borderRadius: 100,
    height: normalize(42),
    justifyContent: 'center',
    position: 'absolute',
    right: normalize(12),
    top: normalize(12),
    width: normalize(42),
  },
  exitMark: { height: 24, width: 24 },
  texts: { gap: normalize(6), padding: normalize(14) },
  operator: {
    backgroundColor: colorPalette.white,
    borderRadius: 5,
    height: normalize(25),
    padding: 3,
    width: normalize(60),
  },
  filling: { flex: 1 },
  title: { ...onPicture, fontWeight: '700' },
  location: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  place: { ...onPicture, flex: 1, fontWeight: '700' },
  date: onPicture,
})
