import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { nameOf, SOMETHING_WENT_WRONG } from '@/services/utils/failure'
import { type TextFormOptions, useTextForm } from '@/ui/forms/useTextForm'

import type { LoginWay, Next } from './logIn'

type Options<Fields extends Record<string, string>> = {
  emailRules: TextFormOptions<Fields>['rules']
  start: Fields
  onSubmit: (way: LoginWay, values: Fields, onSignedIn: () => void) => Promise<Next>
}

/** Log-in form for phone or e-mail. Switching resets it. */
export const useLoginForm = <Fields extends Record<string, string>>({
  emailRules,
  start,
  onSubmit,
}: Options<Fields>) => {
  const [way, setWay] = useState<LoginWay>('phone')
  const [isSignedIn, setSignedIn] = useState(false)
  const { reset, ...form } = useTextForm({
    rules: way === 'phone' ? {} : emailRules,
    start,
    onSubmit: values => onSubmit(way, values, () => setSignedIn(true)),
    onDone: next => next?.(),
    onFailure: error => {
      const named = way === 'phone' ? 'phone number' : 'email address'
      if (nameOf(error) !== 'NotAuthorizedException') showAlert('Error', SOMETHING_WENT_WRONG)
      else showAlert(`Incorrect ${way}/password`, `The ${named} or password were incorrect.`)
    },
  })

  const choose = (next: LoginWay) => {
    setWay(next)
    reset(start)
  }

  return { ...form, way, choose, isSignedIn }
}
