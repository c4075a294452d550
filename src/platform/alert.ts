import { Alert } from 'react-native'

import type { AlertButton, AlertOptions, QueuedAlert } from './alertTypes'
import { isPersonLeaving } from './personLeft'

export type { AlertButton, AlertOptions }

/** The system's own alert. It queues by itself. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => {
  if (!isPersonLeaving()) Alert.alert(title, message, buttons, { cancelable: !options?.onlyButtonCloses })
}

/** Only the browser draws its alerts itself; those of a phone close by a press alone. */
export const subscribeToAlerts = (_listener: () => void) => () => undefined
export const currentAlert = (): QueuedAlert | undefined => undefined
export const answerAlert = (_button?: AlertButton) => undefined
export const takeBackAlerts = () => undefined
