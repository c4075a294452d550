import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useScreen } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'

import { useCircleNews } from '../useCircleNews'

/**
 * The circle whose page is open, as the circle context has it. Invitations and new trips go to the context's current
 * circle, so this one becomes it. Somebody else may have changed it while the page was out of view: then it loads anew.
 */
export const useShownCircle = (circleId: string, given: Circle | undefined) => {
  const { circles, currentCircleDetails, setCurrentCircleDetails, keepCircle, getCircles, followCircles } =
    useCircleContext()
  const navigation = useScreen<{ circleId: string; circleDetails?: Circle }>()
  const isFocused = useIsFocused()
  const [error, setError] = useState<unknown>()
  const circle = circles?.Records.find(({ Id }) => Id === circleId) ?? given

  useEffect(() => {
    if (!given) return
    keepCircle(given)
    // It will be out of date by the time that somebody changes the circle.
    navigation.setParams({ circleId: given.Id, circleDetails: undefined })
  }, [given, keepCircle, navigation])

  useEffect(() => {
    if (isFocused && circle && circle !== currentCircleDetails) setCurrentCircleDetails(circle)
  }, [isFocused, circle, currentCircleDetails, setCurrentCircleDetails])

  const reload = () => {
    setError(undefined)
    getCircles().catch(setError)
  }

  // Whoever opens the page has just seen the circle in a list.
  const isFresh = useRef(Boolean(circle))
  const comeIntoView = useEffectEvent(() => {
    if (!isFresh.current) followCircles().catch(setError)
    isFresh.current = false
  })
  useEffect(() => {
    if (isFocused) comeIntoView()
  }, [isFocused])
  useCircleNews(() => setError(undefined))

  return { circle, error, reload }
}
