import tick from '@assets/marks/TickGreen.png'
import { Image, StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

export const GreenTick = () => <Image source={tick} style={styles.tick} />

const styles = StyleSheet.create({
  tick: { height: normalize(24), marginRight: normalize(15), width: normalize(24) },
})
