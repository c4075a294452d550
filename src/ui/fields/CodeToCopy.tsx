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
  /** Stands in place of a code that there isn't. */
  placeholder?: string
  /** Confirms that it was copied. */
  copied: string
  /** It is what people open the page for. */
  isLarge?: boolean
}

/** A code under which others find something, to be copied. */
export const CodeToCopy = ({ label, code = '', placeholder = '', copied, isLarge = false }: Props) => {
  const copy = () =>
    copyText(code).then(() => showDone({ props: { leftIcon: TickCircle }, text1: copied }), showFailure)

  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text body_2 style={styles.label}>
          {label}
        </Text>
        <Text h4={isLarge} h6={!isLarge} numberOfLines={1} style={styles.code}>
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
  code: { color: colorPalette.cyan[900], fontWeight: '700' },
  copy: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  pressed: { opacity: 0.5 },
  mark: { height: 24, width: 24 },
})
