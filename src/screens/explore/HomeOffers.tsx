import { useNavigation } from '@react-navigation/native'

import { CircleInvitesWrapper } from '@/screens/circles'
import { AmazingDeals } from '@/screens/stays'

const TABS_BACK_AFTER_MS = 600

/** The parts of Home whose features are loaded lazily. */
export const HomeOffers = () => {
  const navigation = useNavigation<{ setOptions: (options: { tabBarStyle: { display: 'flex' } }) => void }>()

  // Ensures that the tab bar is visible after the invitations have closed.
  const showTabs = () =>
    setTimeout(() => navigation.setOptions({ tabBarStyle: { display: 'flex' } }), TABS_BACK_AFTER_MS)

  return (
    <>
      <CircleInvitesWrapper onClose={showTabs} />
      <AmazingDeals />
    </>
  )
}
