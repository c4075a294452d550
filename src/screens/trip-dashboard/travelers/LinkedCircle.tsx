import EmptyImage from '@assets/marks/EmptyImage.png'
import link from '@assets/marks/link-circle.png'
import { Image, Pressable, StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { Circle } from '@/services/records/social'
import type { SelectedTrip } from '@/services/records/trips'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  trip: SelectedTrip
  /** Undefined while loading. */
  circle?: Circle
}

export const LinkedCircle = ({ trip, circle }: Props) => (
  <Pressable
    disabled={!circle}
    onPress={() =>
      circle &&
      openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: circle.Id, circleDetails: circle } })
    }
    role="button"
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Avatar localImg={EmptyImage} size={normalize(34)} uri={getImageCDNUrl(trip.circlePhoto || circle?.ImageUrl)} />
    <Text h6 numberOfLines={1} style={styles.name}>
      {circle?.Name ?? trip.circleName}
    </Text>
    <Image accessible={false} source={link} style={styles.link} />
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 12,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(10),
  },
  pressed: { opacity: 0.8 },
  name: { flex: 1 },
  link: { height: normalize(20), width: normalize(20) },
})
