/*
 * Gives a block of profile content a heading, an optional link beside it and a dividing line
 * below. The content comes from the caller and is placed under the heading with even gaps.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  /** Link to the full list. */
  link?: { text: string; onPress: () => void }
  /**
   * May be left out or render nothing; heading and line are drawn all the same.
   */
  children?: ReactNode
}

export const ProfileSection = ({ title, link, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text h4 role="heading" style={styles.title}>
        {title}
      </Text>
      {link ? (
        <Text onPress={link.onPress} style={styles.link}>
          {link.text}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
)

/**
 * The title may shrink, so a long one wraps and leaves room for the link.
 */
const styles = StyleSheet.create({
  section: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    gap: normalize(16),
    paddingVertical: normalize(22),
  },
  head: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  title: { flexShrink: 1, fontWeight: '700' },
  link: { color: colorPalette.orange[900], fontSize: normalize(12), fontWeight: '700', paddingVertical: normalize(8) },
})
