/*
 * Shows the whole itinerary in a bottom sheet that the owner of the ref opens and the Close button
 * closes through the same ref. Routes become one headed timeline each, while single stops form one
 * timeline between the start and end points. The content scrolls, and the footer with the button
 * stays outside the scroll view.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import type { ActivityItineraryItem, ActivityProductDetail } from '@/services/records/activities'
import { BottomSheetModal, Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { areRoutes, endsOf, type Itineraries, type Route } from './itinerary'
import { TimelineEntry, TimelineStop } from './Timeline'

type Props = { activity: ActivityProductDetail; itineraries: Itineraries; sheet: RefObject<SheetRef | null> }

export const ActivityItinerarySheet = ({ activity, itineraries, sheet }: Props) => (
  <BottomSheetModal accessibilityLabel="Location" ref={sheet} snapPoints={['85%']}>
    <SheetScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <Text h4 role="heading" style={styles.title}>
        Location
      </Text>
      {areRoutes(itineraries) ? (
        itineraries.map((route, index) => <RouteStops key={index} route={route} />)
      ) : (
        <AllStops activity={activity} stops={itineraries} />
      )}
    </SheetScrollView>
    <ScreenFooter style={styles.footer}>
      <Button fullWidth onPress={() => sheet.current?.close()} text="Close" />
    </ScreenFooter>
  </BottomSheetModal>
)

/**
 * Each route ends its own timeline: isLast drops the connecting line at its last stop, so nothing
 * leads from one route's heading to the next. A route without stops leaves just its name.
 */
const RouteStops = ({ route: { name, stops } }: { route: Route }) => (
  <View style={styles.route}>
    <Text h5 role="heading" style={styles.name}>
      {name}
    </Text>
    {stops.map(({ description }, index) => (
      <TimelineEntry isLast={index === stops.length - 1} key={index} title={description} />
    ))}
  </View>
)

/**
 * Unlike the card, this lists each stop, also those without a duration, and adds admission and
 * description below it. No stop gets isLast, because the end point always follows and the line
 * must run on to it.
 */
const AllStops = ({ activity, stops }: { activity: ActivityProductDetail; stops: ActivityItineraryItem[] }) => {
  // Street and description come separately here, since the sheet gives each its own line. Either
  // may be an empty string, which filter(Boolean) removes, so a start with neither shows its title
  // alone.
  const { startStreet, startDescription, end } = endsOf(activity)
  return (
    <>
      <TimelineEntry title="Start Point">
        {[startStreet, startDescription].filter(Boolean).map(text => (
          <Text body_1 key={text} style={styles.quiet}>
            {text}
          </Text>
        ))}
      </TimelineEntry>
      {stops.map((stop, index) => (
        <TimelineStop isInSheet key={index} stop={stop}>
          {stop.admissionIncluded === 'YES' ? (
            <Text h6 style={styles.free}>
              Free Admission
            </Text>
          ) : null}
          {stop.description ? (
            <Text body_1 style={styles.quiet}>
              {stop.description}
            </Text>
          ) : null}
        </TimelineStop>
      ))}
      <TimelineEntry isLast title="End Point">
        <Text body_1 style={styles.quiet}>
          {end}
        </Text>
      </TimelineEntry>
    </>
  )
}

/**
 * The title and name weights are set here because headings and timeline entries share the same
 * Text component.
 */
const styles = StyleSheet.create({
  content: { padding: normalize(16), paddingBottom: normalize(32) },
  title: { fontWeight: '700', marginBottom: normalize(16) },
  footer: { justifyContent: 'center', minHeight: normalize(100) },
  route: { marginBottom: normalize(16) },
  name: { fontWeight: '700', marginBottom: normalize(10) },
  quiet: { color: colorPalette.black[500] },
  free: { color: colorPalette.success[800] },
})
