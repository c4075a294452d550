import DateTimePicker from '@react-native-community/datetimepicker'

import { has24Hours } from '@/platform/clock'

import type { TimeWheelProps } from './TimeWheel'

export const TimeWheel = ({ value, onChange }: TimeWheelProps) => (
  <DateTimePicker
    display="spinner"
    // The locale decides between 12 and 24 hours, not the device's clock.
    locale={has24Hours() ? 'en-GB' : 'en'}
    mode="time"
    onChange={(_, time) => {
      if (time) onChange(time)
    }}
    themeVariant="light"
    value={value}
  />
)
