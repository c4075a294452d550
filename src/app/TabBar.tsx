import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { View } from 'react-native'

import { normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

export const TAB_HEIGHT = normalize(63)

/** The bar with the six tabs. It stands under them, and once more over the explore stack, which covers them. */
export const TabBar = (props: BottomTabBarProps) => {
  const onLayout = useToastOffset()
  return (
    <View onLayout={onLayout}>
      {/* The bar keeps the phone's bottom edge free, and a height of its own has to hold that too. */}
      <BottomTabBar {...props} style={{ height: TAB_HEIGHT + props.insets.bottom }} />
    </View>
  )
}
