import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useRef } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'
import { TripsStatusCard } from '@/screens/trips'
import type { SelectedTrip, TripPlannerProfile } from '@/services/records/trips'
import { getInitials } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, BottomSheetModal, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  trip: SelectedTrip
  isPlanner: boolean
  planner: TripPlannerProfile | undefined
  scrollY: Animated.Value
}

export const HERO_HEIGHT = normalize(246)

const fade = (scrollY: Animated.Value, end: number, from: number, to: number, start = 0) =>
  scrollY.interpolate({ extrapolate: 'clamp', inputRange: [normalize(start), normalize(end)], outputRange: [from, to] })

/** The trip's cover with its name. It goes over into the header's colour while the page scrolls. */
export const DashboardHero = ({ trip, isPlanner, planner, scrollY }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const photo = getImageCDNUrl(planner?.profilePhoto)
  const fullName = [planner?.profileName, planner?.profileLastName].filter(Boolean).join(' ')

  return (
    <View style={styles.hero}>
      <Image
        accessible={false}
        accessibilityLabel=""
        contentFit="cover"
        source={trip.image ? { uri: getImageCDNUrl(trip.image) } : EmptyTripCard}
        style={StyleSheet.absoluteFill}
        transition={150}
      />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fade(scrollY, 166, 1, 0) }]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.35)', 'rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0.7)']}
          // Darkest where the name stands: the tabs cover what is below.
          locations={[0, 0.3, 0.8]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.teal, { opacity: fade(scrollY, 166, 0, 1) }]} />
      <View style={styles.foot}>
        {/* They are gone before they reach the header, which then shows the name itself. */}
        <Animated.View style={[styles.texts, { opacity: fade(scrollY, 95, 1, 0, 50) }]}>
          <View style={styles.pills}>
            {isPlanner ? (
              <View style={styles.own}>
                <Text body_3 style={styles.ownText}>
                  My Trips
                </Text>
              </View>
            ) : null}
            {trip.status ? <TripsStatusCard status={trip.status} /> : null}
          </View>
          {/* The header above names the page for screen readers. */}
          <Text h4 numberOfLines={2} style={styles.name}>
            {trip.name}
          </Text>
        </Animated.View>
        <Animated.View style={{ opacity: fade(scrollY, 20, 1, 0) }}>
          <Pressable aria-label="Trip planner" hitSlop={6} onPress={() => sheet.current?.present()} role="button">
            <Avatar
              imgAlt={getInitials(planner?.profileName, planner?.profileLastName)}
              outline
              size={normalize(36)}
              uri={photo}
            />
          </Pressable>
        </Animated.View>
      </View>
      <BottomSheetModal accessibilityLabel="Your trip planner" ref={sheet}>
        <View style={[styles.planner, { paddingBottom: bottom + normalize(28) }]}>
          <Text h5 style={styles.bold}>
            Your trip planner is:
          </Text>
          <Avatar imgAlt={initialsOf(fullName)} size={normalize(88)} uri={photo} />
          <Text h6 numberOfLines={2} style={styles.plannerName}>
            {fullName}
          </Text>
        </View>
      </BottomSheetModal>
    </View>
  )
}

/** As the name is written: small letters stay small, and one word gives one letter. */
const initialsOf = (fullName: string) => {
  const words = fullName.split(/\s+/).filter(Boolean)
  return [words[0], words.length > 1 ? words.at(-1) : ''].map(word => [...(word ?? '')][0] ?? '').join('')
}

const styles = StyleSheet.create({
  hero: { height: HERO_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden' },
  teal: { backgroundColor: 'rgba(1, 154, 167, 1)' },
  foot: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    gap: normalize(12),
    justifyContent: 'space-between',
    // The strip of tabs lies on the lower edge.
    paddingBottom: normalize(48 + 12),
    paddingHorizontal: normalize(18),
  },
  texts: { flex: 1 },
  pills: { flexDirection: 'row', gap: normalize(6), marginBottom: normalize(6) },
  own: { backgroundColor: colorPalette.white, borderRadius: 100, paddingHorizontal: 12, paddingVertical: 3 },
  ownText: { fontWeight: '600' },
  name: { color: colorPalette.white, fontWeight: '700' },
  planner: { alignItems: 'center', gap: normalize(10), paddingHorizontal: normalize(18) },
  bold: { fontWeight: '700' },
  plannerName: { textAlign: 'center' },
})
