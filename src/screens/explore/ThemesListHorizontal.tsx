import { Pressable, StyleSheet } from 'react-native'

import { Strip } from '@/platform/strip'
import { normalize } from '@/ui/theme'

import { nameOfTheme } from './knownThemes'
import { RoundedImageIconCard } from './RoundedImageIconCard'
import { useOfferedThemes } from './useOfferedThemes'
import { useStartThemeTrip } from './useStartThemeTrip'

/** The themes as a strip of round pictures. A press starts a trip of that theme. */
export const ThemesListHorizontal = () => {
  const { themes } = useOfferedThemes()
  const start = useStartThemeTrip()

  return (
    <Strip contentContainerStyle={styles.content} style={styles.strip}>
      {themes.map(theme => (
        <Pressable
          aria-label={nameOfTheme(theme)}
          key={theme.ThemeId}
          onPress={() => start(theme)}
          role="button"
          style={({ pressed }) => pressed && styles.pressed}
        >
          <RoundedImageIconCard theme={theme} />
        </Pressable>
      ))}
    </Strip>
  )
}

const styles = StyleSheet.create({
  // As high as its cards from the start, so that nothing below jumps when they come.
  strip: { flexGrow: 0, minHeight: normalize(10) + normalize(96) + normalize(8) + normalize(44) },
  // The cards bring a margin of their own.
  content: { paddingHorizontal: normalize(16) - normalize(10) },
  pressed: { opacity: 0.8 },
})
