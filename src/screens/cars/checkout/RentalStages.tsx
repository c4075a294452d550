import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Stage = {
  text: string
  address?: string
  link?: { text: string; onPress: () => void }
}

/** Vertical timeline from pick-up to drop-off. */
export const RentalStages = ({ stages }: { stages: Stage[] }) => (
  <View>
    {stages.map(({ text, address, link }, index) => {
      const isLast = index === stages.length - 1
      return (
        <View key={index} style={styles.stage}>
          <View style={styles.rail}>
            <View style={styles.dot} />
            {isLast ? null : <View style={styles.line} />}
          </View>
          <View style={[styles.texts, !isLast && styles.apart]}>
            {text ? <Text body_1>{text}</Text> : null}
            {address ? (
              <Text body_1 style={checkoutStyles.bold}>
                {address}
              </Text>
            ) : null}
            {link ? (
              <Text body_1 onPress={link.onPress} role="link" style={[checkoutStyles.link, styles.link]}>
                {link.text}
              </Text>
            ) : null}
          </View>
        </View>
      )
    })}
  </View>
)

const DOT = 14

const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: normalize(12) },
  rail: { alignItems: 'center', width: DOT },
  dot: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.orange[900],
    borderRadius: DOT,
    borderWidth: 3,
    height: DOT,
    marginTop: 3,
    width: DOT,
  },
  line: { backgroundColor: colorPalette.orange[900], flex: 1, marginBottom: -3, width: 2 },
  texts: { flex: 1, gap: 2 },
  apart: { paddingBottom: normalize(18) },
  link: { alignSelf: 'flex-start', fontWeight: '700', paddingVertical: 2 },
})
