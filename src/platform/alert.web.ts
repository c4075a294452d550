import type { AlertButton, AlertOptions, QueuedAlert } from './alertTypes'
import { isPersonLeaving } from './personLeft'

export type { AlertButton, AlertOptions }

// The toolkit's alert shows nothing in a browser, so alerts wait here for the dialog that draws them.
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
  if (!isPersonLeaving()) changed([...queue, { id: nextId++, title, message, buttons, options }])
}

export const subscribeToAlerts = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const currentAlert = (): QueuedAlert | undefined => queue[0]

/** What they tell is no longer true. */
export const takeBackAlerts = () => changed([])

/** Closes the alert that shows, then runs the pressed button's action; the next one in the queue follows. */
export const answerAlert = (button?: AlertButton) => {
  changed(queue.slice(1))
  button?.onPress?.()
}
