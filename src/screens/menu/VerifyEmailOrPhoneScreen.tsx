import { ScrollView, StyleSheet } from 'react-native'

import { AboveKeyboard } from '@/platform/keyboardScroll'
import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { createSessionGuard } from '@/platform/session'
import { attributeCode } from '@/services/utils/attributeCode'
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

  const proof = attributeCode(attributeName, attributeValue)

  const entry = useCodeEntry({
    confirm: async code => {
      const takeStep = createSessionGuard()
      await proof.confirm(code)
      await keep(attributeValue, takeStep)
    },
    onDone: () => openAccount(attributeName),
    resend: proof.resend,
    startAgain: goBack,
  })

  return (
    <AboveKeyboard style={styles.screen}>
      <HeaderStack headerName={title} />
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <CodeVerificationForm {...entry} header={title} />
      </ScrollView>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingHorizontal: normalize(16), paddingVertical: normalize(16) },
})
