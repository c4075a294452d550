import { Keyboard, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { ContactRequest } from '@/services/records/social'
import { failureText } from '@/services/utils/failure'
import { Button, Input, InputPhone } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { normalize } from '@/ui/theme'

import { contactRules } from './contactRules'
import { OrLine } from './OrLine'

type Props = {
  /** Called when the request is sent; `saving` rejects if it fails. */
  onSending: (contact: ContactRequest, saving: Promise<void>) => void
  /** Called after the contact was saved and the form reset. */
  onContactAdded: () => void
}

const empty = { Name: '', Email: '', Phone: '' }

export const AddContactForm = ({ onSending, onContactAdded }: Props) => {
  const { createContact } = useCircleContext()

  const handleAddContact = async (contact: ContactRequest) => {
    const saving = createContact(contact)
    onSending(contact, saving)
    await saving
  }

  const { control, reset, canSubmit, isRunning, submit } = useTextForm({
    rules: contactRules,
    start: empty,
    saves: true,
    onSubmit: handleAddContact,
    onDone: () => {
      reset(empty)
      Keyboard.dismiss()
      onContactAdded()
    },
    onFailure: error => showAlert('Error', failureText(error, 'Error!')),
  })

  return (
    <View style={styles.form}>
      <FormField control={control} name="Name">
        {field => <Input {...field} autoCapitalize="words" placeholder="Name" />}
      </FormField>
      <FormField control={control} name="Email">
        {field => <Input {...field} autoCapitalize="none" keyboardType="email-address" placeholder="Email" />}
      </FormField>
      <OrLine />
      <FormField control={control} name="Phone">
        {field => <InputPhone {...field} placeholder="Phone" />}
      </FormField>
      <Button
        disabled={!canSubmit}
        fullWidth
        loader={isRunning}
        onPress={submit}
        text="Add contact to list"
        type="secondary"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(16) },
})
