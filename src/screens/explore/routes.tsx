import type { NavigatorScreenParams } from '@react-navigation/native'

import { placeholderStack } from '../placeholder/placeholderStack'

export type ExploreStackParams = {
  ExploreSearch: undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      ExploreStack: NavigatorScreenParams<ExploreStackParams>
      ChooseFare: undefined
    }
  }
}

export const ExploreStack = placeholderStack<ExploreStackParams>({
  ExploreSearch: 'Explore',
})
