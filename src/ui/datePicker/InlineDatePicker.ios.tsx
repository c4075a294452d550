import DateTimePicker from '@react-native-community/datetimepicker'

import type { InlineDatePickerProps } from './InlineDatePicker'

export const InlineDatePicker = ({ value, onChange, maximumDate = new Date(), minimumDate }: InlineDatePickerProps) => (
  <DateTimePicker
    display="spinner"
    locale="en-US"
    maximumDate={maximumDate}
    minimumDate={minimumDate}
    mode="date"
    onChange={(_, day) => {
      if (day) onChange(day)
    }}
    themeVariant="light"
    value={value}
  />
)
