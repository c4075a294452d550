/*
 * Draws each rule section as a heading above a bold label and its text, with a line below. The
 * heading is also the React key, so two sections of one list must not share it. An empty list
 * draws nothing.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import type { RuleSection } from './rentalRules'

export const RuleList = ({ sections }: { sections: RuleSection[] }) =>
  sections.map(({ heading, label, text }) => (
    <View key={heading} style={styles.section}>
      <Text h6 role="heading" style={styles.bold}>
        {heading}
      </Text>
      <Text body_1>
        <Text style={styles.bold}>{label}</Text>
        {text}
      </Text>
    </View>
  ))

const styles = StyleSheet.create({
  section: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(6),
    paddingVertical: normalize(16),
  },
  bold: { fontWeight: '700' },
})
