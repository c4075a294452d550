import { isSigningOut, onSignOut } from './session'

export type AlertButton = {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

type AlertOptions = {
  /** Neither the back button, Escape nor a press beside the alert closes it. */
  onlyButtonCloses?: boolean
}

export type QueuedAlert = {
  id: number
  title: string
  message?: string
  buttons: AlertButton[]
  options: AlertOptions
}

// Browsers show no alert of the toolkit's, Android drops one for the next, and neither phone shows what is told while
// another app lies over this one. So alerts wait here for the host that shows them one by one.
let queue: QueuedAlert[] = []
let nextId = 1
const listeners = new Set<() => void>()

const changed = (next: QueuedAlert[]) => {
  queue = next
  listeners.forEach(listener => listener())
}

export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
) => {
  if (!isSigningOut()) changed([...queue, { id: nextId++, title, message, buttons, options }])
}

export const subscribeToAlerts = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const currentAlert = (): QueuedAlert | undefined => queue[0]

/** What they tell is no longer true. */
export const takeBackAlerts = () => changed([])
onSignOut(takeBackAlerts)

/** Closes the alert, then runs the pressed button's action; the next one in the queue follows. */
export const answerAlert = (alert: QueuedAlert, button?: AlertButton) => {
  // A phone goes on showing what was taken back.
  if (!queue.includes(alert)) return
  changed(queue.filter(other => other !== alert))
  button?.onPress?.()
}

/** The answer of somebody who closes the alert without a button: its cancel, or the only one that there is. */
export const closeAlert = (alert: QueuedAlert) => {
  const { buttons } = alert
  answerAlert(alert, buttons.find(isCancel) ?? (buttons.length === 1 ? buttons[0] : undefined))
}

export const isCancel = ({ style }: AlertButton) => style === 'cancel'
