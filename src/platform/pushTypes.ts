export type PushMessage = {
  body: string
  deeplinkUrl?: string
}

export type PushHandlers = {
  /** The device's address for push messages; it can change while the app runs. */
  onToken: (token: string) => void
  onForeground: (message: PushMessage) => void
  onBackground: (message: PushMessage) => void | Promise<void>
  /** A message was tapped, also the one that started the app. */
  onOpened: (message: PushMessage) => void
}
