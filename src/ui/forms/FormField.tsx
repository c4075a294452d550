import type { ReactElement } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

/** Props that a kit field takes from a form. */
export type FieldProps = {
  value: string
  onChange: (text: string) => void
  onBlur: () => void
  errorText: string | undefined
  touched: boolean
  /** False during a submission. */
  editable: boolean
}

type Props<Values extends FieldValues> = {
  control: Control<Values>
  name: FieldPath<Values>
  children: (field: FieldProps) => ReactElement
}

/** Connects a kit field to a form. Typing only re-renders this field. */
export const FormField = <Values extends FieldValues>({ control, name, children }: Props<Values>) => {
  const { field, fieldState, formState } = useController({ control, name })
  return children({
    value: field.value,
    onChange: field.onChange,
    onBlur: field.onBlur,
    errorText: fieldState.error?.message,
    touched: fieldState.isTouched,
    editable: !formState.isSubmitting,
  })
}
