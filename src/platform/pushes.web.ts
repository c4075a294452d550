import { idToken, listenToAuth } from './identity'
import type { PushFollowers, PushMessage, PushReceivers } from './pushTypes'
import { settings } from './settings'

export type { PushMessage } from './pushTypes'

/** Browsers get no real pushes. While developing, the local backend sends them to the open app. */
export const connectPushes = ({ onForeground, onBackground }: PushReceivers) => {
  if (!settings.pushes) return
  let source: EventSource | undefined

  const connect = async () => {
    const token = await idToken().catch(() => undefined)
    source?.close()
    source = undefined
    if (!token) return
    source = new EventSource(`${settings.pushes}?token=${encodeURIComponent(token)}`)
    source.onmessage = ({ data }) => {
      const message = JSON.parse(data) as PushMessage
      if (document.hidden) void onBackground(message)
      else onForeground(message)
    }
  }

  listenToAuth(event => {
    if (['signedIn', 'signInWithRedirect', 'signedOut', 'tokenRefresh'].includes(event)) void connect()
  })
  void connect()
}

export const followPushes = (_handlers: PushFollowers) => () => undefined

export const setBadge = async (count: number) => {
  await navigator.setAppBadge?.(count).catch(() => undefined)
}
