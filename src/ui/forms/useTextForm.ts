import { useEffect } from 'react'
import { type DefaultValues, type FieldErrors, type Path, type Resolver, useForm } from 'react-hook-form'

import type { TextRules } from './rules'
import { type Then, useAction } from './useAction'

type Values = Record<string, string>
/** A rule may look at the other fields too. */
type FormRules<Fields extends Values> = {
  [Name in keyof Fields]?: (text: string, all: Fields) => ReturnType<TextRules>
}

export type TextFormOptions<Fields extends Values, Result = void> = {
  /** A field without rules takes any text. */
  rules: FormRules<Fields>
  start: Fields
  /** The form can also be sent as it was opened. The press then says what is missing. */
  canStay?: boolean
  /** Called with valid values only, and not again before it has ended. Meanwhile the fields are closed. */
  onSubmit: (values: Fields) => Promise<Result> | Result
} & Then<Result>

const resolverOf =
  <Fields extends Values>(rules: FormRules<Fields>): Resolver<Fields> =>
  values => {
    const broken = Object.keys(rules).flatMap(name => {
      const message = rules[name]?.(values[name] ?? '', values)
      return message ? [[name, { type: 'rule', message }]] : []
    })
    return broken.length > 0
      ? { values: {}, errors: Object.fromEntries(broken) as FieldErrors<Fields> }
      : { values, errors: {} }
  }

/**
 * A form that can be sent once something was changed and every rule holds. What was stored earlier may break a rule that
 * nobody has read yet: then the press tells. It is sent as `useAction` runs things.
 */
export const useTextForm = <Fields extends Values, Result = void>({
  rules,
  start,
  canStay = false,
  onSubmit,
  ...then
}: TextFormOptions<Fields, Result>) => {
  const { control, handleSubmit, reset, formState, getValues, setValue, subscribe, trigger } = useForm<Fields>({
    defaultValues: start as DefaultValues<Fields>,
    // A field that was left empty says so too.
    mode: 'all',
    resolver: resolverOf(rules),
  })
  // The form only follows what has been read of its state, so each is read every time.
  const { isDirty, isValid, touchedFields } = formState
  const { run, isRunning } = useAction()

  // The library checks only the field that changes, but a rule may look at the others too.
  useEffect(() => {
    void trigger()
    return subscribe({ formState: { values: true }, callback: () => void trigger() })
  }, [subscribe, trigger])

  const isStoredBroken =
    Object.values(start).some(Boolean) && Object.keys(rules).some(name => rules[name]?.(start[name] ?? '', start))
  const isUntouched = !isDirty && Object.keys(touchedFields).length === 0
  const canSubmit = (canStay ? isValid || isUntouched : isDirty && (isValid || isStoredBroken)) && !isRunning
  const send = handleSubmit(async values => void (await run(() => onSubmit(values), then)))

  return {
    control,
    reset,
    isRunning,
    canSubmit,
    // The keyboard's return key sends too, and knows nothing of a disabled button.
    submit: () => {
      if (!canSubmit) return
      // Fields tell what is wrong with them once they are touched.
      const names = Object.keys(start) as Path<Fields>[]
      if (!isValid) names.forEach(name => setValue(name, getValues(name), { shouldTouch: true, shouldValidate: true }))
      void send()
    },
  }
}
