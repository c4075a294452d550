import { useEffect } from 'react'

import { followPushes, setBadge } from '@/platform/pushes'

import { pushFollowers } from './pushHandlers'

/** Follows the push address and tapped messages while the app is open; opening it clears the badge. */
export const useNotification = () => {
  useEffect(() => {
    void setBadge(0)
    return followPushes(pushFollowers)
  }, [])
}
