import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { useScreen } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'

/**
 * The circle whose page is open, as the circle context has it. Invitations and new trips go to the context's current
 * circle, so this one becomes it. Somebody else may have changed it since it was loaded, so it loads anew.
 */
export const useShownCircle = (circleId: string, given: Circle | undefined) => {
  const { circles, currentCircleDetails, setCurrentCircleDetails, keepCircle, getCircles, refreshCircle } =
    useCircleContext()
  const navigation = useScreen<{ circleId: string; circleDetails?: Circle }>()
  const isFocused = useIsFocused()
  const [isLoading, setLoading] = useState(true)
  const [error, setError] = useState<unknown>()
  const circle = circles?.Records.find(({ Id }) => Id === circleId) ?? given

  useEffect(() => {
    if (!given) return
    keepCircle(given)
    // It will be out of date by the time that somebody changes the circle.
    navigation.setParams({ circleId: given.Id, circleDetails: undefined })
  }, [given, keepCircle, navigation])

  useEffect(() => {
    if (isFocused && circle && circle.Id !== currentCircleDetails?.Id) setCurrentCircleDetails(circle)
  }, [isFocused, circle, currentCircleDetails, setCurrentCircleDetails])

  const load = async () => {
    setError(undefined)
    setLoading(true)
    await (circles ? refreshCircle(circleId) : getCircles()).catch(setError)
    setLoading(false)
  }
  useRefresh(load, circleId)

  return { circle, error, isLoading, reload: () => void load() }
}
