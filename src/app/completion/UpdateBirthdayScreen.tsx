import { useState } from 'react'

import { signOut, updateUserAttributes } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { useIsOpen } from '@/platform/useIsOpen'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { showFailure } from '@/services/utils/failure'

import { BirthdayForm } from '../sign-in/BirthdayForm'
import { nameFromEmail } from './nameFromEmail'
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
  const [isWaiting, setWaiting] = useState(false)
  const isOpen = useIsOpen()
  const { user, userAttributes } = auth

  const save = async (birthdate: string) => {
    const changes = { birthdate, ...nameFromEmail(userAttributes) }
    setWaiting(true)
    try {
      await updateUserAttributes({ userAttributes: changes })
      const next = userAttributes?.phone_number ? await firstScreenOf(user?.userId) : undefined
      // Somebody else may have signed in meanwhile; these attributes aren't theirs.
      if (!isOpen()) return
      updateAuth({ userAttributes: { ...userAttributes, ...changes } })
      if (next) startWith(next)
      else openScreen('UpdatePhoneScreen')
    } catch (error) {
      if (isOpen()) showFailure(error)
    }
    setWaiting(false)
  }

  return (
    <BirthdayForm
      information={information}
      isWaiting={isWaiting}
      onBack={() => void signOut()}
      onNext={save}
      startsWithToday
    />
  )
}
