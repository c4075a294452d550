import { useEffect } from 'react'

import type { Profile } from '@/services/records/social'

import { useAuthContext } from './AuthContext'
import { useProfileContext } from './ProfileContext'

const notLoaded: Partial<Profile> = {}

/** The own profile, loaded on first use and empty until then. */
export const useProfile = () => {
  const userId = useAuthContext().auth.user?.userId
  const { profile, getMyProfile } = useProfileContext()
  const isMissing = userId !== undefined && !profile.has(userId)

  useEffect(() => {
    if (!isMissing) return
    getMyProfile().catch(() => {
      // Forms stay without prefilled values.
    })
  }, [isMissing, getMyProfile])

  // The own entry is always a full profile.
  const userProfile = ((userId && profile.get(userId)) || notLoaded) as Partial<Profile>
  return { userProfile, profile }
}
