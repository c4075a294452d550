import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { forgetSignIn } from '@/platform/identity'
import { AboveKeyboard } from '@/platform/keyboardScroll'
import { FormArea } from '@/ui/forms/FormArea'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthHeader } from './AuthHeader'
import { NextButton, type SubmitButton } from './NextButton'

type Props = {
  title: string
  /** Goes back one screen by default. */
  onBack?: () => void
  /** The form's submit button. While it runs, the fields are locked. */
  next?: SubmitButton
  /** At the bottom edge; scrolls with the content in a low window. */
  footer?: ReactNode
  children: ReactNode
}

/** Frame of the sign-in screens: scrolls in a low window and stays above the keyboard. */
export const AuthScreen = ({ title, onBack, next, footer, children }: Props) => {
  // Going back cancels a pending sign-in.
  useEffect(() => forgetSignIn, [])

  const isSending = next?.isRunning ?? false

  return (
    <SafeAreaView style={authScreenStyles.screen}>
      <AboveKeyboard style={authScreenStyles.screen}>
        <AuthHeader title={title} onBack={onBack} />
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={authScreenStyles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <FormArea isSending={isSending}>{children}</FormArea>
          {next ? <NextButton {...next} /> : null}
          {footer ? (
            <FormArea isSending={isSending} style={authScreenStyles.footer}>
              {footer}
            </FormArea>
          ) : null}
        </ScrollView>
      </AboveKeyboard>
    </SafeAreaView>
  )
}

const authScreenStyles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  content: {
    flexGrow: 1,
    paddingHorizontal: normalize(30),
    paddingTop: normalize(16),
    paddingBottom: normalize(24),
  },
  footer: {
    marginTop: 'auto',
    paddingTop: normalize(32),
  },
})
