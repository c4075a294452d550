/*
 * Draws the rows of a vertical timeline for the itinerary card and sheet. TimelineStop turns a
 * stop into a title, a marker and a duration, and passes them to TimelineEntry, which lays out the
 * track on the left and the texts on the right.
 */
import location from '@assets/marks/location.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { ActivityItineraryItem } from '@/services/records/activities'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { minutesAt, placeNameOf } from './itinerary'

type EntryProps = {
  title: ReactNode
  /** Shows a ring instead of a pin. */
  isPassed?: boolean
  /**
   * Leaves out the line below the marker and the space that the line would cross.
   */
  isLast?: boolean
  children?: ReactNode
}

export const TimelineEntry = ({ title, isPassed = false, isLast = false, children }: EntryProps) => (
  <View style={styles.entry}>
    <View style={styles.track}>
      {isPassed ? <View style={styles.ring} /> : <Image source={location} style={styles.pin} />}
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={[styles.texts, isLast && styles.last]}>
      <Text h6 style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </View>
)

type DurationProps = { stop: Pick<ActivityItineraryItem, 'duration'>; isLarge?: boolean }

/**
 * A missing duration counts as 0 minutes and draws nothing, so callers need no check of their own.
 */
export const StopDuration = ({ stop, isLarge = false }: DurationProps) => {
  const minutes = minutesAt(stop)
  if (minutes <= 0) return null
  return <Text h6={isLarge} h6_1={!isLarge} style={styles.quiet}>{`Duration: ${minutes} minutes`}</Text>
}

type StopProps = { stop: ActivityItineraryItem; isLast?: boolean; isInSheet?: boolean; children?: ReactNode }

/**
 * An isLast left undefined falls back to false in TimelineEntry. The nested place name inherits
 * the bold title in the sheet, while in the card it is set to normal weight, so only "Stop at" or
 * "Pass by" stands out.
 */
export const TimelineStop = ({ stop, isLast, isInSheet = false, children }: StopProps) => (
  <TimelineEntry
    isLast={isLast}
    isPassed={stop.passByWithoutStopping}
    title={
      <>
        {stop.passByWithoutStopping ? 'Pass by ' : 'Stop at '}
        <Text style={!isInSheet && styles.place}>{placeNameOf(stop)}</Text>
      </>
    }
  >
    <StopDuration isLarge={isInSheet} stop={stop} />
    {children}
  </TimelineEntry>
)

/**
 * The ring's height of 18 plus two margins of 3 takes the pin's 24, which keeps the titles level.
 * The texts' bottom padding, not a gap between entries, separates the rows: the track stretches
 * with it, so the line reaches the next marker.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: normalize(10) },
  track: { alignItems: 'center', width: normalize(24) },
  pin: { height: normalize(24), width: normalize(24) },
  ring: {
    borderColor: colorPalette.orange[900],
    borderRadius: 100,
    borderWidth: 3,
    height: normalize(18),
    marginVertical: normalize(3),
    width: normalize(18),
  },
  line: { backgroundColor: colorPalette.orange[900], flex: 1, minHeight: normalize(8), width: 1 },
  texts: { flex: 1, gap: normalize(2), paddingBottom: normalize(16) },
  last: { paddingBottom: 0 },
  title: { fontWeight: '700' },
  place: { fontWeight: '400' },
  quiet: { color: colorPalette.black[500] },
})
