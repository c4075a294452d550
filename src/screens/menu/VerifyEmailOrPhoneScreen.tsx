import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'

import {
  confirmUserAttribute,
  fetchUserAttributes,
  sendUserAttributeVerificationCode,
  updateUserAttribute,
} from '@/platform/identity'
import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { doOnce } from '@/services/utils/failure'
import { HeaderStack } from '@/ui'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'
import { useCodeEntry } from '@/ui/forms/useCodeEntry'
import { colorPalette, normalize } from '@/ui/theme'

import { type AddressName, useOwnAddress } from './useAddressChange'
import { openAccount } from './useSaveProfile'

const labels: Record<AddressName, string> = { email: 'Email', phone_number: 'Phone' }

/** Takes the code that went to a new e-mail address or phone number. The old one stays until then. */
export const VerifyEmailOrPhoneScreen: ScreenOf<{ attributeName: AddressName; attributeValue: string }> = ({
  route,
}) => {
  const { attributeName, attributeValue } = route.params
  const keep = useOwnAddress(attributeName)
  const title = `Verify ${labels[attributeName] ?? ''}`

  const isConfirmed = async () => {
    const known = await fetchUserAttributes()
    return known[`${attributeName}_verified`] === 'true' && known[attributeName] === attributeValue
  }

  const entry = useCodeEntry({
    confirm: async confirmationCode => {
      await doOnce(() => confirmUserAttribute({ userAttributeKey: attributeName, confirmationCode }), isConfirmed)
      await keep(attributeValue)
    },
    onDone: () => openAccount(attributeName),
    resend: async () => {
      if (attributeValue) {
        const { nextStep } = await updateUserAttribute({
          userAttribute: { attributeKey: attributeName, value: attributeValue },
        })
        // A changed address gets its code with the change.
        if (nextStep.updateAttributeStep !== 'DONE') return
      }
      await sendUserAttributeVerificationCode({ userAttributeKey: attributeName })
    },
    startAgain: goBack,
  })

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <HeaderStack headerName={title} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <CodeVerificationForm {...entry} header={title} />
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingHorizontal: normalize(22), paddingVertical: normalize(16) },
})
