import { useAuthContext } from '@/services/contexts/AuthContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { Profile } from '@/services/records/social'

/** One's own profile as it is by now; what a screen was opened with may have been changed above it. */
export const useKnownProfile = (given: Partial<Profile> = {}) => {
  const { profile } = useProfileContext()
  const own = profile.get(useAuthContext().auth.user?.userId ?? '')
  return (own as Profile | undefined) ?? given
}
