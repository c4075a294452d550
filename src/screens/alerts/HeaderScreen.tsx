import alertsBig from '@assets/marks/alertsBig.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { Text } from '@/ui'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { title: string; iconName?: IconName; size?: number }

export const HeaderScreen = ({ title, iconName, size }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.band, { minHeight: top + normalize(84), paddingTop: top + normalize(20) }]}>
      <LightStatusBar />
      <Text aria-level={1} role="heading" style={styles.title}>
        {title}
      </Text>
      {iconName && size ? <Icon name={iconName} size={normalize(size)} /> : null}
      <Image source={alertsBig} style={[styles.picture, { top: top + 8 }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[900],
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
  },
  title: { color: colorPalette.white, fontSize: normalize(28), fontWeight: '700', lineHeight: normalize(36) },
  picture: { height: 71, opacity: 0.5, position: 'absolute', right: 12, width: 71 },
})
