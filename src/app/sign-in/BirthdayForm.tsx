import { format } from 'date-fns'
import { StyleSheet, View } from 'react-native'

import { BirthdayField, BirthdayPicker, useBirthday, WhyBirthday } from '@/ui/forms/BirthdayFields'
import { Question } from '@/ui/forms/Question'

import { AuthScreen } from './AuthScreen'
import { NextButton } from './NextButton'

type Props = {
  /** What the field shows at first. */
  start?: Date
  isRunning?: boolean
  onBack?: () => void
  /** Called with the chosen day as "yyyy-MM-dd". */
  onNext: (birthdate: string) => void
  /** Why we ask. */
  information: { height: string; paragraphs: string[] }
}

/** Asks for the birthday, of new people and of those who came without one. */
export const BirthdayForm = ({ start, isRunning = false, onBack, onNext, information }: Props) => {
  const birthday = useBirthday(start)
  const { day, isTooYoung } = birthday

  return (
    <AuthScreen
      title="Sign Up"
      onBack={onBack}
      footer={
        <View style={isRunning && styles.closed}>
          <BirthdayPicker birthday={birthday} />
        </View>
      }
    >
      <Question
        text="What is your birthday?"
        description="We ask for this info as this app is designed for use by individuals 8 years and up."
        icon={<WhyBirthday {...information} />}
      />
      <BirthdayField birthday={birthday} />
      <NextButton
        disabled={!day || isTooYoung || isRunning}
        isRunning={isRunning}
        onPress={() => day && onNext(format(day, 'yyyy-MM-dd'))}
      />
    </AuthScreen>
  )
}

const styles = StyleSheet.create({
  closed: {
    opacity: 0.5,
    pointerEvents: 'none',
  },
})
