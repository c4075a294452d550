import { useAuthContext } from '@/services/contexts/AuthContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { Profile } from '@/services/records/social'

/** The user's current profile; the one in the route parameters may be stale. */
export const useKnownProfile = (given: Partial<Profile> = {}) => {
  const { profile } = useProfileContext()
  const own = profile.get(useAuthContext().auth.user?.userId ?? '')
  return (own as Profile | undefined) ?? given
}
