import type { NavigatorScreenParams } from '@react-navigation/native'

import { placeholderStack } from '../placeholder/placeholderStack'

export type ExploreStackParams = {
  ExploreSearch: undefined
  ThemesPage: { themeId?: number | null }
  AddToTripList: { entityId: string | number | null; searchRequest: object | null }
  AddToTripPlan: {
    entityId: string | number | null
    searchRequest: object | null
    entityType: string | null
    description: string | null
  }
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
  ThemesPage: 'Trip theme',
  AddToTripList: 'Save to a trip',
  AddToTripPlan: 'Save to a trip',
})
