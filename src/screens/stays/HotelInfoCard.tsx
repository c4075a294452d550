import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  children: ReactNode
  /** Link to the page with the full content. */
  linkText?: string
  onLinkPress?: () => void
}

export const HotelInfoCard = ({ title, children, linkText, onLinkPress }: Props) => (
  <View style={styles.card}>
    <Text role="heading" style={hotelCardTitle}>
      {title}
    </Text>
    {children}
    {linkText ? (
      <Pressable
        hitSlop={8}
        onPress={onLinkPress}
        role="button"
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text h6 style={styles.linkText}>
          {linkText}
        </Text>
      </Pressable>
    ) : null}
  </View>
)

export const hotelCardTitle = { fontSize: normalize(19), fontWeight: '700', lineHeight: normalize(26) } as const

const styles = StyleSheet.create({
  card: { backgroundColor: colorPalette.white, gap: normalize(12), padding: normalize(16) },
  // On the right, as the burger button overlaps the left side.
  link: { alignSelf: 'flex-end', paddingVertical: normalize(4) },
  pressed: { opacity: 0.6 },
  linkText: { color: colorPalette.cyan[900], fontWeight: '700' },
})
