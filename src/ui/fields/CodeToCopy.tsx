import documentCopy from '@assets/marks/document-copy.png'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { copyText } from '@/platform/clipboard'
import { showFailure } from '@/services/utils/failure'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'
import { TickCircle } from '@/ui/toasts/TickCircle'

type Props = {
  /** "TRIP ID" */
  label: string
  code?: string
  /** Shown without a code. */
  placeholder?: string
  /** Text of the toast after copying. */
  copied: string
  /** Overrides the toast's appearance, position and duration. */
  toast?: Parameters<typeof showDone>[0]
  /** The look of a booking code. */
  isLarge?: boolean
}

export const CodeToCopy = ({ label, code = '', placeholder = '', copied, toast, isLarge = false }: Props) => {
  const copy = () =>
    copyText(code).then(
      () => showDone({ ...toast, props: { leftIcon: TickCircle, ...toast?.props }, text1: copied }),
      showFailure,
    )

  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text body_2 style={[styles.label, isLarge && styles.largeLabel]}>
          {label}
        </Text>
        <Text h4={isLarge} h6={!isLarge} numberOfLines={1} style={[styles.code, !isLarge && styles.smallCode]}>
          {code || placeholder}
        </Text>
      </View>
      <Pressable
        aria-label={`Copy ${label}`}
        hitSlop={10}
        onPress={() => void copy()}
        role="button"
        style={({ pressed }) => [styles.copy, pressed && styles.pressed]}
      >
        <Image source={documentCopy} style={styles.mark} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[300],
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
  },
  texts: { flex: 1, gap: 2 },
  label: { color: colorPalette.black[500], fontWeight: '600' },
  largeLabel: { color: colorPalette.cyan[900], fontWeight: '700' },
  code: { fontWeight: '700' },
  smallCode: { color: colorPalette.cyan[900] },
  copy: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  pressed: { opacity: 0.5 },
  mark: { height: 24, width: 24 },
})
