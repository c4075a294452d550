import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useRefresh } from '@/platform/useRefresh'
import { useReturnToApp } from '@/platform/useReturnToApp'
import {
  useGetNotificationsQuery,
  useLazyGetUserSettingsQuery,
  useUpdateUserSettingsMutation,
} from '@/services/api/soicalApi'
import { isNew, seenUntil } from '@/services/utils/alerts'

const FIRST_PAGE = { page: 1, pageSize: 100 }

/**
 * The alerts, and up to when they were seen before this visit. What is new counts as seen from now on, on all devices;
 * here it stays new until the next visit. Until that time is known, nobody can tell which alerts are new.
 */
export const useAlerts = () => {
  const isFocused = useIsFocused()
  const { data: list, error, isFetching, refetch } = useGetNotificationsQuery(FIRST_PAGE)
  const [getSettings] = useLazyGetUserSettingsQuery()
  const [updateSettings] = useUpdateUserSettingsMutation()
  const [seen, setSeen] = useState<{ until: number }>()
  /** The settings are being asked or written: what is new can't be told yet. */
  const isBusy = useRef(true)
  /** What the next visit begins with, until it has asked. */
  const marked = useRef<number>(undefined)
  const isVisited = isFocused && Boolean(list?.Records.length)

  const beginVisit = async () => {
    isBusy.current = true
    const { data, isSuccess } = await getSettings()
    isBusy.current = !isSuccess
    // A record of its own, so that the same time begins a visit too.
    if (isSuccess || !seen) setSeen({ until: seenUntil(data) })
  }
  const beginInView = useEffectEvent(beginVisit)
  useRefresh(refetch)
  useEffect(() => {
    if (!isVisited) return
    void beginInView()
    return () => {
      const { current: until } = marked
      // Another device may have seen more since.
      if (until) setSeen(before => ({ until: Math.max(until, before?.until ?? 0) }))
    }
  }, [isVisited])
  useReturnToApp(() => {
    if (isVisited) void beginVisit()
  })

  const markSeen = useEffectEvent(async () => {
    const news = (seen && list?.Records.filter(alert => isNew(alert, seen.until))) ?? []
    if (!isVisited || isBusy.current || news.length === 0) return
    isBusy.current = true
    // By the service's clock: one that is fast here would hide what comes next.
    const until = Math.max(...news.map(({ CreatedAt }) => Date.parse(CreatedAt))) + 1
    const { error: failure } = await updateSettings({ AlertsSeenAt: new Date(until).toISOString() })
    if (!failure) marked.current = until
    isBusy.current = false
  })
  useEffect(() => void markSeen(), [list, seen])

  return { list, seen: seen?.until, error, isFetching, refetch }
}
