import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { useIsOpen } from '@/platform/useIsOpen'
import { type TextFormOptions, useTextForm } from '@/ui/forms/useTextForm'

import type { LoginWay } from './logIn'

type Options<Fields extends Record<string, string>> = {
  emailRules: TextFormOptions<Fields>['rules']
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
  const { reset, submit, canSubmit, ...form } = useTextForm({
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
