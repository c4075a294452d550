import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'

import { FlashList } from '@/platform/longList'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useWatchVisit } from '@/platform/useWatchVisit'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useCircleOperations } from '@/services/contexts/CircleContext'
import { type UserNotification, UserNotificationType } from '@/services/records/social'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { isNew } from '@/services/utils/alerts'
import { NewNotificationFlagStorageKey } from '@/services/utils/constants'
import { showFailure } from '@/services/utils/failure'
import { Tabs, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import type { NotificationPress } from '@/ui/notification/NotificationActions'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { AlertNotification } from './AlertNotification'
import { HeaderScreen } from './HeaderScreen'
import { NoAlerts } from './NoAlerts'
import { openAlert } from './openAlert'
import { useAlerts } from './useAlerts'

enum AlertTab {
  All = 1,
  Invites,
}

const isInvite = ({ Type }: UserNotification) =>
  Type === UserNotificationType.CIRCLE_INVITATION_SENT || Type === UserNotificationType.TRIP_INVITATION_SENT

export const AlertsScreen: ScreenOf<{ v?: string } | undefined> = () => {
  const { list, seen, error, isFetching, refetch } = useAlerts()
  const { acceptCircleInvitation, declineCircleInvitation } = useCircleOperations()
  const [activeTabId, setActiveTabId] = useState<AlertTab>(AlertTab.All)
  const [answering, setAnswering] = useState<string[]>([])
  const watchVisit = useWatchVisit()
  const { save } = useSave()
  useClearedDot()

  const alerts = list?.Records ?? []
  const invites = alerts.filter(isInvite)
  const shown = activeTabId === AlertTab.All ? alerts : invites

  const answer = async ({ Id, EntityId, Data }: UserNotification, hasAccepted: boolean) => {
    if (answering.includes(Id)) return
    const circleId = Data.CircleId ?? ''
    const isHere = watchVisit()
    setAnswering(before => [...before, Id])
    await save(() => (hasAccepted ? acceptCircleInvitation : declineCircleInvitation)(EntityId, circleId), {
      onDone: () => {
        // Don't navigate if the user has left the tab.
        if (hasAccepted && isHere()) openScreen('TabNavigator', { screen: 'Circles', params: { circleId } })
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
      },
      onFailure: failure => {
        showFailure(failure)
        // A withdrawn invitation no longer has an alert.
        refetch()
      },
    })
    setAnswering(before => before.filter(id => id !== Id))
  }

  const handlePress = (alert: UserNotification, action: NotificationPress) => {
    if (action === 'SELECT') openAlert(alert)
    else void answer(alert, action === 'ACCEPT')
  }

  return (
    <View style={styles.screen}>
      <HeaderScreen title="Alerts" />
      <Tabs
        activeTabId={activeTabId}
        inlineTab
        onTabItemPress={setActiveTabId}
        style={styles.tabs}
        tabs={[
          { id: AlertTab.All, label: `ALL (${list?.TotalRecords ?? alerts.length})` },
          { id: AlertTab.Invites, label: `INVITES (${invites.length})` },
        ]}
        variant="blue"
      />
      {list && shown.length === 0 ? (
        <NoAlerts title={activeTabId === AlertTab.All ? 'No alerts yet' : 'No invites yet'} />
      ) : list && seen ? (
        <FlashList
          contentContainerStyle={styles.list}
          data={sectionsOf(shown, seen)}
          extraData={answering}
          getItemType={row => (typeof row === 'string' ? 'title' : 'alert')}
          key={activeTabId}
          keyExtractor={row => (typeof row === 'string' ? row : row.Id)}
          // FlashList would keep the offset and hide rows inserted at the top.
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <Text role="heading" style={styles.title}>
                {item}
              </Text>
            ) : (
              <AlertNotification handlePress={handlePress} isBusy={answering.includes(item.Id)} notification={item} />
            )
          }
          showsVerticalScrollIndicator={false}
        />
      ) : (
        <NotLoaded
          error={error}
          isFetching={isFetching || Boolean(list)}
          onRetry={refetch}
          title="Your alerts couldn't be loaded"
        />
      )}
    </View>
  )
}

/** Section titles followed by their alerts; empty sections are left out. */
const sectionsOf = (alerts: UserNotification[], seen: number) => {
  const news = alerts.filter(alert => isNew(alert, seen))
  const earlier = alerts.filter(alert => !isNew(alert, seen))
  return [...(news.length > 0 ? ['New', ...news] : []), ...(earlier.length > 0 ? ['Earlier', ...earlier] : [])]
}

/** Clears the dot of the alerts tab while the tab has focus. */
const useClearedDot = () => {
  const { auth, updateAuth } = useAuthContext()
  const isFocused = useIsFocused()
  const isLit = auth.isNewAlerts
  useEffect(() => {
    if (!isFocused) return
    AsyncStorageUtils.setStringValue(NewNotificationFlagStorageKey, 'false').then(
      () => isLit && updateAuth({ isNewAlerts: false }),
      (error: unknown) => console.warn('The new-alerts flag could not be stored.', error),
    )
  }, [isFocused, isLit, updateAuth])
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  // Keeps the active tab's underline on the cyan band.
  tabs: { flexGrow: 0, paddingBottom: normalize(8), paddingHorizontal: normalize(16) },
  list: { paddingBottom: normalize(80) },
  title: {
    color: colorPalette.black[900],
    fontSize: normalize(18),
    fontWeight: '700',
    lineHeight: normalize(24),
    paddingBottom: normalize(10),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(18),
  },
})
