import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { themeDisplayName } from '@/services/utils/themeDisplayName'

/** The theme with this id; undefined until the themes are loaded. */
export const useStayTheme = (themeId: number | undefined) => {
  const { data: themes } = useGetTripsThemesQuery(undefined, { skip: !themeId })
  const theme = themeId ? themes?.find(({ ThemeId }) => ThemeId === String(themeId)) : undefined
  return theme && { ...theme, displayName: themeDisplayName(theme.Name) }
}

export type StayTheme = NonNullable<ReturnType<typeof useStayTheme>>
