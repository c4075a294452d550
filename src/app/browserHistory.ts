import { Linking } from 'react-native'

import { openAppLink } from '@/platform/pendingLink'

import { links } from './deepLinks'

/** Phones open the app's links through the system and go back by themselves. */
export const linking: typeof links = {
  ...links,
  // The library would open one at once, whatever screen is there.
  subscribe: () => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (links.filter?.(url)) void openAppLink(url)
    })
    return () => subscription.remove()
  },
}
export const stateOfAddress = () => undefined
export const followNavigation = () => () => undefined
