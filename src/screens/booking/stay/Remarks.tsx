import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'

export const Remarks = ({ sentences }: { sentences: string[] }) =>
  sentences.length ? (
    <>
      <View style={styles.points}>
        {sentences.map((sentence, index) => (
          <View key={index} style={styles.point}>
            <Text h6_1>•</Text>
            <Text h6_1 style={styles.sentence}>
              {sentence}
            </Text>
          </View>
        ))}
      </View>
      <View style={checkoutStyles.rule} />
    </>
  ) : null

const styles = StyleSheet.create({
  points: { gap: normalize(8), marginTop: normalize(12), paddingLeft: normalize(8) },
  point: { flexDirection: 'row', gap: normalize(8) },
  sentence: { flex: 1 },
})
