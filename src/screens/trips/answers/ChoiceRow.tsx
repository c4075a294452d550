import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceCard, ChosenMark } from './ChoiceCard'

type Props = { label: string; isChosen: boolean; onPress: () => void }

export const ChoiceRow = ({ label, isChosen, onPress }: Props) => (
  <ChoiceCard isChosen={isChosen} label={label} onPress={onPress} style={styles.row}>
    <Text h6 style={[styles.label, isChosen && styles.chosen]}>
      {label}
    </Text>
    <View style={styles.mark}>{isChosen ? <ChosenMark /> : null}</View>
  </ChoiceCard>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(10),
    minHeight: normalize(58),
    paddingHorizontal: normalize(20),
  },
  label: { flex: 1 },
  chosen: { color: colorPalette.cyan[900], fontWeight: '700' },
  mark: { width: normalize(24) },
})
