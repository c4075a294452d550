import { useEffect, useSyncExternalStore } from 'react'
import { Alert } from 'react-native'

import { answerAlert, closeAlert, currentAlert, subscribeToAlerts } from '@/platform/alert'
import { waitForForeground } from '@/platform/waitForForeground'

/** Phones show native alerts. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(subscribeToAlerts, currentAlert)

  useEffect(() => {
    if (!alert) return
    let isCurrent = true
    const { title, message, options } = alert
    const buttons = alert.buttons.map(button => ({ ...button, onPress: () => answerAlert(alert, button) }))
    const show = async () => {
      await waitForForeground()
      if (!isCurrent) return
      Alert.alert(title, message, buttons, {
        cancelable: !options.onlyButtonCloses,
        onDismiss: () => closeAlert(alert),
      })
    }
    void show()
    return () => {
      isCurrent = false
    }
  }, [alert])

  return null
}
