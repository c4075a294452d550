import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import { showFailure } from '@/services/utils/failure'

/**
 * Somebody's profile. It is asked for each time it comes into view, since they may show less of themselves by then;
 * what is known already stands there meanwhile.
 */
export const useTravellerProfile = (profileId: string) => {
  const { profile, profileRelationship, getProfile } = useProfileContext()
  const { ensureCircles } = useCircleContext()
  const isInView = useIsFocused()
  const isOpen = useScreenActiveCheck()
  const [failure, setFailure] = useState<{ of: string; error: unknown }>()
  const [isFetching, setFetching] = useState(false)
  const held = profile.get(profileId)

  const ask = async () => {
    const { informationLevel } = await getProfile(profileId)
    const showsMore = informationLevel === 'low' || informationLevel === 'medium'
    if (showsMore) await ensureCircles()
  }
  const loadProfile = useEffectEvent(async () => {
    const isFirst = !held
    setFetching(true)
    await ask().then(
      () => setFailure(undefined),
      error => {
        setFailure({ of: profileId, error })
        if (isFirst && isOpen()) showFailure(error)
      },
    )
    setFetching(false)
  })
  const [round, setRound] = useState(0)
  useEffect(() => {
    if (isInView) void loadProfile()
  }, [isInView, profileId, round])

  const error = failure?.of === profileId && !held ? failure.error : undefined
  return {
    profile: held,
    /** The level that one grants this person; nothing while it isn't known. */
    level: profileRelationship.get(profileId),
    isLoading: !held && !error,
    isFetching,
    error,
    reload: () => setRound(round + 1),
  }
}
