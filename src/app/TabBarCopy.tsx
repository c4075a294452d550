import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { BurgerMenu } from '@/screens/explore/BurgerMenu'
import { notShowNav, showNavDetailsScreen } from '@/screens/explore/navigationRoutes'
import { useAppSelector } from '@/services/store/hooks'
import { useTabBarAnimation } from '@/services/store/useTabBarAnimation'
import { isAndroid } from '@/services/utils/device'
import { colorPalette, normalize } from '@/ui/theme'

import { TAB_HEIGHT, TabBar } from './TabBar'

const SLIDES_FOR_MS = 300

/** As high as the foot of a screen with a price of three lines. */
const FOOT = normalize(82)

const heightOver = (routeName: string, bottom: number) => {
  // Its foot holds two lines of text above the button.
  if (routeName === 'CarOptionalEquipment') return bottom + normalize(138)
  if (showNavDetailsScreen.includes(routeName)) return Math.max(isAndroid ? 120 : 110, bottom + FOOT + 8)
  return bottom + 16
}

const withFoot = [...showNavDetailsScreen, 'CarOptionalEquipment', 'HotelDealSearchParams']

/** What stays free below the tabs. Buttons at the foot of a screen would look out above a lower bar. */
const roomBelow = (routeName: string, bottom: number) =>
  withFoot.includes(routeName) ? bottom + FOOT - TAB_HEIGHT : bottom

/** Brings the tabs to the screens of the explore stack: a burger button, and the bar that it calls up. */
export const TabBarCopy = ({ routeName }: { routeName: string }) => {
  const { bottom } = useSafeAreaInsets()
  const { showTabBar, tabBarProps } = useAppSelector(({ tabBar }) => tabBar)
  const translateY = useTabBarAnimation()
  const isInSight = useStaysWhileSliding(showTabBar)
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

/** Out of sight, the bar must be out of reach for the keyboard and for screen readers too. */
const useStaysWhileSliding = (isShown: boolean) => {
  const [isSliding, setSliding] = useState(false)
  useEffect(() => {
    if (isShown) return setSliding(true)
    const timer = setTimeout(() => setSliding(false), SLIDES_FOR_MS)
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
