import { StyleSheet, View } from 'react-native'

import type { GreyscaleProps } from './Greyscale'

/** Takes the colour out of all that is in it, which must cover its ground. iPhones know no grey filter. */
export const Greyscale = ({ isGrey, style, children }: GreyscaleProps) => (
  <View style={[style, isGrey && styles.group]}>
    {children}
    {isGrey ? <View pointerEvents="none" style={styles.veil} /> : null}
  </View>
)

const styles = StyleSheet.create({
  group: { isolation: 'isolate' },
  veil: { backgroundColor: 'gray', inset: 0, mixBlendMode: 'saturation', position: 'absolute' },
})
