import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { resetPassword } from '@/platform/identity'
import { openScreen } from '@/platform/navigation'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'

import { AuthScreen } from './AuthScreen'
import { signInFlow } from './signInFlow'

/** The code is verified together with the new password. If it is refused, that screen returns here. */
export const ResetPasswordCodeScreen = () => {
  const [code, setCode] = useState('')
  const [wasRefused, setRefused] = useState(false)

  useFocusEffect(
    useCallback(() => {
      setRefused(signInFlow.get().showErrorState)
    }, []),
  )

  const change = (next: string) => {
    setCode(next)
    setRefused(false)
    signInFlow.set({ showErrorState: false })
  }

  return (
    <AuthScreen title="Reset">
      <CodeVerificationForm
        code={code}
        header="Enter 6-digit code"
        subHeader={`Your code was emailed to ${signInFlow.get().destination}`}
        errorMessage={wasRefused ? 'Your code was invalid or expired. Please try again.' : ''}
        onCodeChange={change}
        onSubmit={complete => {
          signInFlow.set({ code: complete })
          openScreen('AuthStack', { screen: 'ConfirmResetPasswordScreen' })
        }}
        onResend={async () => {
          setCode('')
          await resetPassword({ username: signInFlow.get().username })
        }}
      />
    </AuthScreen>
  )
}
