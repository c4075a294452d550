import { useIsFocused } from '@react-navigation/native'

import { useNews, useQuietNews } from '@/platform/useNews'
import { useCircleContext } from '@/services/contexts/CircleContext'

/** Keeps the circles up to date while a screen that shows them is in view. */
export const useCircleNews = (onLoaded: () => void) => {
  const isFocused = useIsFocused()
  const { refreshCircles } = useCircleContext()
  const refresh = () => {
    // What is there stands until somebody answers.
    if (isFocused) refreshCircles().then(onLoaded, () => undefined)
  }
  useNews(refresh)
  useQuietNews(refresh)
}
