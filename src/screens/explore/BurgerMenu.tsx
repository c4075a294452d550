import { Pressable, StyleSheet } from 'react-native'

import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setTabBarVisible } from '@/services/store/tabBarSlice'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

/** Shows the tab bar over screens that cover it; hidden while the bar is visible. */
export const BurgerMenu = ({ bottomOffset = 105 }: { bottomOffset?: number }) => {
  const dispatch = useAppDispatch()
  const onLayout = useToastOffset(bottomOffset)
  const showTabBar = useAppSelector(({ tabBar }) => tabBar.showTabBar)

  if (showTabBar) return null
  return (
    <Pressable
      aria-label="Show the tabs"
      onLayout={onLayout}
      onPress={() => dispatch(setTabBarVisible(!showTabBar))}
      role="button"
      style={({ pressed }) => [styles.button, { bottom: bottomOffset }, pressed && styles.pressed]}
    >
      <Icon name="Menu" size={22} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 3px 8px rgba(46, 46, 48, 0.2)',
    height: 44,
    justifyContent: 'center',
    left: 15,
    position: 'absolute',
    width: 44,
    zIndex: 10,
  },
  pressed: { backgroundColor: colorPalette.black[200] },
})
