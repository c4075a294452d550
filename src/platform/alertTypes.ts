export type AlertButton = {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export type AlertOptions = {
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
