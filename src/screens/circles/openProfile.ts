import { openScreen } from '@/platform/navigation'

/** Opens somebody's profile, or one's own. Whoever was invited without having an account has none. */
export const openProfile = (userId: string | undefined, ownId: string | undefined) => {
  if (!userId) return
  if (userId === ownId) openScreen('MenuStack', { screen: 'ProfileScreen' })
  else openScreen('MenuStack', { screen: 'ProfileOverviewScreen', params: { profileId: userId } })
}
