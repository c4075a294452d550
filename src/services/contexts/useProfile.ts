import { useEffect } from 'react'

import type { Profile } from '@/services/records/social'

import { useAuthContext } from './AuthContext'
import { useProfileContext } from './ProfileContext'

const notLoaded: Partial<Profile> = {}

/** The signed-in person's own profile, loaded when nobody has done so yet. It is empty until then. */
export const useProfile = () => {
  const userId = useAuthContext().auth.user?.userId
  const { profile, getMyProfile } = useProfileContext()
  const isMissing = userId !== undefined && !profile.has(userId)

  useEffect(() => {
    if (!isMissing) return
    getMyProfile().catch(() => {
      // Forms that would have been filled in stay empty.
    })
  }, [isMissing, getMyProfile])

  // One's own entry always holds the whole profile.
  const userProfile = ((userId && profile.get(userId)) || notLoaded) as Partial<Profile>
  return { userProfile, profile }
}
