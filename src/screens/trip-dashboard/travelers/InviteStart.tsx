import group from '@assets/marks/EmptyImage.png'
import { Image, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

export const InviteStart = ({ onInvite }: { onInvite: () => void }) => (
  <View style={styles.view}>
    <Image accessible={false} source={group} style={styles.picture} />
    <Text h5 role="heading" style={styles.title}>
      Traveling with a group?
    </Text>
    <Text body_1 style={styles.text}>
      Link a Circle along with individual contacts to share this experience. Comment, vote and build your trip together.
      Travelers can always opt out of Trip alerts.
    </Text>
    <Button
      fullWidth
      icon={<Icon color={colorPalette.white} name="Send" size={normalize(24)} />}
      onPress={onInvite}
      text="Invite Travelers"
    />
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: normalize(10), paddingTop: normalize(18) },
  picture: { borderRadius: normalize(53), height: normalize(106), width: normalize(106) },
  title: { fontWeight: '700' },
  text: { color: colorPalette.black[500], marginBottom: normalize(10), textAlign: 'center' },
})
