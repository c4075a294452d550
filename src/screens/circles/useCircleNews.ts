import { useIsFocused } from '@react-navigation/native'

import { usePolling } from '@/platform/usePolling'
import { useRefreshSignal } from '@/platform/useRefreshSignal'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { MINUTE } from '@/services/utils/durations'

/** Many circles weigh much, and pushes tell of most that happens to them. */
const ALL_CIRCLES_AFTER = 15 * MINUTE

/** Keeps the circles up to date while a screen that shows them is in view; one that shows a single circle asks for that. */
export const useCircleNews = (onLoaded: () => void, circleId?: string) => {
  const isFocused = useIsFocused()
  const { refreshCircles, refreshCircle } = useCircleContext()
  const refresh = () => {
    // What is there stands until somebody answers.
    if (isFocused) (circleId ? refreshCircle(circleId) : refreshCircles()).then(onLoaded, () => undefined)
  }
  useRefreshSignal(refresh)
  usePolling(refresh, circleId ? MINUTE : ALL_CIRCLES_AFTER)
}
