import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { BurgerMenu } from '@/screens/explore/BurgerMenu'
import { notShowNav, showNavDetailsScreen } from '@/screens/explore/navigationRoutes'
import { useAppSelector } from '@/services/store/hooks'
import { TAB_BAR_SLIDE_MS, useTabBarAnimation } from '@/services/store/useTabBarAnimation'
import { isAndroid } from '@/services/utils/device'
import { colorPalette, normalize } from '@/ui/theme'

import { TAB_HEIGHT, TabBar } from './TabBar'

/** Height of a footer with a price of three lines. */
const FOOTER = normalize(82)

const heightOver = (routeName: string, bottom: number) => {
  // Its footer has two lines of text above the button.
  if (routeName === 'CarOptionalEquipment') return bottom + normalize(138)
  if (showNavDetailsScreen.includes(routeName)) return Math.max(isAndroid ? 120 : 110, bottom + FOOTER + 8)
  return bottom + 16
}

const withFooter = [...showNavDetailsScreen, 'CarOptionalEquipment', 'HotelDealSearchParams']

/** Free height below the tabs. With a lower bar the footer's buttons would show above it. */
const roomBelow = (routeName: string, bottom: number) =>
  withFooter.includes(routeName) ? bottom + FOOTER - TAB_HEIGHT : bottom

/** The explore stack's copy of the tab bar, opened by a floating menu button. */
export const TabBarCopy = ({ routeName }: { routeName: string }) => {
  const { bottom } = useSafeAreaInsets()
  const { showTabBar, tabBarProps } = useAppSelector(({ tabBar }) => tabBar)
  const translateY = useTabBarAnimation()
  const isInSight = useMountedWhileSliding(showTabBar)
  const bar = tabBarProps as Required<typeof tabBarProps>

  if (notShowNav.includes(routeName)) return null
  return (
    <>
      <BurgerMenu bottomOffset={heightOver(routeName, bottom)} />
      {isInSight && 'state' in bar ? (
        <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
          <TabBar {...bar} insets={{ ...bar.insets, bottom: roomBelow(routeName, bottom) }} />
        </Animated.View>
      ) : null}
    </>
  )
}

/** The hidden bar is unmounted, so that neither the keyboard nor a screen reader reaches it. */
const useMountedWhileSliding = (isShown: boolean) => {
  const [isSliding, setSliding] = useState(false)
  useEffect(() => {
    if (isShown) return setSliding(true)
    const timer = setTimeout(() => setSliding(false), TAB_BAR_SLIDE_MS)
    return () => clearTimeout(timer)
  }, [isShown])
  return isShown || isSliding
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colorPalette.white,
    bottom: 0,
    elevation: 10,
    left: 0,
    position: 'absolute',
    right: 0,
    zIndex: 10,
  },
})
