import { StyleSheet, View } from 'react-native'

import { normalize } from '@/ui/theme'

import { ChoiceRow } from './ChoiceRow'

type Props<Value> = {
  options: { value: Value; label: string }[]
  selectedOption?: Value
  /** Called with undefined when the chosen option is pressed again. */
  setSelectedOption: (option: Value | undefined) => void
}

/** Radio group of one-line options. */
export const ChoiceList = <Value extends string | number | null>({
  options,
  selectedOption,
  setSelectedOption,
}: Props<Value>) => (
  <View role="radiogroup" style={styles.list}>
    {options.map(({ value, label }) => {
      const isChosen = value === selectedOption
      return (
        <ChoiceRow
          isChosen={isChosen}
          key={label}
          label={label}
          onPress={() => setSelectedOption(isChosen ? undefined : value)}
        />
      )
    })}
  </View>
)

const styles = StyleSheet.create({ list: { gap: normalize(12) } })
