import { startOfDay } from 'date-fns'

import { signOut, updateUserAttributes } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useAction } from '@/ui/forms/useAction'

import { BirthdayForm } from '../sign-in/BirthdayForm'
import { nameFromEmail } from './missingSteps'
import { firstScreenOf, startWith } from './startWith'

const information = {
  height: '50%',
  paragraphs: [
    'We’ll use your birthday to help appropriately personalize your experience, including promotions. Additionally certain travel entities may have age restrictions or requirements.',
    'This will only be visible to others based on your permissions settings.',
    'This won’t be party of your public profile.',
  ],
}

export const UpdateBirthdayScreen = () => {
  const { auth, updateAuth } = useAuthContext()
  const { run, isRunning } = useAction()
  const { user, userAttributes } = auth

  const save = (birthdate: string) => {
    const changes = { birthdate, ...nameFromEmail(userAttributes) }
    const update = async () => {
      await updateUserAttributes({ userAttributes: changes })
      return userAttributes?.phone_number ? firstScreenOf(user?.userId) : undefined
    }
    void run(update, {
      onDone: next => {
        updateAuth({ userAttributes: { ...userAttributes, ...changes } })
        if (next) startWith(next)
        else openScreen('UpdatePhoneScreen')
      },
    })
  }

  return (
    <BirthdayForm
      information={information}
      isRunning={isRunning}
      onBack={() => void signOut()}
      onNext={save}
      start={startOfDay(new Date())}
    />
  )
}
