/*
 * Renders the Home tab as a greeting on a curved band, with a scrolling column of promotion,
 * themes and search tiles below it. The header stays outside the ScrollView, and each scroll event
 * passes its offset to scrollY, which comes from the same hook as the band's borderRadius. The
 * children follow the search tiles, so they can appear later without moving what is above them.
 */
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useFirstProfile } from '@/services/contexts/useFirstProfile'
import { useProfile } from '@/services/contexts/useProfile'
import { hasLargeHeight, hasNotch, isAndroid } from '@/services/utils/device'
import { PermissionUtils } from '@/services/utils/PermissionUtils'
import { CurvedBand } from '@/ui/headers/CurvedBand'
import { useScrollBorderRadius } from '@/ui/headers/useScrollBorderRadius'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { PromoBanner } from './PromoBanner'
import { SearchTiles } from './SearchTiles'
import { ThemesListHorizontal } from './ThemesListHorizontal'

/** The first tab. Its children are loaded lazily. */
export const HomeScreen = ({ children }: { children?: ReactNode }) => {
  const { userAttributes } = useAuthContext().auth
  const { userProfile } = useProfile()
  const { scrollY, borderRadius } = useScrollBorderRadius()
  const { top } = useSafeAreaInsets()
  // Called for its effect alone; nothing here uses a result.
  useFirstProfile()
  // The empty dependency list runs the check once per mount. The void operator drops its result,
  // because React accepts only a cleanup function or undefined from an effect.
  useEffect(() => void PermissionUtils.checkNotificationPermission(), [])

  // Takes the first word of the profile's name, so "Mary Ann" is greeted as "Mary". The ||
  // matters: an empty first word also falls through to given_name, which ?? wouldn't do.
  const name = userProfile.firstName?.split(' ')[0] || (userAttributes?.given_name ?? '')
  return (
    <View style={styles.screen}>
      <LightStatusBar />
      <View style={styles.header}>
        <CurvedBand borderRadius={borderRadius} color={colorPalette.cyan[900]} />
        <Text
          h3
          aria-level={1}
          role="heading"
          style={[styles.greeting, { marginTop: Math.max(top + normalize(8), TOP) }]}
        >
          {`Hey ${name}! Look what's new for you!`}
        </Text>
      </View>
      <ScrollView
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
      >
        <PromoBanner />
        <View>
          <Text h4 role="heading" style={styles.title}>
            Travel By Theme
          </Text>
          <ThemesListHorizontal />
        </View>
        <SearchTiles />
        {children}
      </ScrollView>
    </View>
  )
}

/**
 * Least top margin of the greeting, before scaling: 40 on Android, 60 on other devices with a
 * notch or a large height, and 50 on the rest. The safe area inset plus a small gap wins when it
 * is larger.
 */
const TOP = normalize(isAndroid ? 40 : hasNotch || hasLargeHeight ? 60 : 50)

/**
 * The header's zIndex keeps the band above the scroller, whose negative margin pulls it up under
 * the band's edge. The content's top padding makes up for that overlap.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { minHeight: normalize(170), zIndex: 1 },
  greeting: {
    color: colorPalette.white,
    fontWeight: '700',
    marginBottom: normalize(30),
    paddingHorizontal: normalize(16),
  },
  scroller: { marginTop: -normalize(15) },
  content: { gap: normalize(24), paddingBottom: normalize(80), paddingTop: normalize(40) },
  title: { fontWeight: '700', paddingHorizontal: normalize(16) },
})
