import { useEffect, useSyncExternalStore } from 'react'
import { Alert, StyleSheet } from 'react-native'

import { answerAlert, closeAlert, currentAlert, type QueuedAlert, subscribeToAlerts } from '@/platform/alert'
import { waitForForeground } from '@/platform/waitForForeground'
import { Button } from '@/ui/button/Button'
import { Panel } from '@/ui/popups/Panel'
import { Text } from '@/ui/text/Text'
import { normalize } from '@/ui/theme/normalize'

/** Phones show native alerts, except for those with `isPanel`. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(subscribeToAlerts, currentAlert)

  useEffect(() => {
    if (!alert || alert.options.isPanel) return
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

  return alert?.options.isPanel ? <AlertPanel alert={alert} key={alert.id} /> : null
}

const AlertPanel = ({ alert }: { alert: QueuedAlert }) => (
  <Panel height={195} label={alert.title}>
    <Text h5 role="heading" style={styles.title}>
      {alert.title}
    </Text>
    <Text body_1 style={styles.message}>
      {alert.message}
    </Text>
    {alert.buttons.map(button => (
      <Button fullWidth key={button.text} onPress={() => answerAlert(alert, button)} text={button.text} />
    ))}
  </Panel>
)

const styles = StyleSheet.create({
  title: { fontWeight: '700', textAlign: 'center' },
  message: { marginVertical: normalize(10), textAlign: 'center' },
})
