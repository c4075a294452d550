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
  const [fetchedId, setFetchedId] = useState<string>()
  const isFetching = fetchedId === profileId
  const known = profile.get(profileId)
  const level = profileRelationship.get(profileId)

  const loadProfile = async () => {
    setFetchedId(profileId)
    try {
      const { informationLevel } = await getProfile(profileId)
      if (informationLevel === 'low' || informationLevel === 'medium') await ensureCircles()
      setFailure(undefined)
    } catch (error) {
      setFailure({ profileId, error })
      if (isActive()) showFailure(error)
    }
    setFetchedId(id => (id === profileId ? undefined : id))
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

  // The page waits for everything that `loadProfile` requests, or it would appear piece by piece.
  const isIncomplete = !known || isFetching
  const error = failure?.profileId === profileId && isIncomplete ? failure.error : undefined
  return {
    profile: error ? undefined : known,
    /** The level that the user grants this traveller; undefined while it is unknown. */
    level,
    isLoading: isIncomplete && !error,
    isFetching,
    error,
    reload: () => void loadProfile(),
  }
}
