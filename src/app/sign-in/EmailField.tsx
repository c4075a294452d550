import { Input } from '@/ui'
import type { FieldProps } from '@/ui/forms/FormField'

export const EmailField = (field: FieldProps & { onSubmitEditing?: () => void }) => (
  <Input {...field} autoCapitalize="none" autoComplete="email" keyboardType="email-address" placeholder="Email*" />
)
