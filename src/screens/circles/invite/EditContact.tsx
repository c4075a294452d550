import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { closeScreens, setParamsBelow } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Contact, ContactRequest, PhoneContact } from '@/services/records/social'
import { HeaderStack, Input, Text } from '@/ui'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { colorPalette, normalize } from '@/ui/theme'

import { savedContactRules } from '../contacts/contactRules'
import { OrLine } from '../contacts/OrLine'

/** Edits a saved contact. Phone contacts aren't stored, so their changes only apply to the invitation. */
export const EditContact: ScreenOf<{ data: Contact | PhoneContact }> = ({ route: { params } }) => {
  const { data } = params
  const { contact, changeContact } = useCircleContext()
  const isActive = useScreenActiveCheck()
  const { Id, Name, Email, Phone } = contact?.Records.find(one => one.Id === data.Id) ?? data

  const save = async (body: ContactRequest) => {
    if ('IsPhoneContact' in data) {
      setParamsBelow('CreateCircleAddFromContactsScreen', { corrected: { ...data, ...body } })
      return
    }
    await changeContact(Id, body)
  }

  const { control, canSubmit, submit } = useTextForm({
    rules: savedContactRules,
    start: { Name, Email: Email || '', Phone: Phone || '' },
    saves: true,
    isEnabledByChange: true,
    onSubmit: save,
    // Also closes the review screen, which lists the old values.
    onDone: () => closeScreens(2),
    onFailure: () => {
      showAlert('Could not update contacts!')
      if (isActive()) closeScreens(2)
    },
  })

  return (
    <View style={styles.screen}>
      <HeaderStack
        headerName="Edit Contact"
        leftIcon={<Text style={styles.action}>Cancel</Text>}
        leftIconLabel="Cancel"
        onRightIconPress={submit}
        rightIcon={<Text style={[styles.action, !canSubmit && styles.off]}>Save</Text>}
        rightIconLabel="Save"
      />
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <FormField control={control} name="Name">
          {field => <Input {...field} autoCapitalize="words" error={Boolean(field.errorText)} placeholder="Name" />}
        </FormField>
        <FormField control={control} name="Email">
          {field => (
            <Input
              {...field}
              autoCapitalize="none"
              error={Boolean(field.errorText)}
              keyboardType="email-address"
              placeholder="Email"
            />
          )}
        </FormField>
        <OrLine />
        <FormField control={control} name="Phone">
          {field => <Input {...field} error={Boolean(field.errorText)} keyboardType="phone-pad" placeholder="Phone" />}
        </FormField>
      </KeyboardScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  action: { color: colorPalette.cyan[900], fontSize: normalize(16), fontWeight: '600' },
  off: { opacity: 0.5 },
  content: { gap: normalize(16), padding: normalize(16) },
})
