/*
 * Offers four tiles that open the search screen on the matching product. A press runs the caller's
 * onOpen first, which gives it the chance to close whatever contains the tiles, and then
 * navigates.
 */
import activities from '@assets/marks/ActivitiesExplore.png'
import cars from '@assets/marks/CarExplore.png'
import flights from '@assets/marks/Flights.png'
import stays from '@assets/marks/Icon-stays.png'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { ProductTab } from '@/services/records/routes'
import { Icon } from '@/ui/icon'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'
import { SquaredIconCard } from '@/ui/tiles/SquaredIconCard'

/**
 * The text is both the label and the React key, so it must be unique. Stays has no tab, which
 * leaves the choice of tab to the search screen.
 */
const tiles = [
  { text: 'Stays', img: stays },
  { text: 'Flights', img: flights, tab: ProductTab.Flights },
  { text: 'Activities', img: activities, tab: ProductTab.Activities },
  { text: 'Cars', img: cars, tab: ProductTab.Cars },
]

type Props = {
  /** Called before the search screen opens. */
  onOpen?: () => void
  /**
   * Applied after the block's own style, so it can override the side padding.
   */
  style?: StyleProp<ViewStyle>
}

export const SearchTiles = ({ onOpen, style }: Props) => (
  <View style={[styles.block, style]}>
    <Text h5 role="heading" style={styles.title}>
      Already know where you want to go?
    </Text>
    <View style={styles.hint}>
      <Icon name="Search" size={normalize(16)} />
      <Text h6_1 style={styles.hintText}>
        Search Stays, Flights, Activities & Cars
      </Text>
    </View>
    <View style={styles.tiles}>
      {tiles.map(({ text, img, tab }) => (
        <SquaredIconCard
          img={img}
          key={text}
          onPress={() => {
            onOpen?.()
            // For Stays the && yields undefined, so no params are sent. Flights sends an object
            // with its tab.
            openScreen('ExploreStack', { screen: 'ExploreSearch', params: tab && { tab } })
          }}
          text={text}
        />
      ))}
    </View>
  </View>
)

/**
 * The title's negative margin of 12 against the padding of 16 leaves it 4 from each edge of the
 * block, before scaling. The hint and the tiles keep the full padding.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: normalize(16) },
  // The title is almost as wide as the screen, so it extends into the block's padding.
  title: { color: colorPalette.orange[900], fontWeight: '700', marginHorizontal: -normalize(12), textAlign: 'center' },
  hint: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(6),
    justifyContent: 'center',
    marginTop: normalize(6),
  },
  hintText: { color: colorPalette.black[500] },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', marginTop: normalize(20) },
})
