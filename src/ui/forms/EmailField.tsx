import { Input } from '@/ui/fields/Input'

import type { FieldProps } from './FormField'

type Props = FieldProps & {
  /** Shows the error while typing. */
  error?: boolean
  onSubmitEditing?: () => void
}

export const EmailField = (field: Props) => (
  <Input {...field} autoCapitalize="none" autoComplete="email" keyboardType="email-address" placeholder="Email*" />
)
