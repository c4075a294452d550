import { useEffect, useState } from 'react'

import { useAppSelector } from '@/services/store/hooks'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'

const keyOf = (tripId: string) => `hasSeenThemeInfo_${tripId}`

/** Whether the theme switch is still to be explained: once for each trip on this device. */
export const useThemeInfo = (hasTheme: boolean) => {
  const tripId = useAppSelector(({ trips }) => trips.tripExploreId || trips.selectedTrip.id || '')
  const [isVisible, setVisible] = useState(false)

  useEffect(() => {
    if (!hasTheme || !tripId) return setVisible(false)
    let isCurrent = true
    AsyncStorageUtils.getStringValue(keyOf(tripId))
      .then(seen => isCurrent && setVisible(!seen))
      .catch(console.warn)
    return () => {
      isCurrent = false
    }
  }, [hasTheme, tripId])

  const dismiss = () => {
    setVisible(false)
    if (tripId) AsyncStorageUtils.setStringValue(keyOf(tripId), 'true').catch(console.warn)
  }
  return { isVisible, dismiss }
}
