import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useReturnToApp } from '@/platform/useReturnToApp'
import {
  useGetNotificationsQuery,
  useLazyGetUserSettingsQuery,
  useUpdateUserSettingsMutation,
} from '@/services/api/soicalApi'
import { useRefetchInView } from '@/services/api/useRefetchInView'
import { isNew, seenUntil } from '@/services/utils/alerts'

const FIRST_PAGE = { page: 1, pageSize: 100 }

/**
 * The alerts, and up to when they were seen before this visit. What is new counts as seen from now on, on all devices;
 * here it stays new until the next visit.
 */
export const useAlerts = () => {
  const isFocused = useIsFocused()
  const { data: list, error, isFetching, refetch } = useGetNotificationsQuery(FIRST_PAGE)
  const [getSettings] = useLazyGetUserSettingsQuery()
  const [updateSettings] = useUpdateUserSettingsMutation()
  const [seen, setSeen] = useState(() => ({ until: seenUntil(undefined) }))
  /** The settings are being asked or written: what is new can't be told yet. */
  const isBusy = useRef(true)
  const isVisited = isFocused && Boolean(list?.Records.length)

  const beginVisit = async () => {
    isBusy.current = true
    const { data, isSuccess } = await getSettings()
    if (!isSuccess) return
    isBusy.current = false
    // A record of its own, so that the same time begins a visit too.
    setSeen({ until: seenUntil(data) })
  }
  const beginInView = useEffectEvent(beginVisit)
  useRefetchInView({ refetch })
  useEffect(() => {
    if (isVisited) void beginInView()
  }, [isVisited])
  useReturnToApp(() => {
    if (isVisited) void beginVisit()
  })

  const markSeen = useEffectEvent(async () => {
    if (!isVisited || isBusy.current || !list?.Records.some(alert => isNew(alert, seen.until))) return
    isBusy.current = true
    await updateSettings({ AlertsSeenAt: new Date().toISOString() })
    isBusy.current = false
  })
  useEffect(() => void markSeen(), [list, seen])

  return { list, seen: seen.until, error, isFetching, refetch }
}
