import DateTimePicker from '@react-native-community/datetimepicker'

import type { TimeWheelProps } from './TimeWheel'

export const TimeWheel = ({ value, onChange }: TimeWheelProps) => (
  <DateTimePicker
    display="spinner"
    locale="en"
    mode="time"
    onChange={(_, time) => {
      if (time) onChange(time)
    }}
    themeVariant="light"
    value={value}
  />
)
