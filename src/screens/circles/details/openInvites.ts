import { openScreen } from '@/platform/navigation'

/** Invites to the context's current circle. */
export const openInvites = () => openScreen('CirclesStack', { screen: 'CreateCircleAddFromContactsScreen' })
