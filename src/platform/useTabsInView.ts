import { useSyncExternalStore } from 'react'

import { navigationRef } from './navigation'

const follow = (changed: () => void) => navigationRef.addListener('state', changed)
const areInView = () => navigationRef.getRootState()?.routes.at(-1)?.name === 'TabNavigator'

/** False while a screen above the tabs is open. */
export const useTabsInView = () => useSyncExternalStore(follow, areInView)
