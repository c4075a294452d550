import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { normalize } from '@/ui/theme'

import type { OwnProfileParams } from './ownProfileParams'
import { ProfileDetails } from './ProfileDetails'
import { useKnownProfile } from './useKnownProfile'

export const EditProfileScreen: ScreenOf<OwnProfileParams> = ({ route }) => (
  <ProfileDetails
    hasClose
    onEdit={() => openScreen('MenuStack', { screen: 'AccountInfo' })}
    profile={useKnownProfile(route.params.profile)}
    sheetHeight={normalize(180)}
  />
)
