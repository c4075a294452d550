import { useEffect, useRef } from 'react'
import {
  type DefaultValues,
  type FieldErrors,
  type Path,
  type PathValue,
  type Resolver,
  useForm,
} from 'react-hook-form'

import type { TextRules } from './rules'
import { type Then, useAction, useSave } from './useAction'

type Values = Record<string, string>
/** A rule may look at the other fields too. */
type FormRules<Fields extends Values> = {
  [Name in keyof Fields]?: (text: string, all: Fields) => ReturnType<TextRules>
}

export type TextFormOptions<Fields extends Values, Result = void> = {
  /** A field without rules takes any text. */
  rules: FormRules<Fields>
  /** What is known of the fields. It may come late or change meanwhile: where nobody has typed, it fills in. */
  start: Fields
  /** What is sent changes a record: a failure is told wherever people are by then. */
  saves?: boolean
  /** The form can also be sent as it was opened. The press then says what is missing. */
  canStay?: boolean
  /** Any change enables the button. A press with a broken rule shows the messages and sends nothing. */
  isEnabledByChange?: boolean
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
 * A form that can be sent once a field differs from its start and every rule holds. `onSubmit` runs as in `useAction`.
 */
export const useTextForm = <Fields extends Values, Result = void>({
  rules,
  start,
  saves = false,
  canStay = false,
  isEnabledByChange = false,
  onSubmit,
  ...then
}: TextFormOptions<Fields, Result>) => {
  const { control, handleSubmit, reset, resetField, formState, getValues, setValue, subscribe, trigger } =
    useForm<Fields>({
      defaultValues: start as DefaultValues<Fields>,
      // A field that was left empty says so too.
      mode: 'all',
      resolver: resolverOf(rules),
    })
  // The form only follows what has been read of its state, so each is read every time.
  const { isDirty, isValid, touchedFields } = formState
  const action = useAction()
  const { save, isSaving } = useSave()
  const isRunning = action.isRunning || isSaving

  const filled = useRef(start)
  useEffect(() => {
    // What is sent from here may count as known already, but the form has to be there again if it can't be saved.
    if (isRunning) return
    const { current: before } = filled
    filled.current = start
    for (const name of Object.keys(start) as Path<Fields>[]) {
      const next = start[name] as PathValue<Fields, Path<Fields>>
      if (next === before[name]) continue
      const now = getValues(name)
      resetField(name, { defaultValue: next, keepTouched: true })
      if (now !== before[name]) setValue(name, now, { shouldDirty: true })
    }
  })

  // The library checks only the field that changes, but a rule may look at the others too.
  useEffect(() => {
    void trigger()
    return subscribe({ formState: { values: true }, callback: () => void trigger() })
  }, [subscribe, trigger])

  const isUntouched = !isDirty && Object.keys(touchedFields).length === 0
  const canSubmit = (canStay ? isValid || isUntouched : isDirty && (isValid || isEnabledByChange)) && !isRunning
  const run = saves ? save : action.run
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
