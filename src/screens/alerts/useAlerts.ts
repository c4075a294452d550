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
 * The alerts and the time up to which they were seen before this visit. New ones are marked as seen on the service at
 * once, but stay in the section "New" until the next visit.
 */
export const useAlerts = () => {
  const isFocused = useIsFocused()
  const { data: list, error, isFetching, refetch } = useGetNotificationsQuery(FIRST_PAGE)
  const [getSettings] = useLazyGetUserSettingsQuery()
  const [updateSettings] = useUpdateUserSettingsMutation()
  const [seen, setSeen] = useState<{ until: number }>()
  /** True while the settings are requested or written. */
  const isBusy = useRef(true)
  /** The time written last; the next visit starts with it until the settings have loaded. */
  const marked = useRef<number>(undefined)
  const isVisited = isFocused && Boolean(list?.Records.length)

  const beginVisit = async () => {
    isBusy.current = true
    const { data, isSuccess } = await getSettings()
    isBusy.current = !isSuccess
    // A new object triggers the effect below for an equal time too.
    if (isSuccess || !seen) setSeen({ until: seenUntil(data) })
  }
  const beginInView = useEffectEvent(beginVisit)
  useRefresh(refetch)
  useEffect(() => {
    if (!isVisited) return
    void beginInView()
    return () => {
      const { current: until } = marked
      // Another device may have written a later time.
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
    // Use the service's clock: a fast device clock would mark later alerts as seen.
    const until = Math.max(...news.map(({ CreatedAt }) => Date.parse(CreatedAt))) + 1
    const { error: failure } = await updateSettings({ AlertsSeenAt: new Date(until).toISOString() })
    if (!failure) marked.current = until
    isBusy.current = false
  })
  useEffect(() => void markSeen(), [list, seen])

  return { list, seen: seen?.until, error, isFetching, refetch }
}
