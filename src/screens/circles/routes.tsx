import type { NavigatorScreenParams } from '@react-navigation/native'

import { placeholderStack } from '../placeholder/placeholderStack'

export type CirclesStackParams = {
  CircleDetails: { circleId: string; refreshTrigger?: number }
  InviteToCircleScreen: undefined
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      CirclesStack: NavigatorScreenParams<CirclesStackParams>
    }
  }
}

export const CirclesStack = placeholderStack<CirclesStackParams>({
  CircleDetails: 'Circle',
  InviteToCircleScreen: 'Invite to circle',
})
