/*
 * Lays out a whole section as a single button: title and arrow, a text, then any children. The
 * children sit inside the Pressable, so pressing them opens the screen as well, as with the chosen
 * extras in CarDetails. The pressed style stands last in the array, so its opacity overrides any
 * set before it.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

type Props = { title: string; text: string; onPress: () => void; children?: ReactNode }

/** Section that opens another screen. */
export const LinkRow = ({ title, text, onPress, children }: Props) => (
  <Pressable
    onPress={onPress}
    role="button"
    style={({ pressed }) => [checkoutStyles.section, styles.section, pressed && styles.pressed]}
  >
    <View style={styles.head}>
      <Text h5 style={[checkoutStyles.bold, styles.title]}>
        {title}
      </Text>
      <Icon name="ArrowRight" size={normalize(24)} />
    </View>
    <Text body_1 style={checkoutStyles.quiet}>
      {text}
    </Text>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  section: { gap: normalize(8) },
  pressed: { opacity: 0.6 },
  head: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  title: { flex: 1 },
})
