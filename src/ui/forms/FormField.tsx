import type { ReactElement } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

/** What a kit field needs to stand in a form. */
export type FieldProps = {
  value: string
  onChange: (text: string) => void
  onBlur: () => void
  errorText: string | undefined
  touched: boolean
  /** False while the form is being sent: what is typed then would be lost. */
  editable: boolean
}

type Props<Values extends FieldValues> = {
  control: Control<Values>
  name: FieldPath<Values>
  children: (field: FieldProps) => ReactElement
}

/** Ties one kit field to a form. A key press redraws this field, not the form around it. */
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
