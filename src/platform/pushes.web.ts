import { idToken, listenToAuth } from './identity'
import type { PushFollowers, PushMessage, PushReceivers } from './pushTypes'
import { settings } from './settings'
import { wait } from './wait'

export type { PushMessage } from './pushTypes'

const PAUSE_MS = 3000

/** Reads messages until the connection ends. Resolves with whether to reconnect. */
const listen = async (token: string, signal: AbortSignal, onMessage: (message: PushMessage) => void) => {
  // An `EventSource` can't send headers, and the token doesn't belong in the URL.
  const headers = { Authorization: `Bearer ${token}` }
  // With its cache, the browser would hold back a second tab's request until this one has ended.
  const response = await fetch(settings.pushes, { cache: 'no-store', headers, signal })
  if (!response.ok || !response.body) return false
  const reader = response.body.pipeThrough(new TextDecoderStream()).getReader()
  let text = ''
  for (;;) {
    const { done, value } = await reader.read()
    if (done) return true
    const events = (text + value).split('\n\n')
    text = events.pop() ?? ''
    for (const event of events) if (event.startsWith('data: ')) onMessage(JSON.parse(event.slice(6)) as PushMessage)
  }
}

// One per page: a hot reload would open another, and browsers limit the connections to one host.
let connection: AbortController | undefined

/** Browsers receive no real pushes; the mock backend sends them to the open app. */
export const connectPushes = ({ onForeground, onBackground }: PushReceivers) => {
  if (!settings.pushes) return

  const show = (message: PushMessage) => {
    if (document.hidden) void onBackground(message)
    else onForeground(message)
  }

  const connect = async () => {
    connection?.abort()
    connection = new AbortController()
    const { signal } = connection
    for (;;) {
      const token = await idToken().catch(() => undefined)
      if (!token || signal.aborted) return
      const canReconnect = await listen(token, signal, show).catch(() => true)
      if (!canReconnect || signal.aborted) return
      await wait(PAUSE_MS)
    }
  }

  listenToAuth(event => {
    if (['signedIn', 'signInWithRedirect', 'signedOut', 'tokenRefresh'].includes(event)) void connect()
  })
  void connect()
}

export const followPushes = (_handlers: PushFollowers) => () => undefined

export const requestPushToken = async (): Promise<string | undefined> => undefined

export const releasePushToken = async () => undefined

export const setBadge = async (count: number) => {
  await navigator.setAppBadge?.(count).catch(() => undefined)
}
