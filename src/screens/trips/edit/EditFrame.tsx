import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button, HeaderStack, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  question?: string
  canSave: boolean
  isSaving: boolean
  onSave: () => void
  children: ReactNode
}

/** What the screens that change one thing of a trip share. */
export const EditFrame = ({ title, question, canSave, isSaving, onSave, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <HeaderStack headerName={title} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.scroller}>
        {question ? (
          <Text h4 role="heading" style={styles.question}>
            {question}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + normalize(10) }]}>
        <Button disabled={!canSave || isSaving} fullWidth loader={isSaving} onPress={onSave} text="Save" />
      </View>
    </KeyboardAvoidingView>
  )
}

const SIDES = normalize(22)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  content: { gap: normalize(20), paddingBottom: normalize(28), paddingHorizontal: SIDES, paddingTop: normalize(20) },
  question: { fontWeight: '700' },
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: SIDES,
    paddingTop: normalize(10),
  },
})
