import DateTimePicker from '@react-native-community/datetimepicker'

export type InlineDatePickerProps = {
  value: Date
  /** Called with each day on which the picker comes to rest. */
  onChange: (day: Date) => void
  /** The latest day that can be chosen; today when absent. */
  maximumDate?: Date
}

export const InlineDatePicker = ({ value, onChange, maximumDate = new Date() }: InlineDatePickerProps) => (
  <DateTimePicker
    display="spinner"
    locale="en-US"
    maximumDate={maximumDate}
    mode="date"
    onChange={(_, day) => {
      if (day) onChange(day)
    }}
    themeVariant="light"
    value={value}
  />
)
