/*
 * Shows a titled group of day parts as radio rows, each with an icon, a name and a lower-cased
 * time range. The group keeps no state of its own: the parent passes in the selected id, and a
 * press hands the pressed row's id back through `setSelectedOption`. The new choice shows once the
 * parent renders again with that id.
 */
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { clockText } from './flightTexts'
import type { DayPart } from './flightTimeOptions'

type Props = {
  title: string
  options: DayPart[]
  /**
   * Null means no choice yet, so every row is drawn and announced as unchecked.
   */
  selectedOption: number | null
  /**
   * Also called when the pressed row is already the selected one. The group has no way to
   * deselect, so clearing the choice is up to the parent.
   */
  setSelectedOption: (id: number) => void
}

export const ChooseTime = ({ title, options, selectedOption, setSelectedOption }: Props) => (
  <View style={styles.section}>
    <Text h5 role="heading" style={styles.bold}>
      {title}
    </Text>
    <View aria-label={title} role="radiogroup" style={styles.options}>
      {options.map(({ id, name, timeRange, icon }) => {
        // Drives the highlight and `aria-checked` together, so what is seen and what is announced
        // can't differ.
        const isSelected = id === selectedOption
        return (
          <Pressable
            aria-checked={isSelected}
            key={id}
            onPress={() => setSelectedOption(id)}
            role="radio"
            style={({ pressed }) => [styles.option, isSelected && styles.selected, pressed && styles.pressed]}
          >
            <Image source={icon} style={styles.icon} />
            <View>
              <Text h6 style={[styles.bold, isSelected && styles.selectedName]}>
                {name}
              </Text>
              <Text body_1 style={styles.range}>
                {`${clockText(timeRange.start)} - ${clockText(timeRange.end)}`.toLowerCase()}
              </Text>
            </View>
          </Pressable>
        )
      })}
    </View>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: normalize(12) },
  bold: { fontWeight: '700' },
  options: { gap: normalize(10) },
  option: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 12,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(14),
    paddingHorizontal: normalize(14),
    paddingVertical: normalize(8),
  },
  selected: { backgroundColor: colorPalette.cyan[50], borderColor: colorPalette.cyan[500] },
  pressed: { opacity: 0.6 },
  icon: { height: 24, width: 24 },
  selectedName: { color: colorPalette.cyan[900] },
  range: { color: colorPalette.black[500] },
})
