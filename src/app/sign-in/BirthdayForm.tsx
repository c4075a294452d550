import { format, startOfDay } from 'date-fns'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetBackdrop, type SheetBackdropProps, type SheetRef, SheetScrollView } from '@/platform/sheet'
import { isAtLeast18 } from '@/services/utils/isAtLeast18'
import { Input, Text } from '@/ui'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { Question } from '@/ui/forms/Question'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import { NextButton } from './NextButton'

type Props = {
  /** The field starts with today, not empty. */
  startsWithToday?: boolean
  isWaiting?: boolean
  onBack?: () => void
  /** Called with the chosen day as "yyyy-MM-dd". */
  onNext: (birthdate: string) => void
  /** Why we ask. */
  information: { height: string; paragraphs: string[] }
}

const Backdrop = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.5} />
)

/** Asks for the birthday, of new people and of those who came without one. */
export const BirthdayForm = ({ startsWithToday = false, isWaiting = false, onBack, onNext, information }: Props) => {
  const [today] = useState(() => startOfDay(new Date()))
  const [day, setDay] = useState(startsWithToday ? today : undefined)
  const sheet = useRef<SheetRef>(null)
  const isTooYoung = day !== undefined && !isAtLeast18(day)

  return (
    <AuthScreen
      title="Sign Up"
      onBack={onBack}
      footer={<InlineDatePicker value={day ?? today} maximumDate={today} onChange={setDay} />}
    >
      <Question
        text="What is your birthday?"
        description="We ask for this info as this app is designed for use by individuals 8 years and up."
        icon={
          <Icon
            accessibilityLabel="Why we ask for your birthday"
            color={colorPalette.cyan[900]}
            name="InfoCircle"
            onPress={() => sheet.current?.present()}
            size={24}
          />
        }
      />
      <Input
        editable={false}
        error={isTooYoung}
        errorText="User should be above 18"
        placeholder="Birthday*"
        value={day ? format(day, 'MMMM, dd yyyy') : ''}
      />
      <NextButton
        disabled={!day || isTooYoung || isWaiting}
        isWaiting={isWaiting}
        onPress={() => day && onNext(format(day, 'yyyy-MM-dd'))}
      />
      <BottomSheetModal
        accessibilityLabel="Birthdate Information"
        backdropComponent={Backdrop}
        ref={sheet}
        snapPoints={[information.height]}
      >
        <SheetScrollView contentContainerStyle={styles.information}>
          <Text h5 role="heading" style={styles.title}>
            Birthdate Information
          </Text>
          <View style={styles.paragraphs}>
            {information.paragraphs.map(paragraph => (
              <Text key={paragraph} body_1 style={styles.paragraph}>
                {paragraph}
              </Text>
            ))}
          </View>
        </SheetScrollView>
      </BottomSheetModal>
    </AuthScreen>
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
