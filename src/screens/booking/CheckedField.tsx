import { hasText } from '@/services/utils/texts'
import { Input } from '@/ui'
import type { InputProps } from '@/ui/fields/Input'

import { GreenTick } from './GreenTick'
import { NamedField, type NamedFieldProps } from './NamedField'

type Props = InputProps &
  Pick<NamedFieldProps, 'label' | 'isRequired'> & {
    /** Marks what is filled in; what has a rule of its own says when it is right. */
    isDone?: boolean
  }

/** A text field under its name, with a tick once it is done. */
export const CheckedField = ({ label, isRequired = true, isDone, ...field }: Props) => (
  <NamedField isRequired={isRequired} label={label}>
    <Input placeholder={label} {...field} iconRight={(isDone ?? hasText(field.value)) ? <GreenTick /> : undefined} />
  </NamedField>
)
