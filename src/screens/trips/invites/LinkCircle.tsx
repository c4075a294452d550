import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setSelectedTrip } from '@/services/store/tripsSlice'
import { getImageCDNUrl } from '@/services/utils/urls'
import { AvatarWithSubHeader, Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useAction } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { AddTravelers, EmptyView } from './EmptyView'
import { LinkCircleInfoModal } from './LinkCircleInfoModal'
import { withCircle } from './unsentCircle'

const next = () => openScreen('TripsStack', { screen: 'SavedContacts', params: { duringCircleCreation: true } })

/** First step of the trip's invitations: link a circle or skip to single contacts. */
export const LinkCircle: ScreenOf = () => {
  const { top } = useSafeAreaInsets()
  const store = useAppStore()
  const { getCircles } = useCircleContext()
  const { circleId } = useAppSelector(({ trips }) => trips.selectedTrip)
  const [chosenId, setChosenId] = useState(circleId ?? undefined)
  const [circles, setCircles] = useState<Circle[]>()
  const [error, setError] = useState<unknown>()
  const [isExplained, setExplained] = useState(true)
  const { run, isRunning } = useAction()

  const load = () =>
    void run(getCircles, {
      log: 'Error fetching circles:',
      onDone: ({ Records }) => setCircles(Records),
      onFailure: setError,
    })
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])

  useFirstVisit('FIRST_TIME_LINK_CIRCLEa', () => setExplained(false))

  const handleSelectCircle = (id: string) => setChosenId(id === chosenId ? undefined : id)

  const continueWith = (circle?: Circle) => {
    store.dispatch(setSelectedTrip(withCircle(store.getState().trips.selectedTrip, circle)))
    next()
  }

  const chosen = circles?.find(({ Id }) => Id === chosenId)
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Icon accessibilityLabel="Close" name="Close" onPress={goBack} size={normalize(24)} />
      </View>
      {!circles && (isRunning || !error) ? (
        <ActivityIndicator color={colorPalette.cyan[900]} size="large" style={styles.spinner} />
      ) : !circles ? (
        <>
          <NotLoaded error={error} isFetching={false} onRetry={load} title="Your Circles couldn't be loaded" />
          <AddTravelers onPress={next} />
        </>
      ) : circles.length === 0 ? (
        <EmptyView onAddTravelers={next} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.list}>
            <Text aria-level={1} h4 role="heading" style={styles.title}>
              Link a Circle to this Trip!
            </Text>
            <Text body_2 style={styles.description}>
              Linking a Circle lets you invite the whole group to a trip—and saves it as part of your shared travel
              history.
            </Text>
            {circles.map(({ Id, Name, ImageUrl }) => (
              <AvatarWithSubHeader
                buttonType="radioButton"
                fullName={Name}
                isChecked={Id === chosenId}
                key={Id}
                setSelectedContacts={() => handleSelectCircle(Id)}
                uri={getImageCDNUrl(ImageUrl)}
              />
            ))}
          </ScrollView>
          <ScreenFooter>
            <Text body_2 style={styles.warning}>
              Linking is a permanent action
            </Text>
            <Button disabled={!chosen} fullWidth onPress={() => continueWith(chosen)} text="Continue" />
            <Text h6 onPress={() => continueWith()} style={styles.skip}>
              Skip To Individual Contacts
            </Text>
          </ScreenFooter>
        </>
      )}
      <LinkCircleInfoModal onClose={() => setExplained(true)} visible={!isExplained} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: normalize(56),
    justifyContent: 'flex-end',
    paddingHorizontal: normalize(16),
  },
  spinner: { flex: 1 },
  list: { gap: normalize(18), paddingBottom: normalize(24), paddingHorizontal: normalize(16) },
  title: { textAlign: 'center' },
  description: {
    color: colorPalette.black[500],
    marginBottom: normalize(8),
    marginTop: -normalize(8),
    textAlign: 'center',
  },
  warning: { color: colorPalette.error[900], marginBottom: normalize(8), textAlign: 'center' },
  skip: { color: colorPalette.cyan[900], fontWeight: '700', paddingVertical: normalize(10), textAlign: 'center' },
})
