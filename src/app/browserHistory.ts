import { Linking } from 'react-native'

import { openAppLink } from '@/platform/pendingLink'

import { links } from './deepLinks'

/** On phones the system opens links and handles Back. */
export const linking: typeof links = {
  ...links,
  // The library would open a link at once, also above completion steps.
  subscribe: () => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (links.filter?.(url)) void openAppLink(url)
    })
    return () => subscription.remove()
  },
}
export const stateOfUrl = () => undefined
export const followNavigation = () => () => undefined
