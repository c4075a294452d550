import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { isAndroid } from '@/services/utils/device'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Icon } from '@/ui/icon'
import { Tabs, type TabsProps } from '@/ui/tabs/Tabs'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { CurvedBand } from './CurvedBand'

type Props = Pick<TabsProps, 'activeTabId' | 'onTabItemPress' | 'tabs'> & {
  title: string
  /** The navy one's corners join into one wide curve. */
  variant: 'blue' | 'navyBlue'
  /** Of `useScrollBorderRadius`. */
  borderRadius: Animated.AnimatedInterpolation<number>
  add?: { label: string; onPress: () => void }
  /** Shows a spinner in place of the tabs. */
  isWaiting?: boolean
}

export const TabHeader = ({ title, variant, borderRadius, add, isWaiting, tabs, ...strip }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      {variant === 'navyBlue' ? (
        <CurvedBand borderRadius={borderRadius} color={colorPalette.navyBlue[1000]} />
      ) : (
        <Animated.View
          style={[styles.band, { borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius }]}
        />
      )}
      <LightStatusBar />
      <View style={styles.titleRow}>
        <Text h3 aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        {add ? (
          <Icon
            accessibilityLabel={add.label}
            color={colorPalette.white}
            name="AddSquare"
            onPress={add.onPress}
            size={normalize(30)}
          />
        ) : null}
      </View>
      {tabs.length > 0 ? (
        <Tabs {...strip} inlineTab style={styles.tabs} tabs={tabs} variant={variant} />
      ) : (
        <View style={[styles.tabs, styles.noTabs]}>
          {isWaiting ? <LoadingSpinner color={colorPalette.white} /> : null}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    height: normalize(isAndroid ? 155 : 170),
    justifyContent: 'flex-end',
    // Keeps the first tab's underline above the curve.
    paddingBottom: normalize(24),
    zIndex: 1,
  },
  band: { backgroundColor: colorPalette.cyan[900], inset: 0, position: 'absolute' },
  titleRow: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: normalize(16),
  },
  title: { color: colorPalette.white, fontWeight: '700' },
  tabs: {
    // Else its own colour covers the round corners.
    backgroundColor: 'transparent',
    flexGrow: 0,
    marginTop: normalize(2),
    paddingHorizontal: normalize(16),
  },
  // The height of the tabs, so that the title stays in place when they appear.
  noTabs: { alignItems: 'center', height: normalize(40), justifyContent: 'center' },
})
