import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { forgetSignIn } from '@/platform/identity'
import { AboveKeyboard } from '@/platform/keyboardScroll'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthHeader } from './AuthHeader'

type Props = {
  title: string
  /** What the back arrow does, where that isn't going back one screen. */
  onBack?: () => void
  /** Stands at the bottom edge; on a small window it follows the content. */
  footer?: ReactNode
  children: ReactNode
}

/** The white page of a sign-in screen. It steps up on the phone's keyboard and scrolls where the window is too low. */
export const AuthScreen = ({ title, onBack, footer, children }: Props) => {
  // Whoever goes back doesn't want to be signed in by an answer that is still on its way.
  useEffect(() => forgetSignIn, [])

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
          {children}
          {footer ? <View style={authScreenStyles.footer}>{footer}</View> : null}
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
