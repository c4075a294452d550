import setting2 from '@assets/marks/setting-2.png'
import { Animated, type ColorValue, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { goBack, openScreen } from '@/platform/navigation'
import { useOptimisticTrip } from '@/services/store/useOptimisticTrip'
import { formatCalendarDate } from '@/services/utils/dates'
import { isAndroid, screenWidth } from '@/services/utils/device'
import { Icon } from '@/ui/icon/Icon'
import type { TabEntry } from '@/ui/tabs/TabItem'
import { Tabs } from '@/ui/tabs/Tabs'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { typefaceStyle } from '@/ui/theme/typeface'

import { LEGIBLE_GROUND } from './legibleGround'

type DetailsHeaderProps = {
  scrollY: Animated.Value
  name: string
  tabs: TabEntry[]
  activeTabId?: number | null
  setActiveTabId: (id: number) => void
  /** Passed to the trip's settings. */
  travelers?: unknown
  /** For pages other than the selected trip's. */
  other?: { settingsLabel: string; onSettingsPress: () => void }
}

const tones = {
  blue: { none: 'rgba(1, 154, 167, 0)', full: 'rgba(1, 154, 167, 1)' },
  navyBlue: { none: 'rgba(30, 75, 149, 0)', full: 'rgba(30, 75, 149, 1)' },
}

const AnimatedIcon = Animated.createAnimatedComponent(Icon)

const BAR_HEIGHT = normalize(56)
const STRIP_TOP = normalize(isAndroid ? 201 : 198)
/** The strip's empty upper edge ends under the bar. */
const TUCKED = 10
const FURTHEST_PULL = 155

const followScroll = (scrollY: Animated.Value, statusBar: number, variant: keyof typeof tones) => {
  const way = STRIP_TOP - BAR_HEIGHT - statusBar + TUCKED
  const over = <Value extends number | string>(range: [number, number], from: Value, to: Value) =>
    scrollY.interpolate({ extrapolate: 'clamp', inputRange: range, outputRange: [from, to] as string[] })
  // On phones with a high status bar the page rests before 150, and the bar must be solid by then.
  const solid = Math.min(150, way - 5)
  const isTrip = variant === 'blue'
  // A trip's bar turns solid in one step, a circle's fades in.
  const step: [number, number] = [solid, solid + 0.01]
  const fill: [number, number] = isTrip ? step : [solid - 30, solid]
  return {
    fill: over(fill, tones[variant].none, tones[variant].full),
    // A trip's dates and name share a place: overlapping, neither could be read.
    dates: over([0, 60], 1, 0),
    name: over([isTrip ? 70 : 0, Math.min(130, solid)], 0, 1),
    ground: over(fill, LEGIBLE_GROUND, 'rgba(0, 0, 0, 0)'),
    // One step: half-way, a glyph would have the colour of its disc.
    icon: over(step, colorPalette.black[500], colorPalette.white),
    disc: over(step, 'rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0.2)'),
    corners: over([0, 100], 15, 0),
    // As far as the page itself, until the strip meets the bar.
    tabs: scrollY.interpolate({
      extrapolate: 'clamp',
      inputRange: [-FURTHEST_PULL, way],
      outputRange: [FURTHEST_PULL, -way],
    }),
  }
}

/** The header of a trip's or a circle's page: it lies on the cover and turns into a solid bar while the page scrolls. */
export const DetailsHeader = ({
  scrollY,
  name,
  tabs,
  activeTabId,
  setActiveTabId,
  travelers,
  other,
}: DetailsHeaderProps) => {
  const { startDate, endDate } = useOptimisticTrip()
  const { top } = useSafeAreaInsets()
  const variant = other ? 'navyBlue' : 'blue'
  const look = followScroll(scrollY, top, variant)
  // The types don't allow an animated colour here, but the glyph passes it to its own style.
  const iconColor = look.icon as unknown as ColorValue
  const day = (date: string) => formatCalendarDate(date, 'EEE, MMM d')

  return (
    <>
      <LightStatusBar />
      <Animated.View
        style={[styles.bar, { backgroundColor: look.fill, height: BAR_HEIGHT + top, paddingTop: top }]}
        testID="details-bar"
      >
        <Pressable aria-label="Back" onPress={goBack} role="button">
          <Animated.View style={[styles.disc, { backgroundColor: look.disc }]}>
            <AnimatedIcon color={iconColor} name="ArrowLeft" size={normalize(20)} />
          </Animated.View>
        </Pressable>
        <View style={styles.middle}>
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            role="heading"
            style={[styles.text, typefaceStyle('600'), { backgroundColor: look.ground, opacity: look.name }]}
          >
            {name}
          </Animated.Text>
          {startDate && endDate && !other ? (
            <Animated.Text
              allowFontScaling={false}
              numberOfLines={1}
              style={[styles.text, typefaceStyle('500'), { backgroundColor: look.ground, opacity: look.dates }]}
            >
              {`${day(startDate)} - ${day(endDate)}`}
            </Animated.Text>
          ) : null}
        </View>
        <Pressable
          aria-label={other?.settingsLabel ?? 'Trip settings'}
          onPress={
            other?.onSettingsPress ??
            (() => openScreen('TripsStack', { screen: 'AccountSettings', params: { travelers } }))
          }
          role="button"
        >
          <Animated.View style={[styles.disc, { backgroundColor: look.disc }]}>
            <Animated.Image source={setting2} style={[styles.picture, { tintColor: look.icon }]} />
          </Animated.View>
        </Pressable>
      </Animated.View>
      <Animated.View style={[styles.tabs, { transform: [{ translateY: look.tabs }] }]} testID="tab-strip">
        <Tabs
          activeTabId={activeTabId}
          isRounded
          onTabItemPress={setActiveTabId}
          style={[styles.strip, { borderTopLeftRadius: look.corners, borderTopRightRadius: look.corners }]}
          tabItemLabelStyle={styles.tabLabel}
          tabItemStyle={[styles.tab, { paddingHorizontal: normalize(other ? 16 : 6) }]}
          tabs={tabs}
          variant={variant}
        />
      </Animated.View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: 0,
    paddingLeft: normalize(8),
    paddingRight: normalize(15),
    position: 'absolute',
    top: 0,
    width: screenWidth,
    zIndex: 3,
  },
  disc: { borderRadius: 50, padding: normalize(8) },
  picture: { height: normalize(20), width: normalize(20) },
  middle: { flex: 1, height: 28, marginHorizontal: normalize(4) },
  // They share a place. The ground reaches further than the letters.
  text: {
    alignSelf: 'center',
    borderRadius: 14,
    color: colorPalette.white,
    fontSize: 16,
    lineHeight: 24,
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: normalize(10),
    paddingVertical: 2,
    position: 'absolute',
  },
  tabs: {
    height: normalize(48),
    left: 0,
    position: 'absolute',
    top: STRIP_TOP,
    width: screenWidth,
    zIndex: 2,
  },
  strip: {
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    width: screenWidth,
  },
  tab: {
    flex: 0,
    flexBasis: 'auto',
    justifyContent: 'flex-end',
    // The whole height of the strip is touchable.
    minHeight: normalize(46),
  },
  tabLabel: { fontSize: normalize(13), fontWeight: '700', opacity: 0.7, paddingBottom: normalize(8) },
})
