/*
 * Lists up to three facts about a traveller, each as an icon with a text beside it: home, birthday
 * and joining date. Facts without a value take no space.
 */
import cake from '@assets/marks/cake.png'
import clock from '@assets/marks/clock.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /**
   * Already a complete sentence or place name, shown as it is. An empty string hides the row,
   * whereas the other two are hidden by undefined only, so callers must convert an empty birthday.
   */
  home: string
  /** Undefined hides the row. */
  birthday?: string
  /**
   * Undefined hides the row; otherwise "Joined " is put in front.
   */
  joined?: string
}

export const ProfileFacts = ({ home, birthday, joined }: Props) => (
  <>
    {home ? (
      <Fact icon={<Icon color={colorPalette.cyan[900]} name="Explore" size={normalize(24)} />} text={home} />
    ) : null}
    {birthday === undefined ? null : (
      <Fact icon={<Image accessibilityLabel="Birthday" source={cake} style={styles.icon} />} text={birthday} />
    )}
    {joined === undefined ? null : (
      <Fact icon={<Image source={clock} style={styles.icon} />} text={`Joined ${joined}`} />
    )}
  </>
)

const Fact = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <View style={styles.fact}>
    {icon}
    <Text h6_1 style={styles.text}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  fact: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  icon: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
})
