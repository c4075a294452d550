import LoveWishlist from '@assets/marks/LoveWishlist.png'
import { Image, StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

const glyphs: Record<string, IconName | undefined> = { TRIP: 'Plane', CIRCLE: 'Group', NUDGE: 'HeartFilled' }

/** Shows the alert's category on the corner of its picture. */
export const NotificationBadge = ({ iconName = '' }: { iconName?: string }) => {
  const glyph = glyphs[iconName]
  if (!glyph && iconName !== 'WISHLIST') return null
  return (
    <View style={styles.badge}>
      {glyph ? <Icon name={glyph} size={normalize(12)} /> : <Image source={LoveWishlist} style={styles.picture} />}
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[300],
    borderRadius: 100,
    bottom: normalize(-5),
    height: normalize(20),
    justifyContent: 'center',
    position: 'absolute',
    right: normalize(-5),
    width: normalize(20),
  },
  picture: { height: 12, width: 12 },
})
