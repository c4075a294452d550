import { format } from 'date-fns'

import { BirthdayField, BirthdayPicker, useBirthday, WhyBirthday } from '@/ui/forms/BirthdayFields'
import { Question } from '@/ui/forms/Question'

import { AuthScreen } from './AuthScreen'

type Props = {
  start?: Date
  isRunning?: boolean
  onBack?: () => void
  /** "yyyy-MM-dd" */
  onNext: (birthdate: string) => void
  /** Content of the information sheet. */
  information: { height: string; paragraphs: string[] }
}

/** Birthday step of sign-up and account completion. */
export const BirthdayForm = ({ start, isRunning = false, onBack, onNext, information }: Props) => {
  const birthday = useBirthday(start)
  const { day, isTooYoung } = birthday

  return (
    <AuthScreen
      title="Sign Up"
      onBack={onBack}
      next={{
        disabled: !day || isTooYoung || isRunning,
        isRunning,
        onPress: () => day && onNext(format(day, 'yyyy-MM-dd')),
      }}
      footer={<BirthdayPicker birthday={birthday} />}
    >
      <Question
        text="What is your birthday?"
        description="We ask for this info as this app is designed for use by individuals 8 years and up."
        icon={<WhyBirthday {...information} />}
      />
      <BirthdayField birthday={birthday} />
    </AuthScreen>
  )
}
