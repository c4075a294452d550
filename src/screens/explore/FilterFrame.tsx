/*
 * Gives a filter screen its fixed frame: a header with clear button, title and close icon, a
 * scroll area for the caller's sections, and a footer. It keeps no state of its own. The caller
 * steers it through props, and a running request both blocks the clear button and is handed to the
 * form area around the sections.
 */
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /**
   * The heading is a polite live region, so where the platform supports it a title that changes
   * while the screen is open is read out.
   */
  title?: string
  clearText: string
  /** Absent while no filter is set. */
  onClear?: () => void
  /**
   * Left undefined, the area scrolls as usual. A caller passes false while a child needs the
   * finger's movement for itself.
   */
  scrollEnabled?: boolean
  /** The filter request is running. */
  isSending?: boolean
  footer: ReactNode
  children: ReactNode
}

export const FilterFrame = ({
  title,
  clearText,
  onClear,
  scrollEnabled,
  isSending = false,
  footer,
  children,
}: Props) => {
  const { top } = useSafeAreaInsets()
  // Needs a handler and no running request. With `onClear` set and `isSending` true it is false,
  // so the button fades and ignores presses although the handler is still attached.
  const canClear = onClear && !isSending
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Pressable
          aria-disabled={!canClear}
          disabled={!canClear}
          onPress={onClear}
          role="button"
          style={[styles.clear, !canClear && styles.off]}
        >
          <Text body_1 style={styles.clearText}>
            {clearText}
          </Text>
        </Pressable>
        <Text aria-live="polite" body_1 numberOfLines={1} aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.close}>
          <Icon accessibilityLabel="Close" name="Close" onPress={goBack} size={normalize(30)} />
        </View>
      </View>
      <ScrollView
        contentContainerStyle={styles.sections}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrollEnabled}
        showsVerticalScrollIndicator={false}
      >
        <FormArea isSending={isSending}>{children}</FormArea>
      </ScrollView>
      <ScreenFooter>{footer}</ScreenFooter>
    </View>
  )
}

/**
 * `clear` and `close` have the same width, which keeps the title centred on the screen; change
 * them together.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: normalize(56),
    paddingHorizontal: normalize(16),
  },
  clear: { justifyContent: 'center', minHeight: 44, width: normalize(72) },
  off: { opacity: 0.5 },
  clearText: { color: colorPalette.cyan[900], fontWeight: '700' },
  title: { flex: 1, fontWeight: '700', textAlign: 'center' },
  close: { alignItems: 'flex-end', width: normalize(72) },
  sections: { paddingBottom: normalize(16), paddingHorizontal: normalize(16) },
})
