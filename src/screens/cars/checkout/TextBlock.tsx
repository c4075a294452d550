import { GreenTick, NamedField } from '@/screens/booking'
import { Input } from '@/ui'
import type { InputProps } from '@/ui/fields/Input'

type Props = InputProps & {
  label: string
  isRequired?: boolean
  /** Marks what is filled in; a range has a rule of its own. */
  isDone?: boolean
}

/** A text field under its name. */
export const TextBlock = ({ label, isRequired = true, isDone, ...field }: Props) => (
  <NamedField isRequired={isRequired} label={label}>
    <Input placeholder={label} {...field} iconRight={(isDone ?? field.value) ? <GreenTick /> : undefined} />
  </NamedField>
)
