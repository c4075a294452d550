/*
 * Provides the pieces a filter screen is built from: a titled section, a list that is cut short
 * until expanded, and a checkbox row. Only the list has state, namely whether it is expanded. The
 * row just reports presses, and its parent decides what is chosen.
 */
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type SectionProps = { title: string; isLast?: boolean; children?: ReactNode }

export const FilterSection = ({ title, isLast = false, children }: SectionProps) => (
  <View aria-label={title} role="group" style={[styles.section, !isLast && styles.ruled]}>
    <Text h5 role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

/**
 * `render` gets the visible entries as one array, so the caller can wrap them in its own
 * container. Undefined `entries` count as an empty list, which draws no button; null would not be
 * replaced by that default.
 */
type MoreProps<Entry> = { entries: Entry[] | undefined; most: number; render: (entries: Entry[]) => ReactNode }

/** Shows the first entries of a list, with a "Show more" button. */
export const FirstEntries = <Entry,>({ entries = [], most, render }: MoreProps<Entry>) => {
  // With `most` at 4 and 7 entries, 4 are shown at first and 7 after a press; with exactly 4 there
  // is no button. The state outlasts a new `entries` array while the component stays mounted.
  const [showsAll, setShowsAll] = useState(false)
  return (
    <>
      {render(showsAll ? entries : entries.slice(0, most))}
      {entries.length > most ? (
        <Pressable aria-expanded={showsAll} onPress={() => setShowsAll(!showsAll)} role="button" style={styles.more}>
          <Text body_1 style={styles.moreText}>
            {showsAll ? 'Show less' : 'Show more'}
          </Text>
          <Icon color={colorPalette.cyan[900]} name={showsAll ? 'ArrowUp' : 'ArrowDown'} size={normalize(20)} />
        </Pressable>
      ) : null}
    </>
  )
}

type RowProps = { name: string; count?: number; isChosen: boolean; onPress: () => void }

/**
 * A count of 0 is left out just like a missing one: 12 gives "Pool (12)", 0 gives "Pool". The tick
 * follows `isChosen`, so a press shows nothing until the parent passes a new value.
 */
export const FilterRow = ({ name, count, isChosen, onPress }: RowProps) => (
  <Pressable
    aria-checked={isChosen}
    onPress={onPress}
    role="checkbox"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text body_1 style={styles.name}>
      {name}
      {count ? ` (${count})` : ''}
    </Text>
    <Icon
      color={isChosen ? colorPalette.cyan[900] : colorPalette.black[400]}
      name={isChosen ? 'CheckboxChecked' : 'Checkbox'}
      size={normalize(24)}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  section: { gap: normalize(14), paddingVertical: normalize(20) },
  ruled: { borderBottomColor: colorPalette.black[300], borderBottomWidth: 1 },
  title: { fontWeight: '700' },
  more: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: normalize(6),
    // Compensates for the touch area, which is taller than the text.
    marginVertical: -normalize(10),
    minHeight: 44,
  },
  moreText: { color: colorPalette.cyan[900], fontWeight: '700' },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(16), minHeight: 44 },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
})
