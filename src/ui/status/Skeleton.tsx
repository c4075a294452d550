import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { SCREEN_WIDTH } from '@/ui/theme/normalize'

import { SHINE_MS, skeletonStyle } from './skeletonStyle'

const shine = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.6)', 'rgba(255, 255, 255, 0)'] as const

/** Placeholder of the same size and position as the loading content. */
export const Skeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [sweep] = useState(() => new Animated.Value(-SCREEN_WIDTH))

  useEffect(() => {
    const sweeping = Animated.loop(
      Animated.timing(sweep, {
        toValue: SCREEN_WIDTH,
        duration: SHINE_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    sweeping.start()
    return () => sweeping.stop()
  }, [sweep])

  return (
    <View aria-hidden style={[skeletonStyle, style]}>
      <Animated.View style={[styles.shine, { transform: [{ translateX: sweep }] }]}>
        <LinearGradient colors={shine} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  shine: { bottom: 0, position: 'absolute', top: 0, width: SCREEN_WIDTH },
})
