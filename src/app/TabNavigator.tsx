import circlesTab from '@assets/marks/CirclesTab.png'
import circlesTabActive from '@assets/marks/CirclesTabActive.png'
import themeTab from '@assets/marks/themeTab.png'
import themeTabActive from '@assets/marks/themeTabActive.png'
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { NavigatorScreenParams } from '@react-navigation/native'
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { Image, type ImageSourcePropType, Platform, StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ParamsOf, ScreenOf } from '@/platform/screenOf'
import { useResumedPayment } from '@/screens/booking/payment/useResumedPayment'
import { HomeScreen } from '@/screens/explore/HomeScreen'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { useAppDispatch } from '@/services/store/hooks'
import { store } from '@/services/store/store'
import { setTabBarProps } from '@/services/store/tabBarSlice'
import { NewNotificationFlagStorageKey } from '@/services/utils/constants'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { typefaceStyle } from '@/ui/theme/typeface'

import { guardTab } from './ErrorBoundary'
import { alerts, circles, explore, menu, trips } from './features'
import { loadFeatures } from './lazyScreens'
import { TabBar } from './TabBar'

// Home is part of the tab bar's chunk; its heavy parts load with their feature.
const HomeOffers = explore('HomeOffers')
const Home: ScreenOf = () => (
  <HomeScreen>
    <HomeOffers />
  </HomeScreen>
)

const screens = {
  Home,
  ExploreThemes: explore('ExploreThemes'),
  Circles: circles('CirclesTabScreen'),
  Trips: trips('TripsScreen'),
  Alerts: alerts('AlertsScreen'),
  Menu: menu('MenuScreen'),
}

const tabNames = Object.keys(screens) as (keyof typeof screens)[]

type TabParams = { [Name in keyof typeof screens]: ParamsOf<(typeof screens)[Name]> }

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TabNavigator: NavigatorScreenParams<TabParams> | undefined
    }
  }
}

const Tabs = createBottomTabNavigator<TabParams>()

type TabItem = { label: string } & ({ glyph: IconName } | { rest: ImageSourcePropType; active: ImageSourcePropType })

const tabItems: Record<keyof TabParams, TabItem> = {
  Home: { label: 'Home', glyph: 'Home' },
  ExploreThemes: { label: 'Themes', rest: themeTab, active: themeTabActive },
  Circles: { label: 'Circles', rest: circlesTab, active: circlesTabActive },
  Trips: { label: 'Trips', glyph: 'airplane' },
  Alerts: { label: 'Alerts', glyph: 'Alert' },
  Menu: { label: 'Menu', glyph: 'Menu' },
}

const tabIcon = (item: TabItem, focused: boolean): ReactNode =>
  'glyph' in item ? (
    <Icon color={focused ? colorPalette.cyan[900] : colorPalette.black[500]} name={item.glyph} size={normalize(24)} />
  ) : (
    <Image aria-hidden source={focused ? item.active : item.rest} style={styles.picture} />
  )

/**
 * Tab bar properties for the explore stack's copy. A press there, short or long, always leaves that stack, also for the
 * focused tab.
 */
const copyOf = (props: BottomTabBarProps): BottomTabBarProps => {
  const emit = ({ target }: { target?: string }) => {
    const tab = props.state.routes.find(({ key }) => key === target)
    if (tab) openScreen('TabNavigator', { screen: tab.name as keyof TabParams })
    return { defaultPrevented: true }
  }
  return {
    ...props,
    state: { ...props.state },
    descriptors: { ...props.descriptors },
    navigation: { ...props.navigation, emit: emit as never },
  }
}

// JSON drops functions, so only visible changes update the copy.
const textOf = ({ state, descriptors }: Partial<BottomTabBarProps>) =>
  JSON.stringify([state, Object.values(descriptors ?? {}).map(({ options }) => options)])

const MainTabBar = (props: BottomTabBarProps) => {
  const dispatch = useAppDispatch()
  const text = textOf(props)
  useEffect(() => {
    if (textOf(store.getState().tabBar.tabBarProps) !== text) dispatch(setTabBarProps(copyOf(props)))
  }, [dispatch, props, text])
  return <TabBar {...props} />
}

export const TabNavigator = () => {
  const { auth, updateAuth } = useAuthContext()
  useResumedPayment(auth.user?.userId)

  useEffect(() => {
    // Render the tab bar before downloading the features behind it.
    const timer = setTimeout(() => void loadFeatures(), 100)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    const loadNewNotificationFlag = async () => {
      const flag = await AsyncStorageUtils.getStringValue(NewNotificationFlagStorageKey)
      if (flag === 'true') updateAuth({ isNewAlerts: true })
    }
    loadNewNotificationFlag().catch(error => console.warn('The new-alerts flag could not be read.', error))
  }, [updateAuth])

  return (
    <Tabs.Navigator
      initialRouteName="Home"
      screenLayout={guardTab}
      // The library ignores a press that lasts half a second.
      screenListeners={({ navigation, route }) => ({ tabLongPress: () => navigation.navigate(route.name) })}
      tabBar={props => <MainTabBar {...props} />}
      screenOptions={({ route: { name } }) => ({
        headerShown: false,
        tabBarLabel: tabItems[name].label,
        tabBarActiveTintColor: colorPalette.cyan[900],
        tabBarInactiveTintColor: colorPalette.black[500],
        // In a low or zoomed window the library would put the labels beside the icons, where they don't fit.
        tabBarLabelPosition: 'below-icon',
        tabBarAllowFontScaling: false,
        tabBarLabelStyle: styles.label,
        tabBarStyle: styles.tabs,
        tabBarIcon: ({ focused }) => tabIcon(tabItems[name], focused),
      })}
    >
      {tabNames.map(name => (
        <Tabs.Screen
          key={name}
          name={name}
          // The library's screen type doesn't support required parameters.
          component={screens[name] as ComponentType}
          options={
            name === 'Alerts' && auth.isNewAlerts ? { tabBarBadge: '', tabBarBadgeStyle: styles.dot } : undefined
          }
        />
      ))}
    </Tabs.Navigator>
  )
}

const styles = StyleSheet.create({
  tabs: {
    backgroundColor: colorPalette.white,
  },
  label: {
    ...typefaceStyle('400'),
    fontSize: normalize(Platform.OS === 'android' ? 13 : 11),
    lineHeight: normalize(14),
  },
  picture: {
    width: normalize(24),
    height: normalize(24),
  },
  // A badge without a number, at the bell's upper right.
  dot: {
    top: 1,
    end: 3,
    minWidth: 6.4,
    maxWidth: 6.4,
    height: 6.4,
    paddingHorizontal: 0,
    borderRadius: 3.2,
    backgroundColor: colorPalette.orange[900],
  },
})
