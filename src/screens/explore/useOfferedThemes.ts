import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { useGetTripsThemesQuery } from '@/services/api/tripsApi'

import { knownThemes } from './knownThemes'

const TRIES_AGAIN_AFTER_MS = 5000

/** The themes that the trips service offers. Where they can't be had, they come by themselves once it answers. */
export const useOfferedThemes = () => {
  const isFocused = useIsFocused()
  const { data, error, isLoading, refetch } = useGetTripsThemesQuery()

  useEffect(() => {
    if (!error || !isFocused) return
    const timer = setTimeout(refetch, TRIES_AGAIN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [error, isFocused, refetch])

  // Not while they are asked for again: a screen that changes then would bring the next asker, and so on without end.
  return { themes: knownThemes(data), isLoading: isLoading && !error, isMissing: !data }
}
