import { Keyboard, StyleSheet, View } from 'react-native'

import { useCircleContext } from '@/services/contexts/CircleContext'
import type { ContactRequest } from '@/services/records/social'
import { failureText, isUnanswered } from '@/services/utils/failure'
import { showAlert } from '@/platform/alert'
import { Button, Input, InputPhone, Text } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { colorPalette, normalize } from '@/ui/theme'

import { contactRules } from './contactRules'

type Props = {
  /** Called with what was typed, once it has been saved. The form is empty again by then. */
  onContactAdded: (contact: ContactRequest) => void
}

const empty = { Name: '', Email: '', Phone: '' }

/** Saves new contacts, one after the other. */
export const AddContactForm = ({ onContactAdded }: Props) => {
  const { createContact, getContacts } = useCircleContext()

  const save = async (contact: ContactRequest) => {
    try {
      await createContact(contact)
    } catch (error) {
      // Only the answer may be lost: then the contact is there, and saving it again would make a second one.
      const found = isUnanswered(error) ? await getContacts().catch(() => undefined) : undefined
      const isSaved = found?.Records.some(
        ({ Name, Email, Phone }) => Name === contact.Name && Email === contact.Email && Phone === contact.Phone,
      )
      if (!isSaved) throw error
    }
    return contact
  }

  const { control, reset, canSubmit, isRunning, submit } = useTextForm({
    rules: contactRules,
    start: empty,
    onSubmit: save,
    onDone: contact => {
      reset(empty)
      Keyboard.dismiss()
      onContactAdded(contact)
    },
    onFailure: error => showAlert('Error', failureText(error, 'Error!')),
  })

  return (
    <View style={styles.form}>
      <FormField control={control} name="Name">
        {field => <Input {...field} placeholder="Name" />}
      </FormField>
      <FormField control={control} name="Email">
        {field => <Input {...field} autoCapitalize="none" keyboardType="email-address" placeholder="Email" />}
      </FormField>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text body_2 style={styles.or}>
          AND / OR
        </Text>
        <View style={styles.line} />
      </View>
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
  divider: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  line: { backgroundColor: colorPalette.black[300], flex: 1, height: 1 },
  or: { color: colorPalette.black[500] },
})
