import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import { showFailure } from '@/services/utils/failure'

/** Another traveller's profile. A cached one isn't requested again until sign-out. */
export const useTravellerProfile = (profileId: string) => {
  const ownId = useAuthContext().auth.user?.userId
  const { profile, profileRelationship, getProfile, getLevel } = useProfileContext()
  const { ensureCircles } = useCircleContext()
  const isFocused = useIsFocused()
  const isActive = useScreenActiveCheck()
  const [failure, setFailure] = useState<{ profileId: string; error: unknown }>()
  const [isFetching, setFetching] = useState(false)
  const known = profile.get(profileId)
  const level = profileRelationship.get(profileId)

  const loadProfile = async () => {
    setFetching(true)
    try {
      const { informationLevel } = await getProfile(profileId)
      if (informationLevel === 'low' || informationLevel === 'medium') await ensureCircles()
      setFailure(undefined)
    } catch (error) {
      setFailure({ profileId, error })
      if (isActive()) showFailure(error)
    }
    setFetching(false)
  }
  const loadFirst = useEffectEvent(() => {
    if (!known) void loadProfile()
  })
  useEffect(() => loadFirst(), [profileId])

  const loadMissingLevel = useEffectEvent(() => {
    if (known && !level && profileId !== ownId) getLevel(profileId).catch(() => undefined)
  })
  useEffect(() => {
    if (isFocused) loadMissingLevel()
  }, [isFocused, profileId])

  const error = failure?.profileId === profileId && !known ? failure.error : undefined
  return {
    profile: known,
    /** The level that the user grants this traveller; undefined while it is unknown. */
    level,
    isLoading: !known && !error,
    isFetching,
    error,
    reload: () => void loadProfile(),
  }
}
