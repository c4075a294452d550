import ActivitiesExplore from '@assets/marks/ActivitiesExplore.png'
import CarExplore from '@assets/marks/CarExplore.png'
import Flights from '@assets/marks/Flights.png'
import Stays from '@assets/marks/Icon-stays.png'
import { Image, type ImageRequireSource, StyleSheet } from 'react-native'

import { Icon, type IconName } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

const pictures: Record<string, ImageRequireSource | undefined> = { Stays, Flights, CarExplore, ActivitiesExplore }

/** A product's picture, else the glyph of that name. */
export const RenderExploreImg = ({ icon, isActive }: { icon: string; isActive: boolean }) => {
  const picture = pictures[icon]
  const rest = !isActive && styles.rest
  return picture ? (
    <Image source={picture} style={[styles.picture, rest]} />
  ) : (
    // Unknown names render nothing.
    <Icon color={colorPalette.white} name={icon as IconName} size={normalize(28)} style={[styles.glyph, rest]} />
  )
}

const styles = StyleSheet.create({
  picture: { height: normalize(28), marginBottom: normalize(6), width: normalize(28) },
  glyph: { marginBottom: normalize(6) },
  rest: { opacity: 0.8 },
})
