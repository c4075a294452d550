import { laterScreens } from './laterScreens'

// Each feature is a file of its own in the browser. They load behind the tab bar in this order.
export const trips = laterScreens(() => import('@/screens/trips/screens'))
export const explore = laterScreens(() => import('@/screens/explore/screens'))
export const circles = laterScreens(() => import('@/screens/circles/screens'))
export const alerts = laterScreens(() => import('@/screens/alerts/screens'))
export const tripDashboard = laterScreens(() => import('@/screens/trip-dashboard/screens'))
export const menu = laterScreens(() => import('@/screens/menu/screens'))
export const stays = laterScreens(() => import('@/screens/stays/screens'))
export const tripPlan = laterScreens(() => import('@/screens/trip-plan/screens'))
export const booking = laterScreens(() => import('@/screens/booking/screens'))
export const flights = laterScreens(() => import('@/screens/flights/screens'))
export const cars = laterScreens(() => import('@/screens/cars/screens'))
export const activities = laterScreens(() => import('@/screens/activities/screens'))
export const legal = laterScreens(() => import('@/screens/legal/screens'))
