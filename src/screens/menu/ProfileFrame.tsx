import CurvedHeader from '@assets/pictures/CurvedHeader.webp'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HeaderStack, Text } from '@/ui'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

type Props = {
  title: string
  photo: ReactNode
  name: string
  /** Email address and phone number; empty ones are left out. */
  lines: (string | undefined)[]
  children: ReactNode
}

/** Longer names use a smaller size, so that they fit into three lines. */
const LONG_NAME = 40

/** Photo and name stay in place while the sections scroll. */
export const ProfileFrame = ({ title, photo, name, lines, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const isLong = name.length > LONG_NAME
  return (
    <View style={styles.screen}>
      {/* Keeps the white title readable until the picture has loaded. */}
      <View style={[styles.curve, styles.ground]} />
      <Image contentFit="fill" source={CurvedHeader} style={styles.curve} />
      <HeaderStack
        backgroundColor="transparent"
        headerName={title}
        leftIconColor={colorPalette.white}
        textColor={colorPalette.white}
      />
      <View style={styles.head}>
        {photo}
        <Text aria-level={title ? 2 : 1} h3={!isLong} h5={isLong} numberOfLines={3} role="heading" style={styles.name}>
          {name}
        </Text>
        {lines.filter(Boolean).map(line => (
          <Text h6_1 key={line} numberOfLines={1} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(32) }]}
        style={styles.scroller}
      >
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  curve: {
    height: SCREEN_HEIGHT * 0.3,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -normalize(60, 'height'),
  },
  // Ends above the picture's curved edge.
  ground: { backgroundColor: colorPalette.cyan[900], height: SCREEN_HEIGHT * 0.2 },
  head: { alignItems: 'center', paddingBottom: normalize(16), paddingHorizontal: normalize(16) },
  name: { fontWeight: '700', marginTop: normalize(10), textAlign: 'center' },
  line: { color: colorPalette.black[500], textAlign: 'center' },
  scroller: { borderTopColor: colorPalette.black[200], borderTopWidth: 1, flex: 1 },
  content: { paddingHorizontal: normalize(16) },
})
