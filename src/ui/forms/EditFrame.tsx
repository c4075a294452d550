import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardFooter, KeyboardScrollView } from '@/platform/keyboardScroll'
import { Button } from '@/ui/button/Button'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { HeaderStack } from '@/ui/headers/HeaderStack'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { FormArea } from './FormArea'

type Props = {
  title: string
  question?: string
  canSave: boolean
  isRunning: boolean
  /** Omit to hide "Save". */
  onSave?: () => void
  /** Adds a second "Save" to the header, for long pages. */
  savesFromHeader?: boolean
  children: ReactNode
}

/** Frame of edit screens: header, fields and "Save". */
export const EditFrame = ({ title, question, canSave, isRunning, onSave, savesFromHeader, children }: Props) => (
  <View style={styles.screen}>
    <HeaderStack
      headerName={title}
      onRightIconPress={canSave && !isRunning ? onSave : undefined}
      rightIcon={
        savesFromHeader && onSave ? (
          <Text h6 style={[styles.save, (!canSave || isRunning) && styles.off]}>
            Save
          </Text>
        ) : undefined
      }
      rightIconLabel="Save changes"
    />
    <KeyboardScrollView contentContainerStyle={styles.content} style={styles.scroller}>
      {question ? (
        <Text h4 role="heading" style={styles.question}>
          {question}
        </Text>
      ) : null}
      <FormArea isSending={isRunning} style={styles.fields}>
        {children}
      </FormArea>
    </KeyboardScrollView>
    {onSave ? (
      <KeyboardFooter>
        <ScreenFooter>
          <Button disabled={!canSave || isRunning} fullWidth loader={isRunning} onPress={onSave} text="Save" />
        </ScreenFooter>
      </KeyboardFooter>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  save: { color: colorPalette.cyan[900], fontWeight: '700' },
  off: { opacity: 0.3 },
  scroller: { flex: 1 },
  content: {
    gap: normalize(20),
    paddingBottom: normalize(28),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(20),
  },
  fields: { gap: normalize(20) },
  question: { fontWeight: '700' },
})
