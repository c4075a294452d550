export type PushMessage = {
  body: string
  deeplinkUrl?: string
}

export type PushReceivers = {
  onForeground: (message: PushMessage) => void
  onBackground: (message: PushMessage) => void | Promise<void>
}

export type PushFollowers = {
  /** The device's push token, which can change while the app runs. */
  onToken: (token: string) => void
  /** A message was tapped, also the one that started the app. */
  onOpened: (message: PushMessage) => void
}
