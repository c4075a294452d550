import { useNavigation } from '@react-navigation/native'

import { CircleInvitesWrapper } from '@/screens/circles'
import { AmazingDeals } from '@/screens/stays'

const TABS_BACK_AFTER_MS = 600

/** What Home shows once the features behind it have come: invitations into circles, and hotel deals. */
export const HomeOffers = () => {
  const navigation = useNavigation<{ setOptions: (options: { tabBarStyle: { display: 'flex' } }) => void }>()

  // Whatever has hidden the tabs meanwhile, they are the way on from here.
  const showTabs = () =>
    setTimeout(() => navigation.setOptions({ tabBarStyle: { display: 'flex' } }), TABS_BACK_AFTER_MS)

  return (
    <>
      <CircleInvitesWrapper onClose={showTabs} />
      <AmazingDeals />
    </>
  )
}
