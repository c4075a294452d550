import { useEffect, useRef } from 'react'

import { useAuthContext } from '@/services/contexts/AuthContext'
import { useAppDispatch } from '@/services/store/hooks'
import { isNew, seenUntil } from '@/services/utils/alerts'

import { soicalApi } from './soicalApi'

/**
 * Gives a function that sets the dot on the Alerts tab by what the service knows, so that an alert seen in one window
 * or on one device is seen in all. While nobody answers, the dot stays as it is.
 */
export const useAlertsDot = () => {
  const dispatch = useAppDispatch()
  const { auth, updateAuth } = useAuthContext()
  const userId = auth.user?.userId
  const signedIn = useRef(userId)
  useEffect(() => {
    signedIn.current = userId
  }, [userId])

  return async () => {
    const afresh = { forceRefetch: true, subscribe: false }
    const { getNotifications, getUserSettings } = soicalApi.endpoints
    const [alerts, settings] = await Promise.all([
      dispatch(getNotifications.initiate({ page: 1, pageSize: 1 }, afresh)),
      dispatch(getUserSettings.initiate(undefined, afresh)),
    ])
    if (alerts.error || settings.error || signedIn.current !== userId) return
    const newest = alerts.data?.Records[0]
    updateAuth({ isNewAlerts: newest !== undefined && isNew(newest, seenUntil(settings.data)) })
  }
}
