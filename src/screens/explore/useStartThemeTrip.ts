import { openScreen } from '@/platform/navigation'
import { useAppDispatch } from '@/services/store/hooks'
import { setThemeId } from '@/services/store/tripsSlice'

import type { KnownTheme } from './knownThemes'

export const useStartThemeTrip = () => {
  const dispatch = useAppDispatch()
  return ({ ThemeId, Name }: KnownTheme) => {
    dispatch(setThemeId(Number(ThemeId)))
    openScreen('TripsStack', { screen: 'TravelersSize', params: { themeName: Name } })
  }
}
