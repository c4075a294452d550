import { useIsFocused } from '@react-navigation/native'

import { useNews } from '@/platform/useNews'
import { useQuietNews } from '@/platform/useQuietNews'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { MINUTE } from '@/services/utils/spans'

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
  useNews(refresh)
  useQuietNews(refresh, circleId ? MINUTE : ALL_CIRCLES_AFTER)
}
