import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { View } from 'react-native'

import { normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

export const TAB_HEIGHT = normalize(63)

/** Shown below the tabs and again above the explore stack, which covers them. */
export const TabBar = (props: BottomTabBarProps) => {
  const onLayout = useToastOffset()
  return (
    <View onLayout={onLayout}>
      {/* An explicit height has to include the safe-area inset. */}
      <BottomTabBar {...props} style={{ height: TAB_HEIGHT + props.insets.bottom }} />
    </View>
  )
}
