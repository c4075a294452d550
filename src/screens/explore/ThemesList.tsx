/*
 * Lists the themes as a radio group and marks the chosen one with color and a tick. The parent
 * owns the selected id as a string, while the trips slice receives the numeric id and the name. A
 * press sends the id to both; the name follows in an effect, once the new selection has been
 * rendered.
 */
import tickWhite from '@assets/marks/TickWhite.png'
import { useEffect } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { useAppDispatch } from '@/services/store/hooks'
import { setThemeId, setTripTheme } from '@/services/store/tripsSlice'
import { isAndroid } from '@/services/utils/device'
import { nameOfTheme } from '@/services/utils/themeIconData'
import { Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { knownThemes } from './knownThemes'
import { RoundedImageIconCard } from './RoundedImageIconCard'

/**
 * An id that matches no theme, such as an empty string, leaves every row unmarked.
 */
type Props = {
  selectedThemeId: string
  setSelectedThemeId: (id: string) => void
}

export const ThemesList = ({ selectedThemeId, setSelectedThemeId }: Props) => {
  const dispatch = useAppDispatch()
  const { data, error, isFetching, refetch } = useGetTripsThemesQuery()
  const themes = knownThemes(data)

  const chosen = themes.find(({ ThemeId }) => ThemeId === selectedThemeId)
  const chosenName = chosen && nameOfTheme(chosen)
  // Running as an effect covers a theme that was selected before the list loaded, not just one
  // pressed here. It depends on the name rather than the theme object, so a reload that yields the
  // same name dispatches nothing.
  useEffect(() => {
    if (chosenName) dispatch(setTripTheme(chosenName))
  }, [chosenName, dispatch])

  // Tests for data, not for the error, so a list that has already loaded stays visible when a
  // later request fails. It comes after the hooks, which must run on each render.
  if (!data) {
    return <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="The themes couldn't be loaded" />
  }
  return (
    <View role="radiogroup" style={styles.list}>
      {themes.map(theme => {
        // Both ids are strings here. Comparing with the number kept in the store would never
        // match.
        const isChosen = theme.ThemeId === selectedThemeId
        return (
          <Pressable
            aria-checked={isChosen}
            aria-label={nameOfTheme(theme)}
            key={theme.ThemeId}
            onPress={() => {
              // The slice gets a number and the parent the original string: "7" is stored as 7 and
              // passed on as "7".
              dispatch(setThemeId(Number(theme.ThemeId)))
              setSelectedThemeId(theme.ThemeId)
            }}
            role="radio"
            style={[styles.card, isChosen && styles.chosen]}
          >
            <RoundedImageIconCard
              theme={{
                image: theme.image,
                icon: theme.icon,
                imgIcon: theme.imgIcon,
                iconBackColor: isChosen ? colorPalette.cyan[300] : colorPalette.white,
              }}
            />
            <Text h5 style={[styles.name, isChosen && styles.chosenName]}>
              {nameOfTheme(theme)}
            </Text>
            {isChosen ? (
              <View style={styles.corner}>
                <Image source={tickWhite} style={styles.tick} />
              </View>
            ) : null}
          </Pressable>
        )
      })}
    </View>
  )
}

/**
 * Unscaled, the corner measures 36 and the tick 28, which leaves 4 on each side. The card clips
 * whatever crosses its rounded edge.
 */
const CORNER = normalize(36)

const styles = StyleSheet.create({
  list: { gap: normalize(20) },
  card: {
    alignItems: 'center',
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1.5,
    flexDirection: 'row',
    gap: isAndroid ? 20 : 10,
    overflow: 'hidden',
    paddingLeft: normalize(16),
    paddingRight: normalize(20),
  },
  chosen: { backgroundColor: colorPalette.cyan[300], borderColor: colorPalette.cyan[900] },
  name: { flexShrink: 1, fontWeight: '700' },
  chosenName: { color: colorPalette.cyan[900] },
  corner: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[900],
    borderBottomLeftRadius: 15,
    height: CORNER,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: CORNER,
  },
  tick: { height: normalize(28), width: normalize(28) },
})
