export type PushMessage = {
  body: string
  deeplinkUrl?: string
}

/** What happens to a message that arrives. */
export type PushReceivers = {
  onForeground: (message: PushMessage) => void
  onBackground: (message: PushMessage) => void | Promise<void>
}

export type PushFollowers = {
  /** The device's address for push messages; it can change while the app runs. */
  onToken: (token: string) => void
  /** A message was tapped, also the one that started the app. */
  onOpened: (message: PushMessage) => void
}
