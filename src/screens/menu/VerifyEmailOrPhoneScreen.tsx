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

import { type AttributeName, useSaveConfirmed } from './useAttributeChange'
import { openAccount } from './useSaveProfile'

const labels: Record<AttributeName, string> = { email: 'Email', phone_number: 'Phone' }

/** Confirms a new email address or phone number; the old one is valid until then. */
export const VerifyEmailOrPhoneScreen: ScreenOf<{ attributeName: AttributeName; attributeValue: string }> = ({
  route,
}) => {
  const { attributeName, attributeValue } = route.params
  const saveConfirmed = useSaveConfirmed(attributeName)
  const title = `Verify ${labels[attributeName] ?? ''}`

  const verification = attributeCode(attributeName, attributeValue)

  const entry = useCodeEntry({
    confirm: async code => {
      const takeStep = createSessionGuard()
      await verification.confirm(code)
      await saveConfirmed(attributeValue, takeStep)
    },
    onDone: () => openAccount(attributeName),
    resend: verification.resend,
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
