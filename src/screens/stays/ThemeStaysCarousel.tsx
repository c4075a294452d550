import loopMatches from '@assets/marks/loop-matches.png'
import medalStar from '@assets/marks/medal-star.png'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import type { HotelResult, HotelSearchResult } from '@/services/records/hotels'
import { formatNumber } from '@/services/utils/prices'
import { themeDisplayName } from '@/services/utils/themeDisplayName'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

import { HotelCard } from './HotelCard'
import type { StayTheme } from './useStayTheme'

type Props = {
  hotels: HotelResult[]
  onHotelPress: (hotel: HotelResult) => void
  onPlusPress: (hotel: HotelResult) => void
  numberOfNights: number
  numberOfRooms?: number
  /** Fallback for the theme's name. */
  themeName?: string
  hotelsResult: Partial<HotelSearchResult>
  currentTheme?: Pick<StayTheme, 'Name'>
}

const ITEM_WIDTH = SCREEN_WIDTH - normalize(32)
const FRAME = normalize(3.5)
const gold = ['#F5C014', '#F58A14', '#F5C00A', '#F58A14', '#F5C00A'] as const

export const ThemeStaysCarousel = ({
  hotels,
  onHotelPress,
  onPlusPress,
  numberOfNights,
  themeName = '',
  hotelsResult,
  currentTheme,
}: Props) => {
  const [selectedPage, setSelectedPage] = useState(0)
  const page = Math.min(selectedPage, hotels.length - 1)
  const name = themeDisplayName(currentTheme?.Name || themeName || 'Theme')
  const matches = hotelsResult.records ?? hotelsResult.Hotels?.length ?? 0

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Image source={medalStar} style={styles.medal} />
        <Text aria-level={1} h6 role="heading" style={styles.title}>
          Premier Stays for <Text style={styles.theme}>{`"${name}"`}</Text>
        </Text>
      </View>
      <Carousel inset={normalize(16)} onPage={setSelectedPage} page={page} pageWidth={ITEM_WIDTH}>
        {hotels.map(hotel => (
          <LinearGradient colors={gold} end={{ x: 1, y: 1 }} key={hotel.ID} start={{ x: 0, y: 0 }} style={styles.frame}>
            <HotelCard
              containerStyles={styles.card}
              descriptionCntStyle={styles.texts}
              hotel={hotel}
              iconContainerStyle={{ right: normalize(25) }}
              numberOfNights={numberOfNights}
              onPlusPress={() => onPlusPress(hotel)}
              onPress={() => onHotelPress(hotel)}
              withoutBorderRadius
            />
          </LinearGradient>
        ))}
      </Carousel>
      <View style={styles.pager}>
        <Arrow isOff={page === 0} label="Previous stay" onPress={() => setSelectedPage(page - 1)} />
        <Text aria-live="polite" h6 style={styles.bold}>{`${page + 1} OF ${hotels.length}`}</Text>
        <Arrow isNext isOff={page === hotels.length - 1} label="Next stay" onPress={() => setSelectedPage(page + 1)} />
      </View>
      <View style={styles.footer}>
        <Image source={loopMatches} style={styles.loop} />
        <Text h6 style={styles.bold}>{`${formatNumber(matches)} Great Matches for Your Trip`}</Text>
      </View>
    </View>
  )
}

type ArrowProps = { label: string; isOff: boolean; isNext?: boolean; onPress: () => void }

const Arrow = ({ label, isOff, isNext = false, onPress }: ArrowProps) => (
  <Pressable
    aria-disabled={isOff}
    aria-label={label}
    disabled={isOff}
    hitSlop={10}
    onPress={onPress}
    role="button"
    style={isOff && styles.off}
  >
    <Icon name={isNext ? 'ArrowRight' : 'ArrowLeft'} size={24} />
  </Pressable>
)

const styles = StyleSheet.create({
  block: { gap: normalize(14), marginBottom: normalize(20) },
  head: { alignItems: 'center', gap: normalize(4), paddingHorizontal: normalize(16) },
  medal: { height: normalize(48), width: normalize(48) },
  title: { fontWeight: '700', textAlign: 'center' },
  theme: { color: colorPalette.black[500], fontWeight: '700' },
  frame: {
    borderRadius: 12,
    minHeight: normalize(400),
    overflow: 'hidden',
    padding: FRAME,
  },
  card: { flex: 1, width: ITEM_WIDTH - 2 * FRAME },
  texts: { borderWidth: 0, flex: 1 },
  pager: { alignItems: 'center', flexDirection: 'row', gap: normalize(18), justifyContent: 'center' },
  bold: { fontWeight: '700' },
  off: { opacity: 0.3 },
  footer: {
    alignItems: 'center',
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: normalize(10),
    justifyContent: 'center',
    marginHorizontal: normalize(16),
    paddingTop: normalize(14),
  },
  loop: { height: normalize(40), width: normalize(40) },
})
