/*
 * Decides when a one-time explanation opens. An effect reads a stored flag for the trip, an unseen
 * trip arms useOpenWhenIdle, and dismissal hides the explanation and stores the flag.
 */
import { useEffect, useState } from 'react'

import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { useAppSelector } from '@/services/store/hooks'

const keyOf = (tripId: string) => `hasSeenThemeInfo_${tripId}`

/** Shows the explanation of the theme switch once per trip and device. */
export const useThemeInfo = (hasTheme: boolean) => {
  const tripId = useAppSelector(({ trips }) => trips.tripExploreId || trips.selectedTrip.id || '')
  const [isUnseen, setUnseen] = useState(false)
  const [isVisible, setVisible] = useState(false)

  useEffect(() => {
    setUnseen(false)
    if (!hasTheme || !tripId) return setVisible(false)
    // The cleanup clears this, so a slow read for the previous trip can't mark the next one as
    // unseen.
    let isCurrent = true
    const checkFirstTimeThemeUser = async () => {
      const seen = await AsyncStorageUtils.getStringValue(keyOf(tripId))
      if (isCurrent) setUnseen(!seen)
    }
    checkFirstTimeThemeUser().catch(console.warn)
    return () => {
      isCurrent = false
    }
  }, [hasTheme, tripId])

  useOpenWhenIdle(isUnseen, () => setVisible(true))

  const handleThemeInfoDismiss = () => {
    setUnseen(false)
    setVisible(false)
    // Stored on dismissal, not on opening: an explanation that wasn't closed can come up again.
    if (tripId) AsyncStorageUtils.setStringValue(keyOf(tripId), 'true').catch(console.warn)
  }
  return { isVisible, handleThemeInfoDismiss }
}
