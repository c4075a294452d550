import { Input } from '@/ui/fields/Input'

import type { FieldProps } from './FormField'

type Props = FieldProps & {
  /** Says what is wrong from the first letter on. */
  error?: boolean
  onSubmitEditing?: () => void
}

export const EmailField = (field: Props) => (
  <Input {...field} autoCapitalize="none" autoComplete="email" keyboardType="email-address" placeholder="Email*" />
)
