import addCircle from '@assets/marks/add-circle.png'
import bulpYellow from '@assets/marks/bulpYellow.png'
import TripListEmpty from '@assets/marks/NoTrips.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { FlashList } from '@/platform/longList'
import type { PlannedTrip } from '@/services/records/trips'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { TripRow } from './TripRow'

type Props = {
  header: ReactNode
  offer: ReactNode
  /** Undefined until loaded. */
  trips?: PlannedTrip[]
  selection: Record<string, boolean>
  isFetching: boolean
  error: unknown
  onRetry: () => void
  onToggle: (tripId: string) => void
  onNewTrip: () => void
  onSave: () => void
  canSave: boolean
  isSaving: boolean
}

export const SaveToTripsPage = ({
  header,
  offer,
  trips,
  selection,
  isFetching,
  error,
  onRetry,
  onToggle,
  onNewTrip,
  onSave,
  canSave,
  isSaving,
}: Props) => {
  const newTrip = (style?: object) => (
    <Button
      fullWidth={!style}
      icon={<Image source={addCircle} style={styles.plus} />}
      onPress={onNewTrip}
      style={style}
      text="New Trip"
      type="secondary"
    />
  )
  return (
    <View style={styles.screen}>
      {header}
      <FormArea isSending={isSaving} style={styles.fields}>
        {trips?.length ? (
          <FlashList
            contentContainerStyle={styles.list}
            data={trips}
            extraData={selection}
            keyExtractor={({ tripId }) => tripId}
            ListHeaderComponent={
              <View style={styles.top}>
                {offer}
                {newTrip()}
                <Hint />
                <Text h6 role="heading" style={styles.heading}>
                  Select from existing Trips
                </Text>
              </View>
            }
            renderItem={({ item }) => (
              <TripRow isTicked={Boolean(selection[item.tripId])} onPress={onToggle} trip={item} />
            )}
            showsVerticalScrollIndicator={false}
          />
        ) : (
          <>
            <View style={[styles.top, styles.ruled]}>{offer}</View>
            {trips ? (
              <View style={styles.empty}>
                <Image source={TripListEmpty} style={styles.emptyPicture} />
                <Text h5 role="heading" style={styles.emptyTitle}>
                  No Trips? That&apos;s ok!
                </Text>
                <Text body_1 style={styles.emptyText}>
                  With Wenlow, we find it easier to save our favorites inside a Trip.
                </Text>
                {newTrip(styles.newTrip)}
              </View>
            ) : (
              <NotLoaded
                error={error}
                isFetching={isFetching}
                onRetry={onRetry}
                title="Your trips couldn't be loaded"
              />
            )}
          </>
        )}
      </FormArea>
      <ScreenFooter>
        <Button disabled={!canSave || isSaving} fullWidth loader={isSaving} onPress={onSave} text="Save" />
      </ScreenFooter>
    </View>
  )
}

const Hint = () => (
  <View style={styles.hint}>
    <Image source={bulpYellow} style={styles.bulb} />
    <View style={styles.hintTexts}>
      <Text body_2 style={styles.hintTitle}>
        Select from existing trips you created.
      </Text>
      <Text body_2>
        You can only add Wishlist and Group Plan items to a trip you created, anything you&apos;ve been invited to will
        not be available here, check with your planner for those trips
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  fields: { flex: 1 },
  list: { paddingBottom: normalize(20) },
  top: { paddingHorizontal: normalize(16) },
  ruled: { borderBottomColor: colorPalette.black[300], borderBottomWidth: 1 },
  plus: { height: normalize(20), width: normalize(20) },
  hint: {
    backgroundColor: colorPalette.yellow[200],
    borderRadius: 15,
    flexDirection: 'row',
    gap: normalize(12),
    marginTop: normalize(12),
    padding: normalize(14),
  },
  bulb: { height: normalize(36), width: normalize(36) },
  hintTexts: { flex: 1, gap: normalize(4), minWidth: 0 },
  hintTitle: { fontWeight: '700' },
  heading: { fontWeight: '700', marginBottom: normalize(6), marginTop: normalize(20) },
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  emptyPicture: { height: 96, width: 96 },
  emptyTitle: { fontWeight: '700', marginTop: normalize(16), textAlign: 'center' },
  emptyText: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  newTrip: { alignSelf: 'center', marginTop: normalize(20), width: normalize(235) },
})
