import { openScreen } from '@/platform/navigation'

/** Starts inviting people to the circle whose page is open. */
export const openInvites = () => openScreen('CirclesStack', { screen: 'CreateCircleAddFromContactsScreen' })
