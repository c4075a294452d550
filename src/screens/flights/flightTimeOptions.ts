import earlyMorning from '@assets/marks/early-morning.png'
import moon from '@assets/marks/moon.png'
import sun from '@assets/marks/sun.png'
import sunBehindFog from '@assets/marks/sun-behind-fog.png'
import type { ImageSourcePropType } from 'react-native'

export type DayPart = {
  id: number
  name: string
  /** "HH:mm:ss", inclusive. */
  timeRange: { start: string; end: string }
  icon: ImageSourcePropType
}

export const flightTimeOptions: DayPart[] = [
  { id: 1, name: 'Early Morning', timeRange: { start: '00:00:00', end: '04:59:59' }, icon: earlyMorning },
  { id: 2, name: 'Morning', timeRange: { start: '05:00:00', end: '11:59:59' }, icon: sun },
  { id: 3, name: 'Afternoon', timeRange: { start: '12:00:00', end: '17:59:59' }, icon: sunBehindFog },
  { id: 4, name: 'Evening', timeRange: { start: '18:00:00', end: '23:59:59' }, icon: moon },
]
