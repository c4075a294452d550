import { zodResolver } from '@hookform/resolvers/zod'
import { useRef } from 'react'
import { type DefaultValues, useForm } from 'react-hook-form'
import type { z } from 'zod'

type Values = Record<string, string>

type Options<Fields extends Values> = {
  rules: z.ZodType<Fields, Fields>
  start: Fields
  /** Called with valid values only, and not again before it has ended. */
  onSubmit: (values: Fields) => Promise<void> | void
}

/** A form that can be sent once something was changed and every rule holds. */
export const useAuthForm = <Fields extends Values>({ rules, start, onSubmit }: Options<Fields>) => {
  const { control, handleSubmit, reset, formState } = useForm<Fields, unknown, Fields>({
    defaultValues: start as DefaultValues<Fields>,
    mode: 'onChange',
    resolver: zodResolver(rules),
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
