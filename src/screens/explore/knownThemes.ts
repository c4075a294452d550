import type { TripTheme } from '@/services/records/trips'
import { type ThemeIconItem, themeIconData } from '@/services/utils/themeIconData'

export type KnownTheme = ThemeIconItem & TripTheme

/** The service's themes, in its order, with the app's pictures. A theme that has none is not offered. */
export const knownThemes = (themes: TripTheme[] = []): KnownTheme[] =>
  themes.flatMap(theme => {
    const own = themeIconData.find(({ id }) => id === theme.ThemeId)
    return own ? { ...own, ...theme } : []
  })
