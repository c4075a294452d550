import { createContext, type ReactNode, useContext } from 'react'

import type { ExploreState } from './exploreReducer'
import { createExploreStore } from './exploreStore'
import { useContextStore } from './useContextStore'

type Explore = ExploreState & ReturnType<typeof createExploreStore>['operations']

export const ExploreContext = createContext<Explore | null>(null)

/** Shares the stays search between screens. */
export const ExploreProvider = ({ children }: { children: ReactNode }) => {
  const [state, { operations }] = useContextStore(createExploreStore)
  return <ExploreContext value={{ ...state, ...operations }}>{children}</ExploreContext>
}

export const useExploreContext = () => {
  const context = useContext(ExploreContext)
  if (!context) throw new Error('useexploreContext has to be used within ExploreProvider')
  return context
}
