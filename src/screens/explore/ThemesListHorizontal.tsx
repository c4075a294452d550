import { FlatList, Pressable, StyleSheet } from 'react-native'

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
    <FlatList
      contentContainerStyle={styles.content}
      data={themes}
      horizontal
      initialNumToRender={4}
      keyExtractor={({ ThemeId }) => ThemeId}
      renderItem={({ item }) => (
        <Pressable
          aria-label={nameOfTheme(item)}
          onPress={() => start(item)}
          role="button"
          style={({ pressed }) => pressed && styles.pressed}
        >
          <RoundedImageIconCard theme={item} />
        </Pressable>
      )}
      renderScrollComponent={props => <Strip {...props} />}
      style={styles.strip}
      // The pictures of themes far from view wait: this is the first thing that people load.
      windowSize={3}
    />
  )
}

const styles = StyleSheet.create({
  // As high as its cards from the start, so that nothing below jumps when they come.
  strip: { flexGrow: 0, minHeight: normalize(10) + normalize(96) + normalize(8) + normalize(44) },
  // The cards bring a margin of their own.
  content: { paddingHorizontal: normalize(16) - normalize(10) },
  pressed: { opacity: 0.8 },
})
