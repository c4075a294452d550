import type { Control } from 'react-hook-form'

import { PasswordInput } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { Question } from '@/ui/forms/Question'

type Props = { control: Control<{ password: string }>; onSubmit: () => void; text: string; placeholder: string }

export const NewPassword = ({ control, onSubmit, text, placeholder }: Props) => (
  <>
    <Question
      text={text}
      description="Enter a combination of at least 8 characters consisting of numbers, letters and special characters. (like ! and *)"
    />
    <FormField control={control} name="password">
      {({ errorText, ...field }) => (
        <PasswordInput
          {...field}
          errorText={field.touched ? errorText : undefined}
          onSubmitEditing={onSubmit}
          placeholder={placeholder}
        />
      )}
    </FormField>
  </>
)
