import type { TripTheme } from '@/services/records/trips'
import { type ThemeIconItem, themeIconData } from '@/services/utils/themeIconData'

export type KnownTheme = ThemeIconItem & TripTheme

/** Joins the service's themes with the app's pictures; themes without a picture are dropped. */
export const knownThemes = (themes: TripTheme[] = []): KnownTheme[] =>
  themes.flatMap(theme => {
    const own = themeIconData.find(({ id }) => id === theme.ThemeId)
    return own ? { ...own, ...theme } : []
  })
