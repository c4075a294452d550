import { lazyScreens } from './lazyScreens'

// In the browser each feature is a chunk of its own, loaded behind the tab bar in this order.
export const trips = lazyScreens(() => import('@/screens/trips/screens'))
export const explore = lazyScreens(() => import('@/screens/explore/screens'))
export const circles = lazyScreens(() => import('@/screens/circles/screens'))
export const alerts = lazyScreens(() => import('@/screens/alerts/screens'))
export const tripDashboard = lazyScreens(() => import('@/screens/trip-dashboard/screens'))
export const menu = lazyScreens(() => import('@/screens/menu/screens'))
export const stays = lazyScreens(() => import('@/screens/stays/screens'))
export const tripPlan = lazyScreens(() => import('@/screens/trip-plan/screens'))
export const booking = lazyScreens(() => import('@/screens/booking/screens'))
export const flights = lazyScreens(() => import('@/screens/flights/screens'))
export const cars = lazyScreens(() => import('@/screens/cars/screens'))
export const activities = lazyScreens(() => import('@/screens/activities/screens'))
export const legal = lazyScreens(() => import('@/screens/legal/screens'))
