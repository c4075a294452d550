import { StyleSheet, View } from 'react-native'

import type { GreyscaleProps } from './Greyscale'

/**
 * iOS has no greyscale filter, so a grey layer with a blend mode covers the content, which needs an opaque background.
 */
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
