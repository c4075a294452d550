import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { AboveKeyboard } from '@/platform/keyboardScroll'
import { Button, HeaderStack, Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  description: string
  /** Shown below the field. */
  hint?: string
  canSubmit: boolean
  isRunning: boolean
  onNext: () => void
  children: ReactNode
}

/** Shared by the screens that change the email address and the phone number. */
export const AttributeFrame = ({ title, description, hint, canSubmit, isRunning, onNext, children }: Props) => (
  <AboveKeyboard style={styles.screen}>
    <HeaderStack headerName={title} />
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <Text body_2 style={styles.text}>
        {description}
      </Text>
      <FormArea isSending={isRunning}>{children}</FormArea>
      {hint ? (
        <Text body_2 style={styles.text}>
          {hint}
        </Text>
      ) : null}
      <Button disabled={!canSubmit} fullWidth loader={isRunning} onPress={onNext} text="Next" />
    </ScrollView>
  </AboveKeyboard>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(20), paddingHorizontal: normalize(16), paddingVertical: normalize(16) },
  text: { color: colorPalette.black[500] },
})
