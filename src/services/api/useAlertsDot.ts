import { onSignOut } from '@/platform/session'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useAppDispatch } from '@/services/store/hooks'
import { isNew, seenUntil } from '@/services/utils/alerts'

import { soicalApi } from './soicalApi'

/** Up to when the alerts have been seen here: the service hears of it later. */
let seenHere = 0
/** Counts what the dot has been told by: an answer that was asked for before doesn't count. */
let news = 0
onSignOut(() => {
  seenHere = 0
  news += 1
})

export const noteAlertsSeen = (until: number) => {
  seenHere = Math.max(seenHere, until)
}

export const useAlertsDot = () => {
  const dispatch = useAppDispatch()
  const { updateAuth } = useAuthContext()

  return {
    /** A push has told of an alert. */
    light: () => {
      news += 1
      updateAuth({ isNewAlerts: true })
    },
    /**
     * Sets it by what the service knows, so that an alert seen in one window or on one device is seen in all. While
     * nobody answers, it stays as it is.
     */
    look: async () => {
      news += 1
      const own = news
      const afresh = { forceRefetch: true, subscribe: false }
      const { getNotifications, getUserSettings } = soicalApi.endpoints
      const [alerts, settings] = await Promise.all([
        dispatch(getNotifications.initiate({ page: 1, pageSize: 1 }, afresh)),
        dispatch(getUserSettings.initiate(undefined, afresh)),
      ])
      if (alerts.error || settings.error || own !== news) return
      const newest = alerts.data?.Records[0]
      const seen = Math.max(seenUntil(settings.data), seenHere)
      updateAuth({ isNewAlerts: newest !== undefined && isNew(newest, seen) })
    },
  }
}
