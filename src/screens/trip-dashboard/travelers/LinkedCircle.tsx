import EmptyImage from '@assets/marks/EmptyImage.png'
import link from '@assets/marks/link-circle.png'
import { Image, Pressable, StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import type { SelectedTrip } from '@/services/records/trips'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Text } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  trip: SelectedTrip
  /** Absent until its details have come. */
  circle?: Circle
}

/** The circle that goes on the trip. A press opens it. */
export const LinkedCircle = ({ trip, circle }: Props) => {
  const { getCircles, setCurrentCircleDetails } = useCircleContext()
  const { run } = useAction()

  const open = (id: string) =>
    void run(async () => {
      try {
        const { Records } = await getCircles()
        const own = Records.find(({ Id }) => Id === id)
        if (own) setCurrentCircleDetails(own)
      } catch (error) {
        console.warn('Error navigating to circle details:', error)
      }
      openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: id } })
    })

  return (
    <Pressable
      disabled={!circle}
      onPress={() => circle && open(circle.Id)}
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
}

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
