import { View } from 'react-native'

import { formatCalendarDate, getNumberOfNights } from '@/services/utils/dates'
import { Text } from '@/ui'

import { checkoutStyles } from '../checkoutStyles'

type Props = { checkIn?: string; checkOut?: string }

const DAY_PATTERN = 'EEE, MMM dd, yyyy'

export const StayDays = ({ checkIn, checkOut }: Props) => (
  <View>
    {(['Check-in: ', 'Check-out: '] as const).map((label, index) => (
      <Text h6_1 key={label}>
        <Text style={checkoutStyles.bold}>{label}</Text>
        {formatCalendarDate(index ? checkOut : checkIn, DAY_PATTERN)}
      </Text>
    ))}
    <Text h6_1>{`${getNumberOfNights(checkIn, checkOut)} night stay`}</Text>
  </View>
)
