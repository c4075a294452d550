import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { normalize } from '@/ui/theme/normalize'

import { passwordStrength } from './passwordStrength'

export const StrengthBar = ({ password }: { password: string }) => {
  const { bars, word, color } = passwordStrength(password)
  return (
    <View style={styles.row}>
      {bars.map((barColor, index) => (
        <View key={index} style={[styles.bar, { backgroundColor: barColor }]} />
      ))}
      <Text aria-live="polite" style={[styles.word, { color }]}>
        {word}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8), marginVertical: normalize(5) },
  bar: { borderRadius: normalize(4), height: normalize(4), width: normalize(46) },
  // Keeps the row's height when the word appears.
  word: { fontSize: normalize(12), fontWeight: '500', height: normalize(15), lineHeight: normalize(15) },
})
