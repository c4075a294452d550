import DateTimePicker from '@react-native-community/datetimepicker'

import { has24Hours } from '@/platform/clock'

import type { TimeWheelProps } from './TimeWheel'

export const TimeWheel = ({ value, onChange }: TimeWheelProps) => (
  <DateTimePicker
    display="spinner"
    // The picker takes the 12- or 24-hour clock from the locale, not from the device's setting.
    locale={has24Hours() ? 'en-GB' : 'en'}
    mode="time"
    onChange={(_, time) => {
      if (time) onChange(time)
    }}
    themeVariant="light"
    value={value}
  />
)
