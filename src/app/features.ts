import { laterScreens } from './laterScreens'

// Each feature is a file of its own in the browser. They load behind the tab bar in this order.
export const trips = laterScreens(() => import('@/screens/trips/screens'))
export const explore = laterScreens(() => import('@/screens/explore/screens'))
export const circles = laterScreens(() => import('@/screens/circles/screens'))
export const menu = laterScreens(() => import('@/screens/menu/screens'))
