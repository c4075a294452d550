import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { useScreen } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'

/** The circle of the open page. It becomes the context's current circle, which invitations and new trips refer to. */
export const useShownCircle = (circleId: string, given: Circle | undefined) => {
  const { circles, currentCircleDetails, setCurrentCircleDetails, upsertCircle, getCircles, refreshCircle } =
    useCircleContext()
  const navigation = useScreen<{ circleId: string; circleDetails?: Circle }>()
  const isFocused = useIsFocused()
  const [isLoading, setLoading] = useState(true)
  const [error, setError] = useState<unknown>()
  const circle = circles?.Records.find(({ Id }) => Id === circleId) ?? given

  useEffect(() => {
    // In a list that isn't loaded yet, this circle would look like the only one.
    if (!given || !circles) return
    if (!circles.Records.some(({ Id }) => Id === given.Id)) upsertCircle(given)
    // The parameter would become stale, so only the id stays.
    navigation.setParams({ circleId: given.Id, circleDetails: undefined })
  }, [given, circles, upsertCircle, navigation])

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
