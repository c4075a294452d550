import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { nameOf, SOMETHING_WENT_WRONG, showFailure } from '@/services/utils/failure'
import { type TextFormOptions, useTextForm } from '@/ui/forms/useTextForm'

import { isLocked, type LoginMethod, type Next, openPasswordReset, PASSWORD_RESET } from './logIn'

type Options<Fields extends Record<string, string>> = {
  emailRules: TextFormOptions<Fields>['rules']
  start: Fields
  onSubmit: (method: LoginMethod, values: Fields, onSignedIn: () => void) => Promise<Next>
}

/** Log-in form for phone or e-mail. Switching resets it. */
export const useLoginForm = <Fields extends Record<string, string>>({
  emailRules,
  start,
  onSubmit,
}: Options<Fields>) => {
  const [method, setMethod] = useState<LoginMethod>('phone')
  const [isSignedIn, setSignedIn] = useState(false)
  const { reset, ...form } = useTextForm({
    rules: method === 'phone' ? {} : emailRules,
    start,
    onSubmit: values => onSubmit(method, values, () => setSignedIn(true)),
    onDone: next => next?.(),
    onFailure: error => {
      const named = method === 'phone' ? 'phone number' : 'email address'
      if (nameOf(error) === PASSWORD_RESET) {
        showAlert('Password Reset', 'Your password was reset. Please set a new one to log in.', [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Forgot Password', onPress: openPasswordReset },
        ])
      } else if (nameOf(error) !== 'NotAuthorizedException') showAlert('Error', SOMETHING_WENT_WRONG)
      else if (isLocked(error)) showFailure(error)
      else showAlert(`Incorrect ${method}/password`, `The ${named} or password were incorrect.`)
    },
  })

  const choose = (next: LoginMethod) => {
    setMethod(next)
    reset(start)
  }

  return { ...form, method, choose, isSignedIn }
}
