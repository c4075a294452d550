import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { prefersReducedMotion } from '@/platform/browser/prefersReducedMotion'

import { SHINE_MS, skeletonStyle } from './skeletonStyle'

/**
 * Placeholder of the same size and position as the loading content. A CSS animation stays smooth while scripts are
 * busy.
 */
export const Skeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[skeletonStyle, style]}>
    {prefersReducedMotion() ? null : <View style={styles.shine} />}
  </View>
)

const styles = StyleSheet.create({
  shine: {
    animationDuration: `${SHINE_MS}ms`,
    animationIterationCount: 'infinite',
    animationKeyframes: { '0%': { transform: 'translateX(-100%)' }, '100%': { transform: 'translateX(100%)' } },
    animationTimingFunction: 'linear',
    backgroundImage: 'linear-gradient(90deg, transparent, rgba(255, 255, 255, 0.6), transparent)',
    height: '100%',
  },
})
