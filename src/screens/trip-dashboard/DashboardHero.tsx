/*
 * Renders the cover of a trip with its picture, pills and name, and an avatar that opens a bottom
 * sheet about the planner. The sheet is opened through a ref, so a press changes no state here.
 * The parent owns the scroll position, which moves the cover and fades the avatar.
 */
import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'
import { useRef } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TripsStatusCard } from '@/screens/trips'
import type { SelectedTrip, TripPlannerProfile } from '@/services/records/trips'
import { getInitials, getNameInitials } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, BottomSheetModal, Text } from '@/ui'
import { coverStyles, fadeOver, PageCover } from '@/ui/headers/PageCover'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

type Props = {
  trip: SelectedTrip
  isPlanner: boolean
  /**
   * Undefined while there is no profile: the avatars and the sheet then render without a photo or
   * name.
   */
  planner: TripPlannerProfile | undefined
  /**
   * Shared with the parent's header. The avatar's opacity goes from 1 to 0 between the offsets 0
   * and 20.
   */
  scrollY: Animated.Value
}

/** Longer names use a smaller font, so that they aren't cut. */
const LONG_NAME = 32

export const DashboardHero = ({ trip, isPlanner, planner, scrollY }: Props) => {
  // Added to the sheet's bottom padding, so that the planner's name stays above the system's home
  // bar.
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const photo = getImageCDNUrl(planner?.profilePhoto)
  // Missing parts are dropped before joining, so a planner with just a first name gets no trailing
  // space, and an unknown one gives an empty string.
  const fullName = [planner?.profileName, planner?.profileLastName].filter(Boolean).join(' ')
  // A missing name counts as 0 characters. A name of exactly 32 keeps the h4 size and two lines;
  // from 33 it takes h5 and three lines.
  const isLong = (trip.name?.length ?? 0) > LONG_NAME

  return (
    <>
      <PageCover
        aside={
          <Animated.View style={{ opacity: fadeOver(scrollY, [0, 20], [1, 0]) }}>
            <Pressable aria-label="Trip planner" hitSlop={6} onPress={() => sheet.current?.present()} role="button">
              <Avatar
                imgAlt={getInitials(planner?.profileName, planner?.profileLastName)}
                outline
                size={normalize(36)}
                uri={photo}
              />
            </Pressable>
          </Animated.View>
        }
        picture={trip.image ? getImageCDNUrl(trip.image) : EmptyTripCard}
        scrollY={scrollY}
        pills={
          <>
            {isPlanner ? (
              <View style={coverStyles.pill}>
                <Text body_3 style={coverStyles.pillText}>
                  My Trips
                </Text>
              </View>
            ) : null}
            {trip.status ? <TripsStatusCard status={trip.status} /> : null}
          </>
        }
        tint="rgba(1, 154, 167, 1)"
      >
        {/* No heading role: the header has the page's heading. */}
        <Text h4={!isLong} h5={isLong} numberOfLines={isLong ? 3 : 2} style={coverStyles.name}>
          {trip.name}
        </Text>
      </PageCover>
      <BottomSheetModal accessibilityLabel="Your trip planner" ref={sheet}>
        <View style={[styles.planner, { paddingBottom: bottom + normalize(28) }]}>
          <Text h5 style={styles.bold}>
            Your trip planner is:
          </Text>
          <Avatar imgAlt={getNameInitials(fullName)} size={normalize(88)} uri={photo} />
          <Text h6 numberOfLines={2} style={styles.plannerName}>
            {fullName}
          </Text>
        </View>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  planner: { alignItems: 'center', gap: normalize(10), paddingHorizontal: normalize(16) },
  bold: { fontWeight: '700' },
  plannerName: { textAlign: 'center' },
})
