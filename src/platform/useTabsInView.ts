import { useSyncExternalStore } from 'react'

import { navigationRef } from './navigation'

const follow = (changed: () => void) => navigationRef.addListener('state', changed)
const areInView = () => navigationRef.getRootState()?.routes.at(-1)?.name === 'TabNavigator'

/** Whether people are in one of the tabs, whichever it is, and not on a screen above them. */
export const useTabsInView = () => useSyncExternalStore(follow, areInView)
