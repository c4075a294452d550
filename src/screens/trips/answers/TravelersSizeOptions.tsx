import { StyleSheet, View } from 'react-native'

import { GroupTypeOption } from '@/services/records/trips'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceCard, ChosenMark } from './ChoiceCard'

const sizes = [
  { value: GroupTypeOption.JustMyself, title: '1', text: 'Just myself' },
  { value: GroupTypeOption.Two, title: '2-9', text: 'Small sized group' },
  { value: GroupTypeOption.Ten, title: '10 and more', text: 'Medium to larger sized group' },
]

type Props = {
  selectedOption?: GroupTypeOption | null
  /** Called with undefined when the chosen option is pressed again. */
  setSelectedOption: (option: GroupTypeOption | undefined) => void
}

export const TravelersSizeOptions = ({ selectedOption, setSelectedOption }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {sizes.map(({ value, title, text }) => {
      const isChosen = value === selectedOption
      return (
        <ChoiceCard
          isChosen={isChosen}
          key={value}
          label={`${title}, ${text}`}
          onPress={() => setSelectedOption(isChosen ? undefined : value)}
          style={styles.card}
        >
          <View style={styles.texts}>
            <Text h4 style={[styles.title, isChosen && styles.chosenTitle]}>
              {title}
            </Text>
            <Text body_1 style={isChosen ? styles.chosenText : styles.text}>
              {text}
            </Text>
          </View>
          {isChosen ? <ChosenMark /> : null}
        </ChoiceCard>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  list: { gap: normalize(16) },
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(12),
    minHeight: normalize(104),
    paddingHorizontal: normalize(22),
    paddingVertical: normalize(16),
  },
  texts: { flex: 1, gap: normalize(4) },
  title: { fontWeight: '500' },
  chosenTitle: { color: colorPalette.cyan[900], fontWeight: '700' },
  text: { color: colorPalette.black[500] },
  chosenText: { color: colorPalette.cyan[900] },
})
