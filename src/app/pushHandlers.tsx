import { useEffect } from 'react'

import { connectPushes, followPushes, type PushMessage, setBadge } from '@/platform/pushes'
import { emitRefreshSignal } from '@/platform/refreshSignal'
import { onSignOut } from '@/platform/session'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { DEVICE_TOKEN, NewNotificationFlagStorageKey } from '@/services/utils/constants'
import { navigateToDeepUrl } from '@/services/utils/urls'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { hideAllToasts, queueToast, SUCCESS_BACKGROUND } from '@/ui/toasts/showToast'

let unseenCount = 0

/** Lights the dot of the Alerts tab at the next start. */
const storeNewAlertsFlag = (hasNewAlerts: boolean) =>
  AsyncStorageUtils.setStringValue(NewNotificationFlagStorageKey, String(hasNewAlerts)).catch(error =>
    console.warn('The new-alerts flag could not be stored.', error),
  )

onSignOut(() => {
  unseenCount = 0
  void storeNewAlertsFlag(false)
  void setBadge(0)
  // A toast may show the previous user's data.
  hideAllToasts()
})

/** Can run without a mounted screen. */
export const myAsyncNotificationReceivedHandler = async () => {
  unseenCount += 1
  await setBadge(unseenCount)
  await storeNewAlertsFlag(true)
}

export const myAsyncForegroundNotificationReceivedHandler = ({ body, deeplinkUrl }: PushMessage) => {
  queueToast({
    text1: body,
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      leftIcon: () => <Icon name="Send" size={normalize(16)} color={colorPalette.error[900]} />,
      handlePress: () => void navigateToDeepUrl(deeplinkUrl),
    },
  })
  void storeNewAlertsFlag(true)
  emitRefreshSignal()
}

const handlers = {
  onToken: (token: string) => void AsyncStorageUtils.setStringValue(DEVICE_TOKEN, token).catch(() => undefined),
  onOpened: ({ deeplinkUrl }: PushMessage) => void navigateToDeepUrl(deeplinkUrl),
}

connectPushes({
  onForeground: myAsyncForegroundNotificationReceivedHandler,
  onBackground: myAsyncNotificationReceivedHandler,
})

/** Stores new push tokens, opens tapped notifications and clears the badge. */
export const useNotification = () => {
  useEffect(() => {
    void setBadge(0)
    return followPushes(handlers)
  }, [])
}
