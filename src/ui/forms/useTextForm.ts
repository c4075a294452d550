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
/** A rule can depend on the other fields. */
type FormRules<Fields extends Values> = {
  [Name in keyof Fields]?: (text: string, all: Fields) => ReturnType<TextRules>
}

export type TextFormOptions<Fields extends Values, Result = void> = {
  /** Fields without a rule accept any text. */
  rules: FormRules<Fields>
  /** Initial values. They may arrive late or change: untouched fields follow them. */
  start: Fields
  /** Submits through `useSave`: failures are reported on any screen. */
  saves?: boolean
  /** The untouched form can be submitted; a press then shows what is missing. */
  canStay?: boolean
  /** Any change enables the button. With a broken rule, a press only shows the messages. */
  isEnabledByChange?: boolean
  /** Receives valid values. The fields are locked until it has ended. */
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
      // Also validates empty fields on blur.
      mode: 'all',
      resolver: resolverOf(rules),
    })
  // The library only subscribes to state that is read during render, so read all of it every time.
  const { isDirty, isValid, touchedFields } = formState
  const action = useAction()
  const { save, isSaving } = useSave()
  const isRunning = action.isRunning || isSaving

  const filled = useRef(start)
  useEffect(() => {
    // An optimistic update may already contain these values, but the form must keep them if saving fails.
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

  // The library only validates the changed field, but rules can depend on others.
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
    // The keyboard's return key submits too, also while the button is disabled.
    submit: () => {
      if (!canSubmit) return
      // Fields only show their error once touched.
      const names = Object.keys(start) as Path<Fields>[]
      if (!isValid) names.forEach(name => setValue(name, getValues(name), { shouldTouch: true, shouldValidate: true }))
      void send()
    },
  }
}
