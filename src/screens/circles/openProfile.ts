import { openScreen } from '@/platform/navigation'

/** Opens the user's own profile or another one; invited contacts without an account have none. */
export const openProfile = (userId: string | undefined, ownId: string | undefined) => {
  if (!userId) return
  if (userId === ownId) openScreen('MenuStack', { screen: 'ProfileScreen' })
  else openScreen('MenuStack', { screen: 'ProfileOverviewScreen', params: { profileId: userId } })
}
