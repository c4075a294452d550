import { Image, StyleSheet, View } from 'react-native'

import dollarCircle from '@assets/marks/dollar-circle.png'
import { BudgetOptions } from '@/services/records/trips'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceRow } from './ChoiceRow'

type Props = {
  selectedOption?: BudgetOptions
  /** Gets nothing when the chosen budget is pressed again. */
  setSelectedOption: (option: BudgetOptions | undefined) => void
}

export const TripBudgetOptions = ({ selectedOption, setSelectedOption }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {Object.values(BudgetOptions).map(option => (
      <ChoiceRow
        isChosen={option === selectedOption}
        key={option}
        label={option}
        onPress={() => setSelectedOption(option === selectedOption ? undefined : option)}
      />
    ))}
  </View>
)

export const BudgetTip = () => (
  <View style={styles.tip}>
    <Image source={dollarCircle} style={styles.mark} />
    <Text body_1 style={styles.text}>
      You can adjust your budget settings in search{'\n'}filters anytime.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  list: { gap: normalize(12) },
  tip: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[300],
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(28), width: normalize(28) },
  text: { flex: 1 },
})
