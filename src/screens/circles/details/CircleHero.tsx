import EmptyCircle from '@assets/pictures/EmptyCircle.webp'
import type { Animated } from 'react-native'
import { View } from 'react-native'

import type { Circle } from '@/services/records/social'
import { isAndroid } from '@/services/utils/device'
import { Text } from '@/ui'
import { coverStyles, PageCover } from '@/ui/headers/PageCover'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { circle: Circle; isOwner: boolean; scrollY: Animated.Value }

export const CircleHero = ({ circle, isOwner, scrollY }: Props) => (
  <PageCover
    bottom={normalize(isAndroid ? 44 : 48)}
    picture={circle.ImageUrl || EmptyCircle}
    pills={
      isOwner ? (
        <View style={coverStyles.pill}>
          <Text body_3 style={coverStyles.pillText}>
            My Circles
          </Text>
        </View>
      ) : null
    }
    scrollY={scrollY}
    tint={colorPalette.navyBlue[1000]}
  >
    <Text h4 numberOfLines={2} role="heading" style={coverStyles.name}>
      {circle.Name}
    </Text>
  </PageCover>
)
