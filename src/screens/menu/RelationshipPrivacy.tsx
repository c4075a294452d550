/*
 * Coloured card that shows which privacy level applies to the viewed person. It changes nothing
 * itself: the box with the level leads to the screen where another one is picked, and the round
 * button asks the caller to explain the levels. Colours and texts come from two separate tables
 * that are both looked up by the same level.
 */
import info from '@assets/marks/info-circle-blue.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { PrivacyLevel } from '@/services/records/social'
import { privacyLevels } from '@/services/utils/privacyLevels'
import { Text } from '@/ui'
import { RoundButton } from '@/ui/button/RoundButton'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { levelStyles } from './levelStyles'

type Props = {
  /**
   * Undefined falls back to 'high', for the colours as well as the texts. A null wouldn't, because
   * default values apply to undefined only.
   */
  level?: PrivacyLevel
  handlePressInfo: () => void
  /**
   * The box looks like a dropdown, but pressing it only calls this; the caller does the navigation
   * and passes the profile along.
   */
  goToPrivacyLevelsScreen: () => void
}

/** The privacy level that the user grants the viewed traveller. */
export const RelationshipPrivacy = ({ level = 'high', handlePressInfo, goToPrivacyLevelsScreen }: Props) => {
  // tint fills the card and color outlines the box, so both follow the level. A new level needs an
  // entry in levelStyles, or this line throws.
  const { color, tint } = levelStyles[level]
  // find gives undefined for a level that isn't in the list. The optional chaining below then
  // leaves the shield and the label empty and keeps the card on screen.
  const texts = privacyLevels.find(one => one.level === level)
  return (
    <View style={[styles.card, { backgroundColor: tint }]}>
      <View style={styles.head}>
        <Text h5 role="heading" style={styles.title}>
          Relationship Privacy Settings
        </Text>
        <RoundButton
          aria-label="About the levels"
          color={colorPalette.white}
          onPress={handlePressInfo}
          size={normalize(40)}
        >
          <Image source={info} style={styles.infoPicture} />
        </RoundButton>
      </View>
      <Text body_2 style={styles.question}>
        How much personal information do you want to allow this person to see?
      </Text>
      <View style={styles.choice}>
        <Image source={texts?.shield} style={styles.shield} />
        <Pressable onPress={goToPrivacyLevelsScreen} role="button" style={[styles.box, { borderColor: color }]}>
          <Text h6_1 numberOfLines={1} style={styles.level}>
            {texts?.shortTitle}
          </Text>
          <Icon color={colorPalette.black[500]} name="ArrowDown" size={normalize(20)} />
        </Pressable>
      </View>
    </View>
  )
}

/**
 * The level text may shrink and is cut after one line, so that the arrow keeps its place at the
 * right end of the box.
 */
const styles = StyleSheet.create({
  card: { borderRadius: normalize(15), marginTop: normalize(36), padding: normalize(16) },
  head: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  title: { flex: 1, fontWeight: '700' },
  infoPicture: { height: normalize(27), width: normalize(27) },
  question: { marginTop: normalize(6) },
  choice: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), marginTop: normalize(16) },
  shield: { height: normalize(30), width: normalize(30) },
  box: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: normalize(10),
    borderWidth: 1.5,
    flex: 1,
    flexDirection: 'row',
    height: normalize(43),
    justifyContent: 'space-between',
    paddingHorizontal: normalize(14),
  },
  level: { flexShrink: 1 },
})
