import type { NavigatorScreenParams, StaticParamList } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { toCome } from '@/screens/placeholder/toCome'
import type { ChosenPeopleParams, PickedPhotoParams } from '@/services/records/routes'
import type { Circle, Contact, ContactRequest, PhoneContact } from '@/services/records/social'

import { circles } from '../features'

const tree = createNativeStackNavigator({
  screenOptions: { headerShown: false },
  screens: {
    // Making a circle. The first screen opens when none is named.
    CreateCircleNameScreen: toCome('New circle'),
    CreateCircleImageUploadScreen: toCome<{ name: string }>('Circle photo'),
    CreateCirclePickImageScreen: circles('CreateCirclePickImageScreen'),
    CreateCircleImageCrop: toCome<{ name: string } & PickedPhotoParams>('Circle photo'),
    CreateCircleImageUploadedScreen: toCome<{
      name: string
      imageUrl: string
      croppedImage: string
      imageExtension?: string
    }>('Circle photo'),
    CreateCircleAddMemberScreen: toCome('Members'),

    // Inviting people
    CreateCircleAddFromContactsScreen: toCome<
      { duringCircleCreation?: boolean; addedUsers?: ContactRequest[] } | undefined
    >('Contacts'),
    CreateCircleAddContact: toCome<{ duringCircleCreation?: boolean } | undefined>('New contact'),
    EditContact: toCome<{ data: Contact | PhoneContact }>('Contact'),
    ReviewInviteListScreen: toCome<ChosenPeopleParams>('Invitations'),
    InviteToCircleScreen: toCome<ChosenPeopleParams>('Invite to circle'),

    // The circle itself
    CircleDetails: toCome<
      | {
          circleId?: string
          circleDetails?: Circle
          invitesSent?: string | false
          refreshTrigger?: number
          selectedTab?: 'Trips'
        }
      | undefined
    >('Circle'),
    EditCircle: toCome<{ id: string; name: string } & PickedPhotoParams>('Edit circle'),
    LeaveCircleScreen: toCome<{ circleId: string; id: string; name: string }>('Leave circle'),
  },
})

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      CirclesStack: NavigatorScreenParams<StaticParamList<typeof tree>> | undefined
    }
  }
}

export const CirclesStack = tree.getComponent()
