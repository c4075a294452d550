import { StyleSheet, View } from 'react-native'

import { normalize } from '@/ui/theme'

import { ChoiceRow } from './ChoiceRow'

export enum GroupOptions {
  UNKNOWN = "I don't know yet",
  NOT_GOING = "I'm not going",
}

type Props = {
  selectedOption?: GroupOptions
  /** Gets nothing when the chosen answer is pressed again. */
  setSelectedOption: (option: GroupOptions | undefined) => void
  /** Only the planner can pay for others and stay at home. */
  isOwner?: boolean
}

export const GroupDetailsOptions = ({ selectedOption, setSelectedOption, isOwner = true }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {[GroupOptions.UNKNOWN, ...(isOwner ? [GroupOptions.NOT_GOING] : [])].map(option => (
      <ChoiceRow
        isChosen={option === selectedOption}
        key={option}
        label={option}
        onPress={() => setSelectedOption(option === selectedOption ? undefined : option)}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ list: { gap: normalize(12) } })
