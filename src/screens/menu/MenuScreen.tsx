import info from '@assets/marks/icon-info.png'
import life from '@assets/marks/icon-life.png'
import lock from '@assets/marks/icon-lock.png'
import logout from '@assets/marks/icon-logout.png'
import profile from '@assets/marks/icon-profile.png'
import user from '@assets/marks/user2.png'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { signOut } from '@/platform/identity'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { openScreen } from '@/platform/navigation'
import { settings } from '@/platform/settings'
import { hasNotch, isIos } from '@/services/utils/device'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { MenuRow } from './MenuRow'

export const MenuScreen = () => (
  <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content} style={styles.screen}>
    <LightStatusBar />
    <View style={[styles.header, { paddingTop: Math.max(useSafeAreaInsets().top + normalize(8), TOP) }]}>
      <Text h3 aria-level={1} role="heading" style={styles.title}>
        Account Settings
      </Text>
    </View>

    <Text h6_1 role="heading" style={styles.section}>
      Account
    </Text>
    <MenuRow
      label="Personal Details"
      onPress={() => openScreen('MenuStack', { screen: 'AccountInfo' })}
      picture={user}
    />
    <MenuRow
      label="Security & Privacy"
      onPress={() => openScreen('MenuStack', { screen: 'SecurityAndPrivacyScreen' })}
      picture={lock}
    />
    <MenuRow
      glyph="Alert"
      label="Notifications"
      onPress={() => openScreen('MenuStack', { screen: 'NotificationsScreen' })}
    />
    <MenuRow
      label="View My Profile"
      onPress={() => openScreen('MenuStack', { screen: 'ProfileScreen' })}
      picture={profile}
    />

    <Text h6_1 role="heading" style={styles.section}>
      Support & About
    </Text>
    <MenuRow label="Help" onPress={() => openScreen('MenuStack', { screen: 'SupportScreen' })} picture={life} />
    <MenuRow label="About" onPress={() => openScreen('MenuStack', { screen: 'AboutUsScreen' })} picture={info} />
    <MenuRow isAction label="Logout" onPress={() => void signOut()} picture={logout} />

    <View style={styles.footer}>
      {/* A single line keeps the trailing blanks from shifting the centred text. */}
      <Text body_3 numberOfLines={1} style={styles.small}>{`Version: Wenlow App ${settings.appVersion}        `}</Text>
      <Text body_3 style={styles.small}>
        © {new Date().getFullYear()} Wenlow. All rights reserved.
      </Text>
      <Text body_3 style={styles.small}>
        {settings.website}
      </Text>
    </View>
  </ScrollView>
)

/** Room for the status bar above the title. */
const TOP = normalize(!isIos ? 29 : hasNotch ? 64 : 44)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white },
  content: { flexGrow: 1 },
  header: {
    backgroundColor: colorPalette.cyan[900],
    paddingBottom: normalize(16),
    paddingHorizontal: normalize(16),
  },
  title: { color: colorPalette.white, fontWeight: '700' },
  section: {
    color: colorPalette.black[500],
    paddingBottom: normalize(4),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(18),
  },
  footer: {
    backgroundColor: colorPalette.navyBlue[200],
    flexGrow: 1,
    gap: normalize(2),
    justifyContent: 'flex-end',
    marginTop: normalize(12),
    paddingBottom: normalize(14),
    paddingTop: normalize(14),
  },
  small: { color: colorPalette.black[500], textAlign: 'center' },
})
