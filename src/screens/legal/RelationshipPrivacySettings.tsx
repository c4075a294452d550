import { Image, StyleSheet, View } from 'react-native'

import { privacyLevels } from '@/services/utils/privacyLevels'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const tints = {
  high: 'rgba(255, 182, 0, 0.1)',
  medium: colorPalette.info['900.1'],
  low: colorPalette.success['800.1'],
}

type Props = {
  /** Larger texts, and Level 1 in the tint of the card that opens the sheet. */
  inSheet?: boolean
}

export const RelationshipPrivacySettings = ({ inSheet = false }: Props) => {
  const size = inSheet ? { h6_1: true } : { body_1: true }
  return (
    <>
      <Text h3 role="heading" style={styles.heading}>
        Relationship Privacy Settings
      </Text>
      <Text {...size} style={styles.paragraph}>
        We understand that depending on your relationships with people that you may want to show more or less personal
        details to a particular person.
      </Text>
      <Text {...size} style={styles.paragraph}>
        That’s why we give you three privacy levels you can choose from that dictate how much personal information they
        can see. They can also make the same choice in what they show you.
      </Text>
      <View style={styles.levels}>
        {privacyLevels.map(({ level, title, description, relationship, shield }) => {
          const [before, after] = description.split(relationship)
          const backgroundColor = inSheet && level === 'high' ? colorPalette.error['500.2'] : tints[level]
          return (
            <View key={level} style={[styles.level, { backgroundColor }]}>
              <View style={styles.title}>
                <Image source={shield} style={styles.shield} />
                <Text h5 role="heading" style={[styles.bold, styles.titleText]}>
                  {title}
                </Text>
              </View>
              <Text {...size}>
                {before}
                <Text {...size} style={styles.bold}>
                  {relationship}
                </Text>
                {after}
              </Text>
            </View>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: { fontWeight: '700', marginTop: normalize(24) },
  paragraph: { marginTop: normalize(12) },
  levels: { gap: normalize(24), marginTop: normalize(24) },
  level: { borderRadius: 10, gap: normalize(12), padding: normalize(16) },
  title: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  titleText: { flexShrink: 1 },
  bold: { fontWeight: '700' },
  shield: { height: normalize(36), width: normalize(36) },
})
