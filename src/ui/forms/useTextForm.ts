import { useRef } from 'react'
import { type DefaultValues, type FieldErrors, type Resolver, useForm } from 'react-hook-form'

import type { TextRules } from './rules'

type Values = Record<string, string>
type FormRules<Fields extends Values> = { [Name in keyof Fields]?: TextRules }

export type TextFormOptions<Fields extends Values> = {
  /** A field without rules takes any text. */
  rules: FormRules<Fields>
  start: Fields
  /** Called with valid values only, and not again before it has ended. */
  onSubmit: (values: Fields) => Promise<void> | void
}

const resolverOf =
  <Fields extends Values>(rules: FormRules<Fields>): Resolver<Fields> =>
  values => {
    const broken = Object.keys(rules).flatMap(name => {
      const message = rules[name]?.(values[name] ?? '')
      return message ? [[name, { type: 'rule', message }]] : []
    })
    return broken.length > 0
      ? { values: {}, errors: Object.fromEntries(broken) as FieldErrors<Fields> }
      : { values, errors: {} }
  }

/** A form that can be sent once something was changed and every rule holds. */
export const useTextForm = <Fields extends Values>({ rules, start, onSubmit }: TextFormOptions<Fields>) => {
  const { control, handleSubmit, reset, formState } = useForm<Fields>({
    defaultValues: start as DefaultValues<Fields>,
    // A field that was left empty says so too.
    mode: 'all',
    resolver: resolverOf(rules),
  })
  const { isDirty, isValid, isSubmitting } = formState
  const isRunning = useRef(false)
  const canSubmit = isDirty && isValid && !isSubmitting

  const send = handleSubmit(async values => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await onSubmit(values)
    } finally {
      isRunning.current = false
    }
  })

  return {
    control,
    reset,
    isSubmitting,
    canSubmit,
    // The keyboard's return key sends too, and knows nothing of a disabled button.
    submit: () => {
      if (canSubmit) void send()
    },
  }
}
