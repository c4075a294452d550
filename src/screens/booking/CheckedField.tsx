import { hasText } from '@/services/utils/texts'
import { Input } from '@/ui'
import type { InputProps } from '@/ui/fields/Input'

import { GreenTick } from './GreenTick'
import { NamedField, type NamedFieldProps } from './NamedField'

type Props = InputProps &
  Pick<NamedFieldProps, 'label' | 'isRequired'> & {
    /** Shows the tick; by default, when the field has text. */
    isDone?: boolean
  }

export const CheckedField = ({ label, isRequired = true, isDone, ...field }: Props) => (
  <NamedField isRequired={isRequired} label={label}>
    <Input placeholder={label} {...field} iconRight={(isDone ?? hasText(field.value)) ? <GreenTick /> : undefined} />
  </NamedField>
)
