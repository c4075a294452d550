import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import type { LoginWay } from './logIn'
import { type AuthFormOptions, useAuthForm } from './useAuthForm'
import { useIsOpen } from './useIsOpen'

type Options<Fields extends Record<string, string>> = {
  emailRules: AuthFormOptions<Fields>['rules']
  start: Fields
  /** Answers whether other screens take over now; the form then stays closed until it is seen again. */
  onSubmit: (way: LoginWay, values: Fields, isOpen: () => boolean) => Promise<boolean>
}

/** A form that logs in by phone or by e-mail. Changing the way empties it. */
export const useLoginForm = <Fields extends Record<string, string>>({
  emailRules,
  start,
  onSubmit,
}: Options<Fields>) => {
  const [way, setWay] = useState<LoginWay>('phone')
  const [isDone, setDone] = useState(false)
  const isOpen = useIsOpen()
  const { reset, submit, canSubmit, ...form } = useAuthForm({
    rules: way === 'phone' ? {} : emailRules,
    start,
    onSubmit: async values => setDone(await onSubmit(way, values, isOpen)),
  })

  useFocusEffect(useCallback(() => setDone(false), []))

  const choose = (next: LoginWay) => {
    setWay(next)
    reset(start)
  }

  return {
    ...form,
    way,
    choose,
    isDone,
    canSubmit: canSubmit && !isDone,
    submit: () => {
      if (!isDone) submit()
    },
  }
}
