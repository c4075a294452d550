import { useEffect, useEffectEvent, useState } from 'react'

import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { Profile } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'

const notLoaded: Partial<Profile> = {}

/** The user's own profile, requested unless it is cached. */
export const useOwnProfile = () => {
  const userId = useAuthContext().auth.user?.userId
  const { profile, getMyProfile } = useProfileContext()
  const isOpen = useScreenActiveCheck()
  const [error, setError] = useState<unknown>()
  const own = userId ? (profile.get(userId) as Profile | undefined) : undefined

  const loadMyProfile = async () => {
    setError(undefined)
    try {
      await getMyProfile()
    } catch (failure) {
      setError(failure ?? 'Not found.')
      if (isOpen()) showFailure(failure)
    }
  }

  const loadFirst = useEffectEvent(() => {
    if (userId && !own) void loadMyProfile()
  })
  useEffect(() => loadFirst(), [userId])

  return {
    userId,
    /** Empty until it has loaded. */
    profile: own ?? notLoaded,
    isLoading: !own && !error,
    error: own ? undefined : error,
    reload: () => void loadMyProfile(),
  }
}
