import { format, startOfDay } from 'date-fns'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { Input } from '@/ui/fields/Input'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { HalfDimmedBackdrop } from '@/ui/sheets/DimmedBackdrop'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { isAtLeast18 } from './rules'

/** State of a birthday choice, shared by the components below. */
export const useBirthday = (start?: Date) => {
  const [today] = useState(() => startOfDay(new Date()))
  const [chosen, handleDateChange] = useState<Date>()
  const day = chosen ?? start
  return { today, day, handleDateChange, isTooYoung: day !== undefined && !isAtLeast18(day) }
}

type Birthday = ReturnType<typeof useBirthday>

type FieldProps = {
  birthday: Birthday
  pattern?: string
  errorText?: string
  /** Opens the picker if it isn't inline. */
  onPress?: () => void
}

export const BirthdayField = ({
  birthday: { day, isTooYoung },
  pattern = 'MMMM, dd yyyy',
  errorText = 'User should be above 18',
  onPress,
}: FieldProps) => (
  <Input
    editable={false}
    error={isTooYoung}
    errorText={errorText}
    onInputPress={onPress}
    placeholder="Birthday*"
    value={day ? format(day, pattern) : ''}
  />
)

export const BirthdayPicker = ({ birthday: { today, day, handleDateChange } }: { birthday: Birthday }) => (
  <InlineDatePicker value={day ?? today} maximumDate={today} onChange={handleDateChange} />
)

/** Information icon with a sheet that explains why the birthday is needed. */
export const WhyBirthday = ({ height, paragraphs }: { height: string; paragraphs: string[] }) => {
  const sheet = useRef<SheetRef>(null)
  return (
    <>
      <Icon
        accessibilityLabel="Why we ask for your birthday"
        color={colorPalette.cyan[900]}
        name="InfoCircle"
        onPress={() => sheet.current?.present()}
        size={normalize(24)}
      />
      <BottomSheetModal
        accessibilityLabel="Birthdate Information"
        backdropComponent={HalfDimmedBackdrop}
        ref={sheet}
        snapPoints={[height]}
      >
        <SheetScrollView contentContainerStyle={styles.information}>
          <Text h5 role="heading" style={styles.title}>
            Birthdate Information
          </Text>
          <View style={styles.paragraphs}>
            {paragraphs.map(paragraph => (
              <Text key={paragraph} body_1 style={styles.paragraph}>
                {paragraph}
              </Text>
            ))}
          </View>
        </SheetScrollView>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  information: {
    paddingHorizontal: normalize(30),
    paddingTop: normalize(12),
    paddingBottom: normalize(32),
  },
  title: {
    fontWeight: 'bold',
  },
  paragraphs: {
    gap: normalize(14),
    marginTop: normalize(16),
  },
  paragraph: {
    color: colorPalette.black[500],
  },
})
