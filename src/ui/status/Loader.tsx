import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui/theme/normalize'

type LoaderProps = Pick<ActivityIndicatorProps, 'size' | 'color'>

/** Dims the whole window. */
export const Loader = ({ size = 'large', color = colorPalette.gray[400] }: LoaderProps) => (
  <View style={styles.layer}>
    <ActivityIndicator aria-label="Loading" color={color} size={size} />
  </View>
)

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0, 0.3)',
    height: SCREEN_HEIGHT,
    justifyContent: 'center',
    position: 'absolute',
    width: SCREEN_WIDTH,
  },
})
