import { createSignal } from './createSignal'
import { isSigningOut, onSignOut } from './session'

export type AlertButton = {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

type AlertOptions = {
  /** Back, Escape and a press outside don't close the alert. */
  onlyButtonCloses?: boolean
  /** Phones show a box of the app's own design instead of the native alert; only its button closes it. */
  isPanel?: boolean
}

export type QueuedAlert = {
  id: number
  title: string
  message?: string
  buttons: AlertButton[]
  options: AlertOptions
}

// The toolkit has no alerts in browsers, Android replaces an open alert by the next one, and alerts shown while the app
// is in the background get lost. So alerts are queued here, and `AlertHost` shows them one by one.
let queue: QueuedAlert[] = []
let nextId = 1
const changes = createSignal()

const changed = (next: QueuedAlert[]) => {
  queue = next
  changes.emit()
}

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
) => {
  if (!isSigningOut()) changed([...queue, { id: nextId++, title, message, buttons, options }])
}

export const subscribeToAlerts = changes.subscribe

export const currentAlert = (): QueuedAlert | undefined => queue[0]

export const clearAlerts = () => changed([])
onSignOut(clearAlerts)

/** Closes the alert, then runs the pressed button's action. */
export const answerAlert = (alert: QueuedAlert, button?: AlertButton) => {
  // The system's dialog can outlive `clearAlerts`.
  if (!queue.includes(alert)) return
  changed(queue.filter(other => other !== alert))
  button?.onPress?.()
}

/** Closing without a button runs the "cancel" button, or the only one. */
export const closeAlert = (alert: QueuedAlert) => {
  const { buttons } = alert
  answerAlert(alert, buttons.find(isCancel) ?? (buttons.length === 1 ? buttons[0] : undefined))
}

export const isCancel = ({ style }: AlertButton) => style === 'cancel'
