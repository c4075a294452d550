import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Icon } from '@/ui/icon'
import { Tabs, type TabsProps } from '@/ui/tabs/Tabs'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

type Props = Pick<TabsProps, 'activeTabId' | 'onTabItemPress' | 'tabs'> & {
  title: string
  variant: 'blue' | 'navyBlue'
  /** Of `useScrollBorderRadius`. */
  borderRadius: Animated.AnimatedInterpolation<number>
  /** What the plus sign does; without it there is none. */
  add?: { label: string; onPress: () => void }
  /** What the tabs sift is still on its way. */
  isWaiting?: boolean
}

const faces = { blue: colorPalette.cyan[900], navyBlue: colorPalette.navyBlue[1000] }

/** The band over a list that fills a tab: its title, what can be added, and how the list is sifted. */
export const TabHeader = ({ title, variant, borderRadius, add, isWaiting, tabs, ...strip }: Props) => {
  const { top } = useSafeAreaInsets()
  const corners = { borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius }
  return (
    <Animated.View
      style={[styles.header, corners, { backgroundColor: faces[variant], paddingTop: top + normalize(25) }]}
    >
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
            size={30}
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
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  header: { paddingBottom: normalize(12), zIndex: 1 },
  titleRow: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: normalize(16),
  },
  title: { color: colorPalette.white, fontWeight: '700' },
  tabs: {
    // Its own colour would fill the header's round corners.
    backgroundColor: 'transparent',
    flex: 0,
    flexBasis: normalize(40),
    marginTop: normalize(12),
    paddingHorizontal: normalize(16),
  },
  // The band keeps its height.
  noTabs: { alignItems: 'center' },
})
