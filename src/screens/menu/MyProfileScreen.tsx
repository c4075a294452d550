import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { hasLargeHeight, hasNotch, screenHeight } from '@/services/utils/device'

import type { OwnProfileParams } from './ownProfileParams'
import { ProfileDetails } from './ProfileDetails'

export const MyProfileScreen: ScreenOf<Partial<OwnProfileParams> | undefined> = ({ route }) => (
  <ProfileDetails
    onEdit={() => openScreen('MenuStack', { screen: 'ProfileScreen' })}
    profile={route.params?.profile ?? {}}
    sheetHeight={screenHeight * (hasNotch || hasLargeHeight ? 0.28 : 0.35)}
  />
)
