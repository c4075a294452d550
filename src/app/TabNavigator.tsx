import { BottomTabBar, type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { NavigatorScreenParams } from '@react-navigation/native'
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { Image, type ImageSourcePropType, Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import circlesTab from '@assets/marks/CirclesTab.png'
import circlesTabActive from '@assets/marks/CirclesTabActive.png'
import themeTab from '@assets/marks/themeTab.png'
import themeTabActive from '@assets/marks/themeTabActive.png'
import { openScreen } from '@/platform/navigation'
import type { ParamsOf } from '@/platform/screenOf'
import { toCome } from '@/screens/placeholder/toCome'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { Circle } from '@/services/records/social'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { useAppDispatch } from '@/services/store/hooks'
import { store } from '@/services/store/store'
import { tabBarSlice } from '@/services/store/tabBarSlice'
import { NewNotificationFlagStorageKey } from '@/services/utils/constants'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { typefaceStyle } from '@/ui/theme/typeface'

import { menu, trips } from './features'
import { loadFeatures } from './laterScreens'
import { resumePayment } from './resumePayment'

const screens = {
  Home: toCome('Home', { isTab: true }),
  ExploreThemes: toCome('Themes', { isTab: true }),
  Circles: toCome<
    | {
        /** A new value reloads the circles. */
        v?: string
        /** Opens that circle. */
        circleId?: string
        invitesSent?: string | false
        allDetails?: Circle
        deletedCircleName?: string
        leftCircleName?: string
        activeTabName?: 'ALL' | 'MANAGE' | 'JOINED'
      }
    | undefined
  >('Circles', { isTab: true }),
  Trips: trips('TripsScreen'),
  Alerts: toCome<{ v?: string } | undefined>('Alerts', { isTab: true }),
  Menu: menu('MenuScreen'),
}

const tabNames = Object.keys(screens) as (keyof typeof screens)[]

export type TabParams = { [Name in keyof typeof screens]: ParamsOf<(typeof screens)[Name]> }

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its route types from here
  namespace ReactNavigation {
    interface RootParamList {
      TabNavigator: NavigatorScreenParams<TabParams> | undefined
    }
  }
}

const Tabs = createBottomTabNavigator<TabParams>()

const glyphs: Partial<Record<keyof TabParams, IconName>> = { Home: 'Home', Trips: 'airplane', Alerts: 'Alert', Menu: 'Menu' }
const pictures: Partial<Record<keyof TabParams, { rest: ImageSourcePropType; active: ImageSourcePropType }>> = {
  ExploreThemes: { rest: themeTab, active: themeTabActive },
  Circles: { rest: circlesTab, active: circlesTabActive },
}
const labels: Record<keyof TabParams, string> = {
  Home: 'Home',
  ExploreThemes: 'Themes',
  Circles: 'Circles',
  Trips: 'Trips',
  Alerts: 'Alerts',
  Menu: 'Menu',
}

type IconState = { focused: boolean }

const tabIcon = (name: keyof TabParams, focused: boolean, onPress?: () => void): ReactNode => {
  const picture = pictures[name]
  if (picture) return <Image source={focused ? picture.active : picture.rest} style={styles.picture} aria-hidden />
  const color = focused ? colorPalette.cyan[900] : colorPalette.black[500]
  return (
    <Icon
      name={glyphs[name] ?? 'Home'}
      size={normalize(24)}
      color={color}
      onPress={onPress}
      accessibilityLabel={onPress && labels[name]}
    />
  )
}

// The explore stack covers the tabs and draws this copy over its own screens; its glyphs lead back here.
const copyOf = (props: BottomTabBarProps): BottomTabBarProps => ({
  ...props,
  state: { ...props.state },
  descriptors: Object.fromEntries(
    Object.entries(props.descriptors).map(([key, descriptor]) => {
      const name = descriptor.route.name as keyof TabParams
      const open = () => openScreen('TabNavigator', { screen: name })
      const options = { ...descriptor.options, tabBarIcon: ({ focused }: IconState) => tabIcon(name, focused, open) }
      return [key, { ...descriptor, options }]
    }),
  ),
})

// Functions don't appear in it, so only what people can see makes a difference.
const textOf = ({ state, descriptors }: Partial<BottomTabBarProps>) =>
  JSON.stringify([state, Object.values(descriptors ?? {}).map(({ options }) => options)])

const TabBar = (props: BottomTabBarProps) => {
  const dispatch = useAppDispatch()
  const text = textOf(props)
  useEffect(() => {
    const held = store.getState().tabBar.tabBarProps as Partial<BottomTabBarProps>
    if (textOf(held) !== text) dispatch(tabBarSlice.actions.setTabBarProps(copyOf(props)))
  }, [dispatch, props, text])
  return (
    <View style={styles.bar}>
      <BottomTabBar {...props} />
    </View>
  )
}

export const TabNavigator = () => {
  const { auth, updateAuth } = useAuthContext()
  const { bottom } = useSafeAreaInsets()
  const userId = auth.user?.userId

  useEffect(() => {
    if (userId) void resumePayment(userId)
  }, [userId])

  useEffect(() => {
    // The tab bar's first frame goes before everything that lies behind it.
    const timer = setTimeout(loadFeatures, 100)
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
      tabBar={props => <TabBar {...props} />}
      screenOptions={({ route: { name } }) => ({
        headerShown: false,
        tabBarLabel: labels[name],
        tabBarActiveTintColor: colorPalette.cyan[900],
        tabBarInactiveTintColor: colorPalette.black[500],
        tabBarLabelStyle: styles.label,
        tabBarItemStyle: styles.item,
        // The bar keeps the phone's bottom edge free, and a height of its own has to hold that too.
        tabBarStyle: [styles.tabs, { height: TAB_HEIGHT + bottom }],
        tabBarIcon: ({ focused }) => tabIcon(name, focused),
      })}
    >
      {tabNames.map(name => (
        <Tabs.Screen
          key={name}
          name={name}
          // The library's own type for screens knows no required parameters.
          component={screens[name] as ComponentType}
          options={name === 'Alerts' && auth.isNewAlerts ? { tabBarBadge: '', tabBarBadgeStyle: styles.dot } : undefined}
        />
      ))}
    </Tabs.Navigator>
  )
}

const TAB_HEIGHT = normalize(63)

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colorPalette.white,
  },
  tabs: {
    backgroundColor: colorPalette.white,
  },
  item: {
    height: TAB_HEIGHT,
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
  // The badge without a number, at the bell's shoulder.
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
