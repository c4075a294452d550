/*
 * Lays out one step: a header with the exit text on its right, a scrolling column of emblem,
 * title, description and fields, and a footer outside the scroll view. `isSending` dims the exit
 * text, detaches its handler and is handed to `FormArea`, which wraps the children. The footer is
 * rendered as given, so the caller has to lock its buttons while sending.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { KeyboardFooter, KeyboardScrollView } from '@/platform/keyboardScroll'
import { HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { FormArea } from './FormArea'

type Props = {
  title: string
  description?: string
  /**
   * Pass the unscaled number: `normalize` is applied to it here.
   */
  descriptionWidth?: number
  onExit: () => void
  exitText?: string
  /**
   * Also gives the header an empty press handler in place of `undefined`, so a press on the left
   * side runs nothing from here.
   */
  hideBack?: boolean
  /** The step is being submitted: fields and exit are locked. */
  isSending?: boolean
  children?: ReactNode
  footer: ReactNode
}

/** Frame of the steps of circle and trip creation. */
export const WizardFrame = ({
  title,
  description,
  descriptionWidth = 300,
  onExit,
  exitText = 'Cancel',
  hideBack = false,
  isSending = false,
  children,
  footer,
}: Props) => {
  // An inset of 0 falls back to `normalize(16)` below the footer; an inset of 34 is used alone,
  // not added to the 16.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <HeaderStack
          hideLeftIcon={hideBack}
          onLeftIconPress={hideBack ? () => undefined : undefined}
          onRightIconPress={isSending ? undefined : onExit}
          rightIcon={<Text style={[styles.exit, isSending && styles.off]}>{exitText}</Text>}
          rightIconLabel={exitText}
        />
      </View>
      <KeyboardScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <View style={styles.emblem}>
          <Icon color={colorPalette.cyan[900]} name="Acquaintances" size={normalize(70)} />
        </View>
        <Text h5 aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        {description ? (
          <Text style={[styles.description, { maxWidth: normalize(descriptionWidth) }]}>{description}</Text>
        ) : null}
        <FormArea isSending={isSending}>{children}</FormArea>
      </KeyboardScrollView>
      <KeyboardFooter>
        <ScreenFooter style={[styles.footer, { paddingBottom: bottom || normalize(16) }]}>{footer}</ScreenFooter>
      </KeyboardFooter>
    </View>
  )
}

/**
 * The header's padding splits the gap between the two scalings of 56: if they come to 64 and 56,
 * top and bottom get 4 each. `Math.max` holds it at 0 when the height scaling is the smaller one.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  // The header's row is 56 high, scaled by the window's height.
  header: { paddingVertical: Math.max(0, (normalize(56, 'height') - normalize(56)) / 2) },
  footer: { paddingHorizontal: normalize(30), paddingTop: normalize(16) },
  exit: { color: colorPalette.error[900], fontSize: normalize(16), fontWeight: '700' },
  off: { opacity: 0.3 },
  scroller: { flex: 1 },
  content: { paddingBottom: normalize(24), paddingHorizontal: normalize(16) },
  emblem: { alignItems: 'center', marginBottom: normalize(12) },
  title: { fontWeight: '700', textAlign: 'center' },
  description: {
    alignSelf: 'center',
    color: colorPalette.black[500],
    fontSize: normalize(14),
    lineHeight: normalize(17),
    marginBottom: normalize(24),
    marginTop: normalize(8),
    textAlign: 'center',
  },
})
