import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { guardScreen } from '../ErrorBoundary'
import { circles } from '../features'
import { stackOptions } from '../stackOptions'

const tree = createNativeStackNavigator({
  screenOptions: stackOptions,
  screenLayout: guardScreen,
  screens: {
    // Circle creation. The first route is the initial one.
    CreateCircleNameScreen: circles('CreateCircleNameScreen'),
    CreateCircleImageUploadScreen: circles('CreateCircleImageUploadScreen'),
    CreateCirclePickImageScreen: circles('CreateCirclePickImageScreen'),
    CreateCircleImageCrop: circles('CreateCircleImageCrop'),
    CreateCircleImageUploadedScreen: circles('CreateCircleImageUploadedScreen'),
    CreateCircleAddMemberScreen: circles('CreateCircleAddMemberScreen'),

    // Invitations
    CreateCircleAddFromContactsScreen: circles('CreateCircleAddFromContactsScreen'),
    CreateCircleAddContact: circles('CreateCircleAddContact'),
    EditContact: circles('EditContact'),
    ReviewInviteListScreen: circles('ReviewInviteListScreen'),
    InviteToCircleScreen: circles('InviteToCircleScreen'),

    // Circle details
    CircleDetails: circles('CircleDetails'),
    EditCircle: circles('EditCircle'),
    LeaveCircleScreen: circles('LeaveCircleScreen'),
  },
})

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CirclesStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const CirclesStack = tree.getComponent()
